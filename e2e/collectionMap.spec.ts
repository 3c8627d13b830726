import {colorAt} from './colorAt';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {openSettings} from './openSettings';
import {waitForMap} from './waitForMap';

const blueOfCoWorker = '#2362e6';
const middle = [206, 446] as const;

const locations = '/charger/getChargerLocations';

test('a co-worker moves on the map, and is asked for only while the map is shown', async ({page, backend, openAs}) => {
  await page.clock.install();
  await openAs('contractor');
  await expect(page.getByTestId($tid.screens.CollectionMapScreen.view)).toBeVisible();
  await waitForMap(page);
  await expect.poll(() => backend.requests(locations)).toHaveLength(1);

  // 100 pixels east and west of the worker, on the pin beside its drawing.
  const pins = () => Promise.all([100, -100].map(x => colorAt(page, middle[0] + x - 7, middle[1] - 22)));
  for (const [direction, isEast] of [
    [1, true],
    [-1, false],
  ] as const) {
    backend.patch({charger_locations: {103: {lat: 54.6872, lng: 25.2797 + direction * 0.0021458}}});
    await page.clock.fastForward(10_000);
    await expect.poll(async () => (await pins()).map(color => color === blueOfCoWorker)).toEqual([isEast, !isEast]);
  }

  await openSettings(page);
  await expect(page.getByTestId($tid.screens.CollectionMapScreen.view)).toHaveCount(0);
  backend.clearRequests();
  await page.clock.fastForward(25_000);
  await expect.poll(() => backend.requests('/charger/storeLocation').length).toBeGreaterThan(0);
  expect(backend.requests(locations)).toEqual([]);
  await openMenu(page);
  await page.getByTestId($tid.components.MenuView.items.collection).click();
  await expect.poll(() => backend.requests(locations).length).toBe(1);
});

test('the map waits until the device knows its position, and opens there', async ({page, backend, openAs}) => {
  await page.context().setGeolocation(null);
  await openAs('contractor');
  await page.getByTestId($tid.components.Dialog.secondaryButton).click();
  const map = page.getByTestId($tid.screens.CollectionMapScreen.view);
  await expect(map).toContainText('Waiting for location');
  await map.getByText('Open Settings').click();
  await page.waitForTimeout(1000);
  expect(backend.requests('/charger/storeLocation')).toEqual([]);

  await page.context().setGeolocation({latitude: 54.6872, longitude: 25.2797});
  await expect(map).not.toContainText('Waiting for location');
  await waitForMap(page);
  await expect.poll(() => backend.requests('/charger/storeLocation')[0]?.query.gps_lat).toBe('54.6872');
});
