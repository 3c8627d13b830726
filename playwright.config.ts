import {availableParallelism} from 'node:os';

import {defineConfig} from '@playwright/test';

import {chromiumArgs, findChromium} from './scripts/findChromium';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results/browser',
  fullyParallel: true,
  // Each worker keeps about two processors busy: its browser, and the backend with the test.
  workers: Math.max(1, Math.floor(availableParallelism() / 2)),
  // A test that fails now and then hides a fault, of the app or its own.
  retries: 0,
  forbidOnly: !!process.env.CI,
  timeout: 60_000,
  expect: {timeout: 10_000},
  reporter: 'list',
  use: {
    viewport: {width: 412, height: 892},
    hasTouch: true,
    geolocation: {latitude: 54.6872, longitude: 25.2797},
    permissions: ['geolocation'],
    locale: 'en-US',
    trace: 'retain-on-failure',
    screenshot: 'only-on-failure',
    launchOptions: {executablePath: findChromium(), args: chromiumArgs},
  },
});
