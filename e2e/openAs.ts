import type {Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import type {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {makeStoredLogin} from './makeStoredLogin';

/** Opens the app as the city's worker of that role finds it who has logged in before. */
export async function openAs(page: Page, backend: DevControls, role: ChargerType, path = '/'): Promise<void> {
  const records = makeStoredLogin(backend, role);
  // A page of the same origin on which the app does not run, and so cannot write over the records.
  await page.goto('/__dev/requests');
  await page.evaluate(entries => {
    for (const [key, value] of entries) localStorage.setItem(key, value);
  }, records);
  await page.goto(path);
}
