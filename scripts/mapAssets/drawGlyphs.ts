import {readFileSync} from 'node:fs';

import type {Browser} from '@playwright/test';
import fontverter from 'fontverter';
import Pbf from 'pbf';

export const FONT_NAME = 'Open Sans Bold';

/**
 * Each number stands for a block of 256 characters. The blocks contain Latin, Greek, Cyrillic, Vietnamese, punctuation,
 * currency and number signs.
 */
const UNICODE_BLOCKS = [0, 1, 2, 3, 4, 5, 30, 32, 33];
const FONT_SUBSETS = ['latin', 'latin-ext', 'cyrillic', 'cyrillic-ext', 'greek', 'vietnamese', 'symbols'];
/** The font's ascent at a font size of 24 pixels. Vertical positions in glyph files are relative to it. */
const FONT_ASCENT_PX = 26;

interface DrawnGlyph {
  data: number[];
  glyphWidth: number;
  glyphHeight: number;
  glyphTop: number;
  glyphLeft: number;
  glyphAdvance: number;
}

/** Creates the glyph files that map libraries request, by character range ("0-255" and so on). */
export async function drawGlyphs(browser: Browser): Promise<Map<string, Uint8Array>> {
  const {Blob: FontBlob, Face} = await import('harfbuzzjs');
  const page = await browser.newPage();
  const tinySdf = readFileSync(require.resolve('@mapbox/tiny-sdf'), 'utf8');
  await page.addScriptTag({content: tinySdf.replace('export default class TinySDF', 'window.TinySDF = class TinySDF')});

  const glyphs = new Map<number, DrawnGlyph>();
  for (const subset of FONT_SUBSETS) {
    const file = readFileSync(require.resolve(`@fontsource/open-sans/files/open-sans-${subset}-700-normal.woff2`));
    const face = new Face(new FontBlob(await fontverter.convert(file, 'sfnt')), 0);
    const codes = [...face.collectUnicodes()].filter(
      code => code >= 32 && UNICODE_BLOCKS.includes(code >> 8) && !glyphs.has(code),
    );
    const drawn = await page.evaluate(
      async ({codes: wanted, name, font}) => {
        document.fonts.add(await new FontFace(name, `url(data:font/woff2;base64,${font})`).load());
        const {TinySDF} = window as unknown as {TinySDF: new (options: object) => {draw(char: string): DrawnGlyph}};
        const pen = new TinySDF({fontFamily: name, fontSize: 24, buffer: 3, radius: 8, cutoff: 0.25});
        return wanted.map(code => {
          const glyph = pen.draw(String.fromCodePoint(code));
          return {...glyph, data: [...glyph.data]};
        });
      },
      {codes, name: `map-${subset}`, font: file.toString('base64')},
    );
    codes.forEach((code, index) => glyphs.set(code, drawn[index]!));
  }
  await page.close();

  return new Map(
    UNICODE_BLOCKS.map(block => {
      const range = `${block * 256}-${block * 256 + 255}`;
      const members = [...glyphs].filter(([code]) => code >> 8 === block).sort(([a], [b]) => a - b);
      return [range, encodeGlyphFile(range, members)];
    }),
  );
}

export function encodeGlyphFile(range: string, glyphs: [code: number, glyph: DrawnGlyph][]): Uint8Array {
  const file = new Pbf();
  file.writeMessage(1, writeFontStack, {range, glyphs});
  return file.finish();
}

function writeFontStack({range, glyphs}: {range: string; glyphs: [number, DrawnGlyph][]}, file: Pbf) {
  file.writeStringField(1, FONT_NAME);
  file.writeStringField(2, range);
  for (const glyph of glyphs) file.writeMessage(3, writeGlyph, glyph);
}

function writeGlyph([code, glyph]: [number, DrawnGlyph], file: Pbf) {
  file.writeVarintField(1, code);
  if (glyph.glyphWidth > 0) file.writeBytesField(2, Uint8Array.from(glyph.data));
  file.writeVarintField(3, glyph.glyphWidth);
  file.writeVarintField(4, glyph.glyphHeight);
  file.writeSVarintField(5, Math.round(glyph.glyphLeft));
  file.writeSVarintField(6, Math.round(glyph.glyphTop) - FONT_ASCENT_PX);
  file.writeVarintField(7, Math.round(glyph.glyphAdvance));
}
