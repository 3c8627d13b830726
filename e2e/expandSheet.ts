import {expect, type Page} from '@playwright/test';

const getSheetHandle = (page: Page) => page.getByTestId($tid.components.BottomSheet.handle).first();

/** A click on what has not arrived yet would scroll the sheet for good. */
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

/** Draws the sheet of a map up: only then does it scroll, and only what is in sight can be pressed. */
export async function expandSheet(page: Page): Promise<void> {
  await dragSheet(page, 60);
  await waitForSheetToSettle(page, {below: 70});
}

/** A scanner reads only once its sheet lies low. */
export async function lowerSheet(page: Page): Promise<void> {
  await dragSheet(page, 850);
  await waitForSheetToSettle(page);
}
