/*
 * Tests the media viewer and the rich text on the gallery page with real images, videos and touch
 * input. Gestures are sent as raw touch events, and a callback can measure the page while the
 * fingers are still down. The tests then compare which image files are in view, the width of a
 * photo or the state of the video.
 */
import type {Page} from '@playwright/test';

import {expect, test} from './fixtures';

/** Returns the file names of all images that are fully inside the window. */
const getVisibleImageFileNames = (page: Page) =>
  page.locator('img').evaluateAll(images =>
    images
      .filter(image => {
        // This runs in the browser. The viewer's neighboring pages lie to the left or right: in a
        // window 412 wide, an image from 412 to 824 is left out.
        const {left, right, width} = image.getBoundingClientRect();
        return width > 0 && left >= 0 && right <= innerWidth && image.checkVisibility();
      })
      .map(image => (image as HTMLImageElement).src.split('/').at(-1)),
  );

/** Moves one or more fingers across the screen. Calls `look` before the fingers are lifted, and returns its result. */
async function performTouchGesture<Seen>(page: Page, from: number[][], to: number[][], look?: () => Promise<Seen>) {
  // Playwright's touchscreen can only tap, so moves go through the DevTools protocol, which works
  // only in Chromium browsers. A finger's index is its ID, so `from` and `to` must list the
  // fingers in the same order.
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', points: number[][]) =>
    session.send('Input.dispatchTouchEvent', {type, touchPoints: points.map(([x, y], id) => ({x: x!, y: y!, id}))});
  await send('touchStart', from);
  const steps = 10;
  for (let step = 1; step <= steps; step++) {
    // Moves each finger along a straight line. A swipe from x = 350 to 50 is at 320 after the
    // first of ten steps and at 50 after the last.
    const between = from.map(([x, y], index) => [
      x! + ((to[index]![0]! - x!) * step) / steps,
      y! + ((to[index]![1]! - y!) * step) / steps,
    ]);
    await send('touchMove', between);
    await page.waitForTimeout(16);
  }
  // Must run before touchEnd, because a pinched photo returns to its normal size when the fingers
  // are lifted.
  const seen = await look?.();
  await send('touchEnd', []);
  return seen;
}

const swipeLeft = (page: Page) => performTouchGesture(page, [[350, 450]], [[50, 450]]);

test('the viewer pages through a photo, a video and a broken URL', async ({page}) => {
  await page.goto('/kit-gallery/media');
  await page.getByTestId('gallery.media.openViewer').click();
  const title = page.getByTestId('components.AppBar.title');
  await expect(title).toHaveText('North side');
  await expect(page.getByText('3 hours ago')).toBeVisible();
  await expect.poll(() => getVisibleImageFileNames(page)).toEqual(['north.png']);

  await swipeLeft(page);
  await expect(title).toHaveText('Image from scooter camera');
  await expect(page.getByText('ago')).toHaveCount(0);
  const video = page.locator('video').last();
  const at = () => video.evaluate((element: HTMLVideoElement) => [element.paused, element.currentTime]);
  // The video waits at second 1 and does not start by itself.
  await expect.poll(at).toEqual([true, 1]);
  await page.touchscreen.tap(206, 450);
  await expect.poll(async () => (await at())[0]).toBe(false);
  // Nobody taps again, so the video pauses because it has ended. That is why its position is then
  // past 2 seconds.
  await expect.poll(async () => (await at())[0]).toBe(true);
  expect((await at())[1]).toBeGreaterThan(2);

  await swipeLeft(page);
  await expect(title).toHaveText('Broken address');
  await expect(page.getByText('2 days ago')).toBeVisible();
  await page.getByTestId('components.AppBar.actionButtonContainer').click();
  await expect(page.getByTestId('gallery.media.openViewer')).toBeInViewport();
});

test('the viewer opens at the selected photo and zooms in while the user pinches', async ({page}) => {
  await page.goto('/kit-gallery/media');
  await page.getByTestId('gallery.media.openLast').click();
  await expect.poll(() => getVisibleImageFileNames(page)).toEqual(['yard.png']);
  const picture = page.locator('img[src$="yard.png"]').last();
  const widthOf = async () => Math.round((await picture.boundingBox())!.width);
  expect(await widthOf()).toBe(412);
  // The fingers start 50 pixels apart and end 250 apart, so a photo 412 wide must at least come
  // close to twice its width.
  const pinchedWidth = await performTouchGesture(
    page,
    [
      [180, 450],
      [230, 450],
    ],
    [
      [80, 450],
      [330, 450],
    ],
    widthOf,
  );
  expect(pinchedWidth).toBeGreaterThan(800);
  await expect.poll(widthOf).toBe(412);
  expect(await getVisibleImageFileNames(page)).toEqual(['yard.png']);
});

test('rich text shows its images and videos, opens them in full screen and runs no scripts', async ({page}) => {
  await page.goto('/kit-gallery/media');
  const picture = page.getByRole('img', {name: 'An open battery hatch'});
  await picture.scrollIntoViewIfNeeded();
  const box = await picture.boundingBox();
  // One decimal allows a difference of less than 0.05 from 1.33, so rounding is fine but a
  // distorted image is not.
  expect(box!.width / box!.height).toBeCloseTo(640 / 480, 1);
  await picture.click();
  await expect.poll(() => getVisibleImageFileNames(page)).toEqual(['hatch.png']);
  await page.getByTestId('components.AppBar.actionButtonContainer').click();

  await page.getByText('A hostile link').click();
  expect(await page.title()).not.toBe('taken over');
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(page.getByText('taken over')).toHaveCount(0);
  await page.locator('video').last().scrollIntoViewIfNeeded();
  // Measured after scrolling, because the mouse expects positions relative to the window.
  const video = await page.locator('video').last().boundingBox();
  await page.mouse.click(video!.x + video!.width / 2, video!.y + video!.height / 2);
  await expect(page.getByTestId('components.AppBar.view')).toBeVisible();
  await expect(page.locator('video').last()).toBeInViewport();
});
