/** Makes the icon font and its description from the free drawings of the icon set. Run: npm run fonts */
import fs from 'node:fs/promises';
import path from 'node:path';

import subsetFont from 'subset-font';
import svg2ttf from 'svg2ttf';
import SvgPath from 'svgpath';

import {drawings} from './drawings';

const family = 'zelvoicons';
const firstCode = 0xe900;
const gridSize = 24;
const em = 1024;
/** Puts the middle of a glyph on the middle of the capital letters beside it. */
const descent = 256;

const target = path.join(__dirname, '../../src/assets/fonts');
const iconSet = path.dirname(require.resolve('@mdi/svg/package.json'));

async function readDrawing(name: string) {
  const svg = await fs.readFile(path.join(iconSet, 'svg', `${name}.svg`), 'utf8');
  const outline = /<path d="([^"]+)"/.exec(svg)?.[1];
  if (!outline) throw new Error(`The drawing ${name} has no path`);
  return new SvgPath(outline);
}

async function draw(drawing: string): Promise<string[]> {
  if (!drawing) return [];
  const [main, sign, badge] = drawing.split(/([+^])/);
  const parts = [await readDrawing(main)];
  if (badge) parts.push((await readDrawing(badge)).scale(0.5));
  if (sign === '+') {
    parts[0].scale(0.7);
    parts[1].translate(gridSize / 2, gridSize / 2);
  }
  return parts.map(part =>
    part
      .scale(em / gridSize)
      .abs()
      .round(0)
      .toString(),
  );
}

const toGlyph = ({name, code, paths}: {name: string; code: number; paths: string[]}) => {
  const outline = new SvgPath(paths.join(''))
    .scale(1, -1)
    .translate(0, em - descent)
    .toString();
  return `<glyph glyph-name="${name}" unicode="&#x${code.toString(16)};" horiz-adv-x="${em}" d="${outline}"/>`;
};

async function makeFont(glyphs: string) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${family}" horiz-adv-x="${em}">
<font-face font-family="${family}" units-per-em="${em}" ascent="${em - descent}" descent="${-descent}"/>
<missing-glyph horiz-adv-x="${em}"/>${glyphs}</font></defs></svg>`;
  const font = Buffer.from(svg2ttf(svg, {ts: 0}).buffer);
  // The line gap that svg2ttf always adds would make a glyph's box higher than its size.
  const tableEntry = font.indexOf('OS/2');
  font.writeInt16BE(0, font.readUInt32BE(tableEntry + 8) + 72);
  return subsetFont(font, undefined, {keepAllGlyphs: true, targetFormat: 'truetype'});
}

async function main() {
  const glyphs = await Promise.all(
    Object.entries(drawings).map(async ([name, drawing], index) => ({
      name,
      code: firstCode + index,
      paths: await draw(drawing),
    })),
  );
  await fs.writeFile(path.join(target, `${family}.ttf`), await makeFont(glyphs.map(toGlyph).join('')));

  // Without the outlines: the font has them, and the app loads this table with its first screen.
  const icons = glyphs.map(({name, code}, index) => ({
    properties: {order: index + 1, id: index, name, prevSize: gridSize, code},
  }));
  await fs.writeFile(
    path.join(target, `${family}Selection.ts`),
    `/** Made by scripts/fonts/iconFont.ts, do not edit. */
export const ${family}Selection = {
  IcoMoonType: 'selection',
  icons: [
${icons.map(icon => `    ${JSON.stringify(icon)},`).join('\n')}
  ],
  height: ${em},
  metadata: {name: '${family}'},
} as const;
`,
  );
  await fs.copyFile(path.join(iconSet, 'LICENSE'), path.join(target, `${family}.LICENSE.txt`));
}

void main();
