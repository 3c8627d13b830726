import {expect, type Page} from '@playwright/test';

import type {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';

/** Logs in as the test user with this role. Call this while the app is logged out or before opening it. */
export async function login(page: Page, role: ChargerType): Promise<void> {
  if (page.url() === 'about:blank') await page.goto('/');
  await page.getByTestId('screens.LoginScreen.usernameInput').fill(role);
  await page.getByTestId('screens.LoginScreen.passwordInput').fill('Password1');
  await page.getByTestId('screens.LoginScreen.loginButton.enabled').click();
  await expect(page.getByTestId('screens.LoginScreen.view')).toBeHidden();
  // The app saves the session shortly after the login. If a test reloaded the page before that, the user would be
  // logged out.
  await page.waitForFunction(
    () =>
      localStorage.getItem('persist:session')?.includes('success') &&
      localStorage.getItem('persist:profile')?.includes('first_name'),
  );
}
