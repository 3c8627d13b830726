import {expect, type Page} from '@playwright/test';

const getSheetHandle = (page: Page) => page.getByTestId($tid.components.BottomSheet.handle).first();

/**
 * Waits until the sheet has stopped moving. If a test clicks an element that is still off-screen, the browser scrolls
 * the sheet's content and leaves it scrolled.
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
  await page.mouse.up();
}

/** Drags the sheet of a map up. The sheet only scrolls when expanded, and only visible elements can be clicked. */
export async function expandSheet(page: Page): Promise<void> {
  await dragSheet(page, 60);
  await waitForSheetToSettle(page, {below: 70});
}

/** Drags the sheet down. The scanner only reads codes while the sheet is collapsed. */
export async function lowerSheet(page: Page): Promise<void> {
  await dragSheet(page, 850);
  await waitForSheetToSettle(page);
}
