import type {Page} from '@playwright/test';

/** Accepts two test IDs, because the menu button on map screens has a different one than on other screens. */
export async function openMenu(page: Page): Promise<void> {
  const {AppBar, AppBarButton} = $tid.components;
  await page
    .getByTestId(new RegExp(`^(${AppBar.actionButtonContainer}|${AppBarButton.actionButtonContainer})$`))
    .click();
}
