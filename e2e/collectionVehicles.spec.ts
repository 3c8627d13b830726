/*
 * Tests how vehicles reach the worker: polling of the list, its order and distances, area counts
 * on the zoomed-out map, the vehicle card and the stacking of pins. The backend is filled before
 * the app opens and patched later to simulate changes. Polling tests run on a fake clock and count
 * recorded requests. Pins have no elements to query, so tests read the color of screen pixels and
 * click at coordinates, which relies on the worker being at the center of the screen.
 */
import type {Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {expect, test} from './fixtures';
import {getScreenColorAt} from './getScreenColorAt';
import {openSettings} from './openSettings';
import {waitForWorkerOnMap} from './waitForWorkerOnMap';

const vehicleListApiPath = '/charger/getVehiclesByCity';
const workerPosition = {lat: 54.6872, lng: 25.2797};
/**
 * At the opening zoom, 0.001 degrees of latitude are about 80 pixels. With the worker at (206,
 * 446), the tip of the pin is near y = 366, and the point used below is 23 pixels higher and 7 to
 * the left.
 */
const vehicleV1 = {
  uuid: '123-456',
  name: 'V1',
  state: 'operational',
  charge: 42,
  lat: workerPosition.lat + 0.001,
  lng: workerPosition.lng,
} as const;

/**
 * Position on V1's pin, 80 pixels north of the worker. It's next to the icon, so that tests can check the pin's color.
 */
const vehiclePinScreenPosition = [199, 343] as const;

const {AppBar, BottomSheet, TopOverlayNotification, VehicleDetailsView} = $tid.components;

const countVehicleListRequests = (backend: DevControls) => backend.getRequests(vehicleListApiPath).length;

/** Advances the fake clock and expects exactly `count` requests for the vehicle list in that time. */
async function advanceClockAndExpectListRequests(page: Page, backend: DevControls, seconds: number, count: number) {
  // Forget earlier requests, so that only those from this period are counted.
  backend.clearRequests();
  // `runFor` fires every timer as often as it falls due. `fastForward` would fire each due timer
  // at most once and hide extra requests.
  await page.clock.runFor(seconds * 1000);
  // Wait for the response to one more request. By then, the backend has also received all earlier requests from the
  // page.
  await page.evaluate(() => fetch('/__dev/requests?path=/none'));
  await expect.poll(() => countVehicleListRequests(backend)).toBe(count);
}

test('the vehicle list is polled at the configured interval and stays visible if a request fails', async ({
  page,
  backend,
  openAs,
}) => {
  backend.reset({scenario: 'vehicles-0', state: {vehicles: {11: vehicleV1}}});
  await page.clock.install();
  await openAs('contractor');
  await page.getByTestId(AppBar.actionButtonSecondary).click();
  const row = page.getByText('V1', {exact: true});
  await expect(row).toBeVisible();
  // From here on, the app's time moves only when the test advances it.
  await page.clock.pauseAt(Date.now() + 60_000);
  // The clock of the page stands still, but responses still need real time to arrive.
  await page.waitForTimeout(500);
  // The list has just been fetched. Advance the clock by a second, so that none of the periods below ends exactly when
  // the next request is due.
  await page.clock.runFor(1000);
  await advanceClockAndExpectListRequests(page, backend, 10, 1);

  // The failed request must neither stop the polling nor change its pace, so the next 10 seconds
  // again contain one request.
  backend.scriptResponse({path: vehicleListApiPath, reply: {code: 77, message: 'Try later'}});
  await advanceClockAndExpectListRequests(page, backend, 10, 1);
  await page.clock.runFor(1000);
  await expect(page.getByTestId(TopOverlayNotification.text)).toContainText('Try later');
  await expect(row).toBeVisible();

  // Move the worker to another place, which makes the app reload the configuration.
  backend.patchState({configuration: {search: {vehicles_polling_interval_s: 30}}});
  // Clear the list first, so that the configuration request counted below is the one caused by the
  // move.
  backend.clearRequests();
  await page.context().setGeolocation({latitude: workerPosition.lat + 0.2, longitude: workerPosition.lng});
  await expect.poll(() => backend.getRequests('/charger/search/configuration').length).toBe(1);
  // The request has been recorded, but the app still needs a moment to receive and apply the
  // response.
  await page.waitForTimeout(300);
  // The request already scheduled at the old pace comes first. The clock is 2 seconds past the
  // last request, so it's due after 8 seconds, and the next one 30 seconds later, after 38. The
  // three periods end after 10, 35 and 40 seconds and therefore contain one, no and one request.
  await advanceClockAndExpectListRequests(page, backend, 10, 1);
  await advanceClockAndExpectListRequests(page, backend, 25, 0);
  await advanceClockAndExpectListRequests(page, backend, 5, 1);

  // Let time flow again, since opening the settings may depend on timers.
  await page.clock.resume();
  await openSettings(page);
  backend.clearRequests();
  // 65 seconds are more than two polling intervals of 30 seconds. The position upload shows that
  // the app's timers ran, so zero list requests means that polling has stopped.
  await page.clock.fastForward(65_000);
  await expect.poll(() => backend.getRequests('/charger/storeLocation').length).toBeGreaterThan(0);
  expect(countVehicleListRequests(backend)).toBe(0);
});

// The vehicles are 0.0225 and 0.108 degrees north of the worker. At about 111 km per degree,
// that's 2.5 km and 12 km, or 1.6 and 7.5 miles.
for (const [locale, distances] of [
  ['en-IE', ['2.5 km', '12 km']],
  ['en-US', ['1.6 mi', '7.5 mi']],
] as const) {
  test.describe(`on a device set to ${locale}`, () => {
    // `test.use` applies to the enclosing `describe`, which keeps the two locales apart.
    test.use({locale});

    test('the nearest vehicle is first in the list, and pressing it opens its card', async ({
      page,
      backend,
      openAs,
    }) => {
      const far = {...vehicleV1, uuid: '999-999', name: 'Far', lat: workerPosition.lat + 0.108};
      const unlocated = {...vehicleV1, uuid: '888-888', name: 'Unlocated'};
      // The far vehicle has a lower id than V1, so a list ordered by id would fail the test.
      backend.reset({
        scenario: 'vehicles-0',
        state: {vehicles: {9: unlocated, 10: far, 11: {...vehicleV1, lat: workerPosition.lat + 0.0225}}},
      });
      // The patch is merged into vehicle 9: it loses its position but keeps its name and other
      // fields.
      backend.patchState({vehicles: {9: {lat: null, lng: null}}});
      await openAs('contractor');
      await page.getByTestId(AppBar.actionButtonSecondary).click();
      await expect(page.getByText('Unlocated')).toBeVisible();
      // Matches elements whose entire text is a distance. Two are expected, in this order, so the
      // vehicle without a position must show none.
      await expect(page.getByText(/^[\d.]+ (km|mi)$/)).toHaveText([...distances]);

      await page.getByLabel('Show V1 on the map').click();
      await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText('V1');
      await expect(page.getByText('42%')).toBeVisible();
      await expect(page.getByText('Operational')).toBeVisible();
      await expect(page.getByText('Vehicle list')).toBeHidden();
      // A vehicle opened from the list is requested by its id, not by its uuid as after typing a
      // code.
      await expect
        .poll(() => backend.getRequests('/vehicle/getDetailsByIdentifier')[0]?.body)
        .toMatchObject({
          vehicle_handle: {type: 'id', value: 11},
          context: 'collection',
        });
    });
  });
}

test('the zoomed-out map shows the number of vehicles in each area, and pressing an area zooms in', async ({
  page,
  backend,
  openAs,
}) => {
  backend.patchState({configuration: {search: {is_cra_clusterization_enabled: true}}});
  await openAs('contractor');
  // Look at the latest request, because earlier ones may have been sent before the configuration
  // arrived.
  await expect
    .poll(() => backend.getRequests(vehicleListApiPath).at(-1)?.body)
    .toMatchObject({request_cluster_info: true});
  await waitForWorkerOnMap(page);
  // The map handles the zoom keys only while its canvas has the focus.
  await page.locator('.maplibregl-canvas').focus();
  const areas = page.locator('.maplibregl-marker');
  // Zoom out step by step until the area markers appear, however many steps that takes.
  await expect(async () => {
    await page.keyboard.press('-');
    await expect(areas).toHaveCount(6, {timeout: 1000});
  }).toPass();
  // The texts inside a marker are joined without spaces, so this finds the marker whose last
  // number ends in 2. The color is then checked on the element that contains just the 2.
  const north = areas.filter({hasText: /^\d+2$/});
  await expect(north).toBeVisible();
  await expect(north.locator('div').filter({hasText: /^2$/}).first()).toHaveCSS(
    'background-color',
    'rgb(46, 134, 193)',
  );

  // Pressing the area must zoom in far enough for all area markers to disappear.
  await north.click();
  await expect(areas).toHaveCount(0);
  expect(backend.getRequests('/vehicle/getRecentTrack')).toEqual([]);
});

test('closing the card of a vehicle returns to the sheet that was open before', async ({page, backend, openAs}) => {
  backend.reset({scenario: 'vehicles-0', state: {vehicles: {11: vehicleV1}}});
  await openAs('contractor');
  // The pin is painted on the canvas, so its color at a known point is the sign that the vehicle
  // has been drawn and can be clicked.
  await expect.poll(() => getScreenColorAt(page, ...vehiclePinScreenPosition), {timeout: 30_000}).toBe('#17895a');
  await page.getByLabel('Map settings').click();
  await expect(page.getByText('Show all city areas')).toBeInViewport();

  await page.mouse.click(...vehiclePinScreenPosition);
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText('V1');
  await page.getByTestId(BottomSheet.close).click();
  await expect(page.getByText('Show all city areas')).toBeInViewport();
});

test('the photo of a vehicle opens in full screen, and going back returns to the card', async ({
  page,
  backend,
  openAs,
}) => {
  const photo = {lat: vehicleV1.lat, lng: vehicleV1.lng, path: '/__photos/parked.png'};
  backend.reset({scenario: 'vehicles-0', state: {vehicles: {11: {...vehicleV1, photo}}}});
  await openAs('contractor');
  await expect.poll(() => getScreenColorAt(page, ...vehiclePinScreenPosition), {timeout: 30_000}).toBe('#17895a');
  await page.mouse.click(...vehiclePinScreenPosition);
  const preview = page.locator('img[src*="parked.png"]').first();
  await preview.click();
  // The preview on the card must be hidden while the photo fills the screen.
  await expect(preview).toBeHidden();
  // Going back must close only the photo and leave the card open.
  await page.goBack();
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toBeInViewport();

  await page.getByTestId(BottomSheet.close).click();
  await expect(preview).toBeHidden();
});

test('the more urgent of two pins is on top, or the southern one if both are equally urgent', async ({
  page,
  backend,
  openAs,
}) => {
  // Green is the pin of a vehicle without urgent tasks. The patterns for red and for the light rim
  // check just the first hex digit, so slight differences in shade don't matter.
  const green = '#17895a';
  const red = /^#[de]/;
  const rim = /^#[a-f]/;
  // Each layout describes a northern and a southern vehicle at one zoom level. `lat` and `lng` are the size of a pixel
  // in degrees. The other values are in pixels: `above` is the distance from the worker to the northern vehicle, `gap`
  // is the distance between the vehicles, and `top` is the height of a pin.
  const near = {lat: 6.2e-6, lng: 1.0729e-5, above: 200, gap: 12, top: 31};
  // One pixel covers 16 times as many degrees as in `near`, which is four zoom steps of a factor
  // of 2.
  const far = {lat: 9.92e-5, lng: 1.7166e-4, above: 200, gap: 4, top: 23};
  const urgent = {vehicle_tasks: [{task_type: 'collect', priority: 3}]} as const;
  // Returns two vehicles with the ids `id` and `id + 1`. `column` moves both sideways by that many
  // pixels. `north` overrides fields of the northern vehicle only, so an urgent pair has its
  // urgent pin in the north.
  const pairAt = ({lat, lng, above, gap}: typeof near, id: number, column: number, north: object) => {
    const place = {lat: workerPosition.lat + above * lat, lng: workerPosition.lng + column * lng};
    return {
      [id]: {...vehicleV1, ...place, ...north},
      [id + 1]: {...vehicleV1, ...place, lat: place.lat - gap * lat},
    };
  };
  backend.reset({
    scenario: 'vehicles-0',
    state: {
      vehicles: {
        ...pairAt(near, 11, 0, {}),
        ...pairAt(near, 21, -80, urgent),
        ...pairAt(far, 31, 0, {}),
        ...pairAt(far, 41, -80, urgent),
      },
    },
  });
  // Poll every second, so that the move made later in the test shows up quickly.
  backend.patchState({configuration: {search: {vehicles_polling_interval_s: 1}}});
  await openAs('contractor');
  await waitForWorkerOnMap(page);

  const expectOrder = ({above, gap, top}: typeof near) =>
    expect(async () => {
      // The tip of the northern pin. For `near` it's at 446 - 200 = 246, so the top of the
      // southern pin is at 246 + 12 - 31 = 227. Its rim must be visible there, with green 3 pixels
      // below, although the northern pin covers the same spot. In the column 80 pixels to the
      // left, red must win at y = 239.
      const tip = 446 - above;
      expect(await getScreenColorAt(page, 206, tip + gap - top)).toMatch(rim);
      expect(await getScreenColorAt(page, 206, tip + gap - top + 3)).toBe(green);
      expect(await getScreenColorAt(page, 126, tip - 7)).toMatch(red);
    }).toPass({timeout: 30_000});
  const zoom = async (key: string, times: number) => {
    await page.locator('.maplibregl-canvas').focus();
    for (let step = 0; step < times; step += 1) {
      await page.keyboard.press(key);
      // Let the zoom animation finish before the next key press or pixel check.
      await page.waitForTimeout(800);
    }
  };
  // The `near` layout is measured one zoom step closer than the map opens.
  await zoom('+', 1);
  await expectOrder(near);
  // Move the northern vehicle slightly. The map draws changed vehicles last, but this pin must still appear behind the
  // southern one.
  backend.patchState({vehicles: {11: {lat: workerPosition.lat + 200.2 * near.lat}}});
  // The move is only 0.2 pixels, from 200 to 200.2, so the same pixels can be checked again.
  // Waiting for more than one new request gives the app time to receive the changed list.
  backend.clearRequests();
  await expect.poll(() => countVehicleListRequests(backend)).toBeGreaterThan(1);
  await expectOrder(near);
  await zoom('-', 4);
  await expectOrder(far);
});
