import {availableParallelism} from 'node:os';

import {defineConfig} from '@playwright/test';

export default defineConfig({
  testDir: '.',
  // Don't share a folder with the browser tests. Each run deletes its output folder first, so it would delete their
  // results.
  outputDir: '../test-results/phone',
  fullyParallel: true,
  workers: Math.max(1, Math.floor(availableParallelism() / 2)),
  retries: 0,
  forbidOnly: !!process.env.CI,
  timeout: 60_000,
  reporter: 'list',
});
