import {expect, type Frame, type Page} from '@playwright/test';

import type {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';

/**
 * Logs in as the test user with this role, and opens the app first if necessary. Call this while nobody is logged in.
 */
export async function login(page: Page | Frame, role: ChargerType): Promise<void> {
  if (page.url() === 'about:blank') await page.goto('/');
  await page.getByTestId('screens.LoginScreen.usernameInput').fill(role);
  await page.getByTestId('screens.LoginScreen.passwordInput').fill('Password1');
  await page.getByTestId('screens.LoginScreen.loginButton.enabled').click();
  await expect(page.getByTestId('screens.LoginScreen.view')).toBeHidden();
  // Wait until the app has saved the session. If a test reloaded the page before that, the user would be logged out.
  await page.waitForFunction(
    () =>
      localStorage.getItem('persist:session')?.includes('success') &&
      localStorage.getItem('persist:profile')?.includes('first_name'),
  );
}
