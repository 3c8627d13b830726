import {availableParallelism} from 'node:os';

import {defineConfig} from '@playwright/test';

import {chromiumArgs, findOrInstallChromium} from './scripts/findOrInstallChromium';

// Run the tests in a time zone where it is noon now. Some tests check today's work, so they would fail if the date
// changed while they run.
const hoursUntilNoon = 12 - new Date().getUTCHours();
process.env.TZ = `Etc/GMT${hoursUntilNoon > 0 ? '-' : '+'}${Math.abs(hoursUntilNoon)}`;

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results/browser',
  fullyParallel: true,
  // Each Playwright worker uses about two CPU cores: one for the browser, one for the backend and the test itself.
  workers: Math.max(1, Math.floor(availableParallelism() / 2)),
  // Don't retry failed tests: a flaky test points to a bug in the app or in the test.
  retries: 0,
  forbidOnly: !!process.env.CI,
  // Some tests need half a minute, and much longer while other programs use the machine.
  timeout: 180_000,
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
    launchOptions: {executablePath: findOrInstallChromium(), args: chromiumArgs},
  },
});
