import {expect, type Page} from '@playwright/test';

import type {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';

/** Logs in as the city's worker of that role, from whatever page the app shows while logged out. */
export async function login(page: Page, role: ChargerType): Promise<void> {
  if (page.url() === 'about:blank') await page.goto('/');
  await page.getByTestId('screens.LoginScreen.usernameInput').fill(role);
  await page.getByTestId('screens.LoginScreen.passwordInput').fill('Password1');
  await page.getByTestId('screens.LoginScreen.loginButton.enabled').click();
  await expect(page.getByTestId('screens.LoginScreen.view')).toBeHidden();
  // Stored a moment later; a reload before that would start without the worker.
  await page.waitForFunction(
    () =>
      localStorage.getItem('persist:session')?.includes('success') &&
      localStorage.getItem('persist:profile')?.includes('first_name'),
  );
}
