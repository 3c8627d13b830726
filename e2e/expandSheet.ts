import {expect, type Page} from '@playwright/test';

const getSheetHandle = (page: Page) => page.getByTestId($tid.components.BottomSheet.handle).first();

/**
 * Waits until the sheet has stopped moving. If a test clicks an element that is still off-screen, the browser scrolls
 * the sheet's content, and the content stays scrolled.
 *
 * With `below`, also waits until the y coordinate of the sheet's handle is less than this value.
 */
export async function waitForSheetToSettle(page: Page, {below = Infinity} = {}): Promise<void> {
  let top: number | undefined;
  await expect(async () => {
    const previous = top;
    top = (await getSheetHandle(page).boundingBox())?.y;
    expect(top).toBe(previous);
    expect(top).toBeLessThan(below);
  }).toPass({intervals: [100]});
}

async function dragSheet(page: Page, top: number): Promise<void> {
  await waitForSheetToSettle(page);
  await getSheetHandle(page).hover();
  await page.mouse.down();
  await page.mouse.move(206, top, {steps: 10});
  // Pause before the last movement, so that the sheet opens where the mouse is. Otherwise, the gesture library estimates
  // a speed from the previous movements. On a busy machine, they are unevenly timed, and the sheet may jump back.
  await page.waitForTimeout(100);
  await page.mouse.move(206, top + 1);
  await page.mouse.up();
}

/**
 * Expands the sheet on a map screen. Call this before clicking an element near the end of the sheet, because the sheet
 * only scrolls when it's expanded.
 */
export async function expandSheet(page: Page): Promise<void> {
  await dragSheet(page, 60);
  await waitForSheetToSettle(page, {below: 70});
}

/** Collapses the sheet. The scanner only reads codes while the sheet is collapsed. */
export async function collapseSheet(page: Page): Promise<void> {
  await dragSheet(page, 850);
  await waitForSheetToSettle(page);
}
