import {chromium} from '@playwright/test';

import {startDevBackend} from '../devBackend/startDevBackend';
import type {Benchmark} from './bench/benchmark';
import {collectionMapBenchmark} from './bench/collectionMapBenchmark';
import {deploymentMapBenchmark} from './bench/deploymentMapBenchmark';
import {firstScreenBenchmark} from './bench/firstScreenBenchmark';
import {mapOpeningBenchmark} from './bench/mapOpeningBenchmark';
import {phoneStartBenchmark} from './bench/phoneStartBenchmark';
import {buildApp} from './buildApp';
import {chromiumArgs, findOrInstallChromium} from './findOrInstallChromium';

/**
 * Each benchmark returns lines of text. Times depend on the machine, so most benchmarks also measure a reference and
 * print the ratio.
 */
const benchmarks: Benchmark[] = [
  phoneStartBenchmark,
  firstScreenBenchmark,
  mapOpeningBenchmark,
  collectionMapBenchmark,
  deploymentMapBenchmark,
];

async function runBenchmarks() {
  buildApp('web');
  const backend = await startDevBackend();
  const browser = await chromium.launch({executablePath: findOrInstallChromium(), args: chromiumArgs});
  try {
    for (const {name, measure} of benchmarks) {
      console.log(`\n${name}`);
      for (const line of await measure({browser, backend})) console.log(`  ${line}`);
    }
  } finally {
    await browser.close();
    await backend.close();
  }
}

void runBenchmarks();
