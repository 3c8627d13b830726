import {defineConfig} from '@playwright/test';

export default defineConfig({
  testDir: '.',
  fullyParallel: true,
  workers: process.env.CI ? 4 : 2,
  retries: 0,
  forbidOnly: !!process.env.CI,
  timeout: 60_000,
  reporter: 'list',
});
