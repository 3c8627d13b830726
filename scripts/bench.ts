import {chromium} from '@playwright/test';

import {startDevBackend} from '../devBackend/startDevBackend';
import {collectionMap} from './bench/collectionMap';
import {firstScreen} from './bench/firstScreen';
import {mapOpening} from './bench/mapOpening';
import type {Measurement} from './bench/measurement';
import {phoneStart} from './bench/phoneStart';
import {scriptSize} from './bench/scriptSize';
import {buildApp, webRoot} from './buildApp';
import {chromiumArgs, findChromium} from './findChromium';

/** Each gives its lines; figures that depend on the machine are ratios within one run. */
const measurements: Measurement[] = [phoneStart, scriptSize, firstScreen, mapOpening, collectionMap];

async function run() {
  buildApp('web');
  const backend = await startDevBackend({webRoot});
  const browser = await chromium.launch({executablePath: findChromium(), args: chromiumArgs});
  try {
    for (const {name, measure} of measurements) {
      console.log(`\n${name}`);
      for (const line of await measure({browser, backend})) console.log(`  ${line}`);
    }
  } finally {
    await browser.close();
    await backend.close();
  }
}

void run();
