import {expect, type Page} from '@playwright/test';

import {openMenu} from './openMenu';

export async function openSettings(page: Page): Promise<void> {
  await openMenu(page);
  await page.getByTestId($tid.components.MenuView.items.settings).click();
  await expect(page.getByTestId($tid.components.MenuView.chargerName)).not.toBeInViewport();
  await expect(page.getByTestId($tid.screens.SettingsScreen.scrollView)).toBeVisible();
}
