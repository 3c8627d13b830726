/*
 * Tests the map of the gallery page by clicking at pixel positions and reading colors from the
 * screen, because markers and areas are drawn into the map and are not elements that a locator
 * could find. Most tests start with openGalleryMap, which waits for the worker's dot and then
 * converts grid positions to pixels. The last two load the page themselves, since they must hold
 * back the style or disable WebGL before the map starts.
 */
import type {Page} from '@playwright/test';

import {expect, test} from './fixtures';
import {getScreenColorAt} from './getScreenColorAt';
import {waitForWorkerOnMap} from './waitForWorkerOnMap';

const green = '#17895a';
const areaBorderColor = '#8d7bff';
const red = '#d81f30';
const workerDotColor = '#1f6feb';

/**
 * Opens the map in the gallery and returns helpers for it. The helpers expect a position as the column and row in the
 * grid of sample markers, counted from the center of the map, plus an optional offset in pixels.
 */
async function openGalleryMap(page: Page) {
  await page.goto('/kit-gallery/map');
  const map = page.getByTestId('gallery.map');
  // The box is measured once and relative to the window, so scrolling has to happen before that
  // and not again later.
  await map.scrollIntoViewIfNeeded();
  const box = (await map.boundingBox())!;
  // Markers are 65.24 pixels apart across and 64.5 down. For example, at(-1, 1.6, -8, -23) lies
  // 73.24 pixels left of the center and 80.2 below it.
  const at = (column: number, row: number, x = 0, y = 0) =>
    [box.x + box.width / 2 + column * 65.24 + x, box.y + box.height / 2 + row * 64.5 + y] as const;
  await waitForWorkerOnMap(page, at(0, 0));
  const state = page.getByTestId('gallery.map.state');
  return {
    at,
    state,
    color: (...place: Parameters<typeof at>) => getScreenColorAt(page, ...at(...place)),
    press: (...place: Parameters<typeof at>) => page.mouse.click(...at(...place)),
  };
}

test('markers and areas stay visible when the map type changes', async ({page}) => {
  const {color} = await openGalleryMap(page);
  const pinOfEbike = () => color(-1, 1.6, -8, -23);
  const borderOfArea = () => color(-2.4, -1.5);
  // This spot changes color with the map type, so polling it tells when the new map has been drawn
  // and the pins can be checked.
  const street = () => color(0, 1.2, 4);
  expect([await pinOfEbike(), await borderOfArea()]).toEqual([green, areaBorderColor]);
  const flat = await street();
  await page.getByTestId('gallery.map.satellite').click();
  await expect.poll(street).not.toBe(flat);
  expect([await pinOfEbike(), await borderOfArea()]).toEqual([green, areaBorderColor]);
  await page.getByTestId('gallery.map.satellite').click();
  await expect.poll(street).toBe(flat);
  expect([await pinOfEbike(), await borderOfArea()]).toEqual([green, areaBorderColor]);
});

test('the map retries if its style fails to load', async ({page}) => {
  // Aborts a single request, so a retry gets through. It has to be armed again for the satellite
  // style.
  const loseNextStyle = () => page.route('**/__map/styles/*.json', route => route.abort(), {times: 1});
  await loseNextStyle();
  const {color} = await openGalleryMap(page);
  const street = () => color(0, 1.2, 4);
  const flat = await street();
  await loseNextStyle();
  await page.getByTestId('gallery.map.satellite').click();
  await expect.poll(street).not.toBe(flat);
});

test('a press goes to the topmost layer that handles presses', async ({page}) => {
  const {press, state, color} = await openGalleryMap(page);
  const sixTasks = [1, 1.6] as const;
  await press(...sixTasks, -18, -33);
  await expect(state).toContainText('pressed vehicle 106');
  // The selected vehicle's pin ignores presses, so the map behind it must receive this one.
  await expect.poll(() => color(...sixTasks, 0, -55)).toBe(red);
  await press(...sixTasks, 0, -35);
  await expect(state).toContainText('pressed map');
  await press(1.7, 2.6);
  await expect(state).toContainText('pressed area 3');
  await page.getByTestId('gallery.map.clusters').click();
  await press(-0.8, 3.9);
  await expect(state).toContainText('pressed cluster of 99');
});

test('the map follows the worker until they drag it', async ({page}) => {
  const {at, color} = await openGalleryMap(page);
  const walk = page.getByTestId('gallery.map.walk');
  // The worker moves one column to the right. As the map follows, the pin from column -1 ends up
  // in column -2.
  await walk.click();
  // The map must have moved, with the worker's dot still in the center.
  await expect.poll(() => color(-2, 1.6, -8, -23)).toBe(green);
  expect(await color(0, 0)).toBe(workerDotColor);

  await page.mouse.move(...at(0, 0.5));
  await page.mouse.down();
  await page.mouse.move(...at(1, 0.5), {steps: 5});
  // Hold still before letting go, or the drag could end as a flick and carry the map further than
  // one column.
  await page.waitForTimeout(200);
  await page.mouse.up();
  await expect.poll(() => color(1, 0)).toBe(workerDotColor);
  // The drag left the dot in column 1. The map no longer follows, so this step takes the dot to
  // column 2, and it must still be there after a pause.
  await walk.click();
  await expect.poll(() => color(2, 0)).toBe(workerDotColor);
  await page.waitForTimeout(700);
  expect(await color(2, 0)).toBe(workerDotColor);
});

test('the map can be turned back to north while it follows the worker', async ({page}) => {
  const {at, color} = await openGalleryMap(page);
  const pinOfEbike = () => color(-1, 1.6, -8, -23);
  await page.mouse.move(...at(0, 3));
  await page.mouse.down({button: 'right'});
  await page.mouse.move(...at(2, 3), {steps: 5});
  await page.mouse.up({button: 'right'});
  await expect.poll(pinOfEbike).not.toBe(green);
  await page.getByTestId('gallery.map.north').click();
  // The pin returns to this exact spot only if the map is both turned back and still centered on
  // the same place.
  await expect.poll(pinOfEbike).toBe(green);
});

test('a zoom level that is set while the map is loading is applied once it has loaded', async ({page}) => {
  let releaseStyle = () => {};
  // The promise runs its callback at once, so releaseStyle is already the real function when the
  // route needs it.
  const styleReleased = new Promise<void>(resolve => (releaseStyle = resolve));
  await page.route('**/__map/styles/*.json', async route => {
    await styleReleased;
    await route.continue();
  });
  // Start waiting before the page loads, or the request could be missed.
  const styleRequest = page.waitForRequest('**/__map/styles/*.json');
  await page.goto('/kit-gallery/map');
  await styleRequest;
  await page.getByTestId('gallery.map.out').click();
  // Gives the app time to handle the zoom button while the style is still held back.
  await page.waitForTimeout(1000);
  releaseStyle();
  await expect(page.getByTestId('gallery.map.state')).toContainText('zoom 13.0');
});

test('the map shows an error in a browser without WebGL', async ({browser, baseURL}) => {
  const page = await browser.newPage({baseURL, permissions: ['geolocation']});
  await page.addInitScript(() => {
    const {getContext} = HTMLCanvasElement.prototype;
    // Returns null for both `webgl` and `webgl2`, as a browser without support does. Other types,
    // such as `2d`, still work. It must be a `function`, because `this` is the canvas.
    HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, type: string, ...rest: unknown[]) {
      return type.startsWith('webgl') ? null : getContext.call(this, type, ...rest);
    } as never;
  });
  const reported = page.waitForEvent('pageerror');
  await page.goto('/kit-gallery/map');
  await expect(page.getByRole('alert')).toContainText('This browser cannot draw the map');
  expect((await reported).message).toContain('WebGL');
  await page.close();
});
