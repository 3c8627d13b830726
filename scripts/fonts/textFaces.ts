/** Creates the app's text fonts from Inter's variable font. Run: npm run fonts */
import fs from 'node:fs/promises';
import path from 'node:path';

import subsetFont from 'subset-font';

const fontsFolder = path.join(__dirname, '../../src/assets/fonts');
const interFontFolder = path.dirname(require.resolve('inter-ui/package.json'));

const opticalSizes = [14, 16, 18, 20, 24, 28, 32];
const fontWeights = {Regular: 400, Semibold: 600};

/**
 * Characters that the app's languages use, except Arabic and Georgian ones. Inter doesn't contain those, so phones show
 * them in a system font.
 */
const characterRanges = [
  [0x20, 0x7e],
  [0xa0, 0x17f],
  [0x18f, 0x18f],
  [0x218, 0x21b],
  [0x259, 0x259],
  [0x2bc, 0x2bc],
  [0x400, 0x45f],
  [0x490, 0x493],
  [0x49a, 0x49b],
  [0x4a2, 0x4a3],
  [0x4ae, 0x4b1],
  [0x4ba, 0x4bb],
  [0x4d8, 0x4d9],
  [0x4e8, 0x4e9],
  [0x2010, 0x2015],
  [0x2018, 0x201e],
  [0x2020, 0x2022],
  [0x2026, 0x2026],
  [0x202f, 0x202f],
  [0x2030, 0x2033],
  [0x2039, 0x203a],
  [0x20ac, 0x20ac],
  [0x20b4, 0x20b4],
  [0x20b8, 0x20b8],
  [0x20bd, 0x20be],
  [0x2116, 0x2116],
  [0x2122, 0x2122],
  [0x2190, 0x2193],
  [0x2212, 0x2212],
  [0x2248, 0x2248],
  [0x2264, 0x2265],
];
const fontCharacters = characterRanges
  .flatMap(([first, last]) => Array.from({length: last - first + 1}, (_, index) => String.fromCodePoint(first + index)))
  .join('');

async function makeTextFonts() {
  const inter = await fs.readFile(path.join(interFontFolder, 'variable/InterVariable.woff2'));
  for (const [weight, wght] of Object.entries(fontWeights)) {
    for (const opsz of opticalSizes) {
      const face = await subsetFont(inter, fontCharacters, {
        targetFormat: 'truetype',
        variationAxes: {wght, opsz},
        keepFeatures: ['ccmp', 'kern', 'locl', 'mark', 'tnum'],
        noHinting: true,
      });
      await fs.writeFile(path.join(fontsFolder, `InterVar-${weight}-${opsz}.ttf`), face);
    }
  }
  await fs.copyFile(path.join(interFontFolder, 'LICENSE.txt'), path.join(fontsFolder, 'Inter.LICENSE.txt'));
}

void makeTextFonts();
