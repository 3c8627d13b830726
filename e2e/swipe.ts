/*
 * Drags one emulated finger along a straight line through the Chrome DevTools Protocol, so it
 * needs a Chromium browser.
 */
import type {Page} from '@playwright/test';

type ScreenPoint = [x: number, y: number];

/** Swipes across the screen with one finger in about 250 ms. */
export async function swipe(page: Page, [x1, y1]: ScreenPoint, [x2, y2]: ScreenPoint): Promise<void> {
  const steps = 15;
  const browser = await page.context().newCDPSession(page);
  // Steps 0 to 15 send 16 events with a pause of 16 ms after each, so the pauses add up to 256 ms.
  for (let step = 0; step <= steps; step++) {
    const touch = {x: x1 + ((x2 - x1) * step) / steps, y: y1 + ((y2 - y1) * step) / steps};
    await browser.send('Input.dispatchTouchEvent', {type: step ? 'touchMove' : 'touchStart', touchPoints: [touch]});
    await page.waitForTimeout(16);
  }
  await browser.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
  await browser.detach();
}
