import type {Page} from '@playwright/test';

/** Opens the menu. The menu button has a different test ID on map screens than on other screens. */
export async function openMenu(page: Page): Promise<void> {
  const {AppBar, AppBarButton} = $tid.components;
  await page
    .getByTestId(new RegExp(`^(${AppBar.actionButtonContainer}|${AppBarButton.actionButtonContainer})$`))
    .click();
}
