import {availableParallelism} from 'node:os';

import {defineConfig} from '@playwright/test';

export default defineConfig({
  testDir: '.',
  // Separate from the browser tests' folder, because each run deletes its folder first.
  outputDir: '../test-results/phone',
  fullyParallel: true,
  workers: Math.max(1, Math.floor(availableParallelism() / 2)),
  retries: 0,
  forbidOnly: !!process.env.CI,
  timeout: 60_000,
  reporter: 'list',
});
