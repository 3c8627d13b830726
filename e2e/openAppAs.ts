import type {Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import type {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {createLoginStorageEntries} from './createLoginStorageEntries';

export async function openAppAs(page: Page, backend: DevControls, role: ChargerType, path = '/'): Promise<void> {
  const records = createLoginStorageEntries(backend, role);
  // Local storage can only be filled from a page with the app's origin. Use a page that doesn't run the app, because
  // the app could overwrite the entries.
  await page.goto('/__dev/requests');
  await page.evaluate(entries => {
    for (const [key, value] of entries) localStorage.setItem(key, value);
  }, records);
  await page.goto(path);
}
