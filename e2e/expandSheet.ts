import {expect, type Page} from '@playwright/test';

const getHandle = (page: Page) => page.getByTestId($tid.components.BottomSheet.handle).first();

/** A click on what has not arrived yet would scroll the sheet for good. */
export async function waitForRestingSheet(page: Page, {below = Infinity} = {}): Promise<void> {
  let top: number | undefined;
  await expect(async () => {
    const previous = top;
    top = (await getHandle(page).boundingBox())?.y;
    expect(top).toBe(previous);
    expect(top).toBeLessThan(below);
  }).toPass({intervals: [100]});
}

async function drawSheet(page: Page, top: number): Promise<void> {
  await waitForRestingSheet(page);
  await getHandle(page).hover();
  await page.mouse.down();
  await page.mouse.move(206, top, {steps: 10});
  await page.mouse.up();
}

/** Draws the sheet of a map up: only then does it scroll, and only what is in sight can be pressed. */
export async function expandSheet(page: Page): Promise<void> {
  await drawSheet(page, 60);
  await waitForRestingSheet(page, {below: 70});
}

/** A scanner reads only once its sheet lies low. */
export async function lowerSheet(page: Page): Promise<void> {
  await drawSheet(page, 850);
  await waitForRestingSheet(page);
}
