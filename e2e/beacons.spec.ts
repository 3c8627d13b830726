/*
 * Checks the beacon search on the debug screen and the beacon gauge in the gallery. For the
 * search, `openBeaconSearch` must load the page, prepare `window.beaconSource` and start ranging
 * before `emitBeacons` pushes events through the same object. The results are then read from the
 * text on the screen. The gauge test needs no events, because a slider sets the distance.
 */
import type {Page} from '@playwright/test';

import type {BeaconDetails} from '../src/platform/beacons/beacons.types';
import type {} from '../src/platform/beacons/registerBeaconSource.web';
import {expect, test, type TestFixtures} from './fixtures';
import {openMenu} from './openMenu';

/**
 * The screen prints beacons as JSON and the tests compare the exact text, so the key order
 * matters. Overriding `rssi` after a spread keeps that order.
 */
const beacon = {major: 1, minor: 2, rssi: -60, distance: 4, proximity: 'near'};

/**
 * Each list is one event. They all go out in a single `evaluate` call, so no round trip to the
 * browser separates them.
 */
const emitBeacons = (page: Page, ...lists: BeaconDetails[][]) =>
  page.evaluate(events => events.forEach(event => window.beaconSource!.range(event)), lists);

/** Restarts the app with Bluetooth permission and the given adapter state, and starts a search on the debug screen. */
async function openBeaconSearch(page: Page, openAs: TestFixtures['openAs'], adapterState: 'PoweredOn' | 'PoweredOff') {
  await page.goto('/');
  await page.evaluate(state => {
    window.beaconSource!.setPermission('granted');
    window.beaconSource!.setAdapterState(state);
  }, adapterState);
  await openAs('mechanic');
  if (adapterState === 'PoweredOff') await page.getByTestId('components.Dialog.secondaryButton').click();
  await openMenu(page);
  await page.getByTestId('components.MenuView.items.vehicleSearchDebug').click();
  await expect(page.getByText('Search is not active')).toBeVisible();
  await expect(page.getByText('List is empty')).toBeVisible();
  await page.getByText('Start ranging').click();
}

test('detected beacons stay in the list after the search has stopped', async ({page, context, openAs}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openBeaconSearch(page, openAs, 'PoweredOn');
  // The screen shows the latest event above the list of beacons. The second event must appear there, but it comes too
  // soon after the first one to update the list.
  await emitBeacons(page, [beacon], [{...beacon, rssi: -70}]);
  await expect(page.getByText(JSON.stringify([{...beacon, rssi: -70}]), {exact: true})).toBeVisible();
  // A row has no square brackets, so the exact match can't hit the latest event above the list.
  const row = page.getByText(JSON.stringify(beacon), {exact: true});
  await row.click();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe(JSON.stringify(beacon));
  await page.getByText('Stop ranging').click();
  await expect(page.getByText('Search is not active')).toBeVisible();
  await expect(row).toBeVisible();
  await emitBeacons(page, [beacon]);
  await expect(page.getByText('Search is not active')).toBeVisible();
});

test('no beacons are detected while Bluetooth is off', async ({page, openAs}) => {
  await openBeaconSearch(page, openAs, 'PoweredOff');
  await emitBeacons(page, [beacon]);
  await expect(page.getByText('Search is not active')).toBeVisible();
  await expect(page.getByText('List is empty')).toBeVisible();
});

test('the gauge fills up as the worker gets closer to the beacon', async ({page}) => {
  await page.goto('/kit-gallery/beacons');
  const slider = page.getByTestId('gallery.beacons.distance');
  const [track, fill] = [0, 1].map(index => page.locator('svg path[stroke-linecap="round"]').nth(index));
  /** Returns the filled fraction of the track. */
  const filled = () =>
    fill!.evaluate((path: SVGPathElement) => {
      // The first dash length divided by the path length is the filled share, for example 50 / 200
      // = 0.25. A fully transparent stroke counts as 0, whatever its dashes are.
      const {strokeDasharray, strokeOpacity} = getComputedStyle(path);
      return Number(strokeOpacity) && parseFloat(strokeDasharray) / path.getTotalLength();
    });
  await expect(track!).toBeVisible();
  // The shares follow 1 - meters / 50 and stop at 0, so 19 gives 0.62 and 55 gives 0. The word
  // changes between 19 and 21.
  for (const [meters, word, share] of [
    [0, 'Very close', 1],
    [19, 'Close', 0.62],
    [21, 'Far', 0.58],
    [25, 'Far', 0.5],
    [55, 'Far', 0],
  ] as const) {
    await slider.click({position: {x: meters * 5, y: 10}});
    await expect(page.getByRole('heading', {name: word, exact: true})).toBeVisible();
    await expect.poll(filled).toBeCloseTo(share, 2);
  }
  // Fill the gauge again first. At 55 meters it's already empty, so the last check would prove
  // nothing.
  await slider.click({position: {x: 0, y: 10}});
  await page.getByTestId('gallery.beacons.signalLost').click();
  await expect(page.getByRole('heading', {name: 'Lost signal'})).toBeVisible();
  await expect.poll(filled).toBe(0);
});
