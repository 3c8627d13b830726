import {mkdirSync, rmSync, writeFileSync} from 'node:fs';
import path from 'node:path';

import {chromium} from '@playwright/test';

import {findChromium} from '../findChromium';
import {drawGlyphs, FONT} from './drawGlyphs';
import {drawSprite} from './drawSprite';

/** Draws the sprite and the letters of the map styles; run it after a change of the pictures and commit the result. */
async function makeMapAssets() {
  const folder = path.join(__dirname, '../../devBackend/map/assets');
  rmSync(folder, {recursive: true, force: true});
  mkdirSync(path.join(folder, 'glyphs', FONT), {recursive: true});
  const browser = await chromium.launch({executablePath: findChromium()});
  for (const pixelRatio of [1, 2] as const) {
    const {sheet, index} = await drawSprite(browser, pixelRatio);
    const name = path.join(folder, `sprite${pixelRatio === 2 ? '@2x' : ''}`);
    writeFileSync(`${name}.png`, sheet);
    writeFileSync(`${name}.json`, index);
  }
  for (const [range, file] of await drawGlyphs(browser)) {
    writeFileSync(path.join(folder, 'glyphs', FONT, `${range}.pbf`), file);
  }
  await browser.close();
}

void makeMapAssets();
