import type {Locator, Page} from '@playwright/test';

/** Clicks at the center of the control, even if another element covers it. */
export async function clickAtCenter(page: Page, control: Locator): Promise<void> {
  const {x, y, width, height} = (await control.boundingBox())!;
  await page.mouse.click(x + width / 2, y + height / 2);
}
