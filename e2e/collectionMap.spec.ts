/*
 * Checks how the map treats positions: those of co-workers, polled while the map is open, and that
 * of the device, without which the map doesn't open. Pins are recognized by reading screen pixels,
 * which works because the worker is at a known point of the screen. A fake clock drives the
 * polling in the first test.
 */
import {expect, test} from './fixtures';
import {getScreenColorAt} from './getScreenColorAt';
import {openMenu} from './openMenu';
import {openSettings} from './openSettings';
import {waitForWorkerOnMap} from './waitForWorkerOnMap';

const coWorkerPinColor = '#2362e6';
const screenCenter = [206, 446] as const;

const coWorkerLocationsApiPath = '/charger/getChargerLocations';

test('the map shows the current positions of co-workers and fetches them only while it is open', async ({
  page,
  backend,
  openAs,
}) => {
  // Install the fake clock before the app starts, so that the app's timers run on it.
  await page.clock.install();
  await openAs('contractor');
  await expect(page.getByTestId($tid.screens.CollectionMapScreen.view)).toBeVisible();
  await waitForWorkerOnMap(page);
  await expect.poll(() => backend.getRequests(coWorkerLocationsApiPath)).toHaveLength(1);

  // Returns the colors of the map 100 pixels east and west of the worker, where the co-worker's pin appears. The pin is
  // drawn above its position and has a white symbol in the middle, so read a pixel slightly higher and to the left.
  const pins = () =>
    Promise.all([100, -100].map(x => getScreenColorAt(page, screenCenter[0] + x - 7, screenCenter[1] - 22)));
  for (const [direction, isEast] of [
    [1, true],
    [-1, false],
  ] as const) {
    // At this zoom, 0.0021458 degrees of longitude are 100 pixels. In the second round the pin
    // must have left its eastern place, not just appeared in the west.
    backend.patchState({charger_locations: {103: {lat: 54.6872, lng: 25.2797 + direction * 0.0021458}}});
    await page.clock.fastForward(10_000);
    await expect.poll(async () => (await pins()).map(color => color === coWorkerPinColor)).toEqual([isEast, !isEast]);
  }

  await openSettings(page);
  await expect(page.getByTestId($tid.screens.CollectionMapScreen.view)).toHaveCount(0);
  backend.clearRequests();
  await page.clock.fastForward(25_000);
  // An upload of the worker's position proves that timers did fire during the skipped time, so the
  // absence of co-worker requests means something.
  await expect.poll(() => backend.getRequests('/charger/storeLocation').length).toBeGreaterThan(0);
  expect(backend.getRequests(coWorkerLocationsApiPath)).toEqual([]);
  await openMenu(page);
  await page.getByTestId($tid.components.MenuView.items.collection).click();
  await expect.poll(() => backend.getRequests(coWorkerLocationsApiPath).length).toBe(1);
});

test('the map waits for the position of the device and opens there', async ({page, backend, openAs}) => {
  // Makes the position unavailable before the app first asks for it.
  await page.context().setGeolocation(null);
  await openAs('contractor');
  await page.getByTestId($tid.components.Dialog.secondaryButton).click();
  const map = page.getByTestId($tid.screens.CollectionMapScreen.view);
  await expect(map).toContainText('Waiting for location');
  await map.getByText('Open Settings').click();
  // Leave time for a wrong upload to reach the backend, because a check for no requests would pass
  // at once.
  await page.waitForTimeout(1000);
  expect(backend.getRequests('/charger/storeLocation')).toEqual([]);

  await page.context().setGeolocation({latitude: 54.6872, longitude: 25.2797});
  await expect(map).not.toContainText('Waiting for location');
  await waitForWorkerOnMap(page);
  await expect.poll(() => backend.getRequests('/charger/storeLocation')[0]?.query.gps_lat).toBe('54.6872');
});
