/** Creates the icon font and its table of glyphs from the SVG files in the icon set. Run: npm run fonts */
import fs from 'node:fs/promises';
import path from 'node:path';

import subsetFont from 'subset-font';
import svg2ttf from 'svg2ttf';
import SvgPath from 'svgpath';

import {sourceIconsByGlyphName} from './sourceIconsByGlyphName';

const fontFamily = 'zelvoicons';
const firstCodePoint = 0xe900;
const iconGridSize = 24;
const unitsPerEm = 1024;
/** With this value, icons are vertically centered on the capital letters next to them. */
const fontDescent = 256;

const fontsFolder = path.join(__dirname, '../../src/assets/fonts');
const iconSetFolder = path.dirname(require.resolve('@mdi/svg/package.json'));

async function readIconOutline(name: string) {
  const svg = await fs.readFile(path.join(iconSetFolder, 'svg', `${name}.svg`), 'utf8');
  const outline = /<path d="([^"]+)"/.exec(svg)?.[1];
  if (!outline) throw new Error(`The drawing ${name} has no path`);
  return new SvgPath(outline);
}

async function drawGlyphPaths(drawing: string): Promise<string[]> {
  if (!drawing) return [];
  const [main, sign, badge] = drawing.split(/([+^])/);
  const parts = [await readIconOutline(main)];
  if (badge) parts.push((await readIconOutline(badge)).scale(0.5));
  if (sign === '+') {
    parts[0].scale(0.7);
    parts[1].translate(iconGridSize / 2, iconGridSize / 2);
  }
  return parts.map(part =>
    part
      .scale(unitsPerEm / iconGridSize)
      .abs()
      .round(0)
      .toString(),
  );
}

const toSvgGlyph = ({name, code, paths}: {name: string; code: number; paths: string[]}) => {
  const outline = new SvgPath(paths.join(''))
    .scale(1, -1)
    .translate(0, unitsPerEm - fontDescent)
    .toString();
  return `<glyph glyph-name="${name}" unicode="&#x${code.toString(16)};" horiz-adv-x="${unitsPerEm}" d="${outline}"/>`;
};

async function makeTrueTypeFont(glyphs: string) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${fontFamily}" horiz-adv-x="${unitsPerEm}">
<font-face font-family="${fontFamily}" units-per-em="${unitsPerEm}" ascent="${unitsPerEm - fontDescent}" descent="${-fontDescent}"/>
<missing-glyph horiz-adv-x="${unitsPerEm}"/>${glyphs}</font></defs></svg>`;
  const font = Buffer.from(svg2ttf(svg, {ts: 0}).buffer);
  // Remove the line gap that svg2ttf always adds. With a line gap, an icon's line would be taller than its font size.
  const tableEntry = font.indexOf('OS/2');
  font.writeInt16BE(0, font.readUInt32BE(tableEntry + 8) + 72);
  return subsetFont(font, undefined, {keepAllGlyphs: true, targetFormat: 'truetype'});
}

async function makeIconFont() {
  const glyphs = await Promise.all(
    Object.entries(sourceIconsByGlyphName).map(async ([name, drawing], index) => ({
      name,
      code: firstCodePoint + index,
      paths: await drawGlyphPaths(drawing),
    })),
  );
  await fs.writeFile(
    path.join(fontsFolder, `${fontFamily}.ttf`),
    await makeTrueTypeFont(glyphs.map(toSvgGlyph).join('')),
  );

  // Leave out the glyph outlines, which are already in the font. The app loads this table before its first screen, so
  // it should be small.
  const icons = glyphs.map(({name, code}, index) => ({
    properties: {order: index + 1, id: index, name, prevSize: iconGridSize, code},
  }));
  await fs.writeFile(
    path.join(fontsFolder, `${fontFamily}Selection.ts`),
    `/** Made by scripts/fonts/iconFont.ts, do not edit. */
export const ${fontFamily}Selection = {
  IcoMoonType: 'selection',
  icons: [
${icons.map(icon => `    ${JSON.stringify(icon)},`).join('\n')}
  ],
  height: ${unitsPerEm},
  metadata: {name: '${fontFamily}'},
} as const;
`,
  );
  await fs.copyFile(path.join(iconSetFolder, 'LICENSE'), path.join(fontsFolder, `${fontFamily}.LICENSE.txt`));
}

void makeIconFont();
