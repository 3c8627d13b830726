import {expect, type Page} from '@playwright/test';

/** Draws the sheet of a map up: only then does it scroll, and only what is in sight can be pressed. */
export async function expandSheet(page: Page): Promise<void> {
  const handle = page.getByTestId($tid.components.BottomSheet.handle).first();
  const getTop = async () => (await handle.boundingBox())?.y ?? Infinity;
  let top: number | undefined;
  const waitForRest = (limit = Infinity) =>
    expect(async () => {
      const previous = top;
      top = await getTop();
      expect(top).toBe(previous);
      expect(top).toBeLessThan(limit);
    }).toPass({intervals: [100]});
  // It may still be opening.
  await waitForRest();
  await handle.hover();
  await page.mouse.down();
  await page.mouse.move(206, 60, {steps: 10});
  await page.mouse.up();
  // A click on what has not arrived yet would scroll the sheet for good.
  await waitForRest(70);
}
