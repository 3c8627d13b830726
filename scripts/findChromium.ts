import {accessSync, constants, existsSync} from 'node:fs';
import path from 'node:path';

import {chromium} from '@playwright/test';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** Headless Chromium draws the map only with these. */
export const chromiumArgs = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist'];

export function findChromium(): string {
  const searchPath: string = process.env.PATH ?? '';
  const places = searchPath.split(path.delimiter).flatMap(dir => NAMES.map(name => path.join(dir, name)));
  const found = places.find(file => {
    try {
      accessSync(file, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
  if (found) return found;
  if (existsSync(chromium.executablePath())) return chromium.executablePath();
  console.error('The browser tests need Chromium: apt-get install chromium, or npx playwright install chromium');
  process.exit(1);
}
