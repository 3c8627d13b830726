import {mkdirSync, rmSync, writeFileSync} from 'node:fs';
import path from 'node:path';

import {chromium} from '@playwright/test';

import {findOrInstallChromium} from '../findOrInstallChromium';
import {drawAppImages} from './drawAppImages';
import {drawGlyphs, FONT_NAME} from './drawGlyphs';
import {drawMapPlaceholder} from './drawMapPlaceholder';
import {drawSprite} from './drawSprite';

/**
 * Creates the sprite and glyphs for the map styles, the map placeholders and the app's icons. Run this script after you
 * change one of the drawings, and commit the generated files.
 */
async function makeMapAssets() {
  const folder = path.join(__dirname, '../../devBackend/map/assets');
  rmSync(folder, {recursive: true, force: true});
  mkdirSync(path.join(folder, 'glyphs', FONT_NAME), {recursive: true});
  const browser = await chromium.launch({executablePath: findOrInstallChromium()});
  for (const pixelRatio of [1, 2] as const) {
    const {sheet, index} = await drawSprite(browser, pixelRatio);
    const name = path.join(folder, `sprite${pixelRatio === 2 ? '@2x' : ''}`);
    writeFileSync(`${name}.png`, sheet);
    writeFileSync(`${name}.json`, index);
  }
  for (const [range, file] of await drawGlyphs(browser)) {
    writeFileSync(path.join(folder, 'glyphs', FONT_NAME, `${range}.pbf`), file);
  }
  const placeholders = {
    map_placeholder: {land: '#eef0ec', street: '#ffffff', main: '#fff1cc', green: '#dcebd4'},
    map_placeholder_dark: {land: '#171b21', street: '#242a33', main: '#2d2f31', green: '#1a2721'},
  };
  for (const [name, colors] of Object.entries(placeholders)) {
    writeFileSync(
      path.join(__dirname, `../../src/assets/images/${name}.png`),
      await drawMapPlaceholder(browser, colors),
    );
  }
  for (const [name, file] of await drawAppImages(browser)) {
    writeFileSync(path.join(__dirname, `../../src/assets/app/${name}.png`), file);
  }
  await browser.close();
}

void makeMapAssets();
