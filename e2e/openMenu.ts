import type {Page} from '@playwright/test';

/** Presses the burger, which a map and a plain screen each have in a bar of their own. */
export async function openMenu(page: Page): Promise<void> {
  const {AppBar, AppBarButton} = $tid.components;
  await page
    .getByTestId(new RegExp(`^(${AppBar.actionButtonContainer}|${AppBarButton.actionButtonContainer})$`))
    .click();
}
