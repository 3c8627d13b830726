/*
 * Plays the worker's collect flow in a browser against the dev backend, from picking a vehicle to
 * undoing its collection. Tests put vehicles into the backend before `openAs`, then find a vehicle
 * by typed code, by list row or by Bluetooth beacon. They check both sides of a step: what the
 * screen shows and which request bodies the backend recorded. Replies queued with `scriptResponse`
 * make single API paths slow or failing, so where they are queued decides which requests they hit.
 */
import type {Locator} from '@playwright/test';

import type {} from '../src/platform/beacons/registerBeaconSource.web';
import {expectRequestBodies, getRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {selectVehicleByCode, typeVehicleCode} from './typeVehicleCode';
import {upsertTestVehicle} from './upsertTestVehicle';

const {VehicleActionButton, TopOverlayNotification, QrScannerBase, VehicleDetailsView, Dialog} = $tid.components;
const collectApiPath = '/collect/collect';
const vehicleDetailsApiPath = '/vehicle/getDetailsByIdentifier';

// Returns the backend to the same scenario before each test, so that vehicles added by an earlier
// test don't carry over.
test.beforeEach(({backend}) => backend.reset({scenario: 'vehicles-0'}));

test('a worker selects a vehicle by its code, collects it and undoes the collection', async ({
  page,
  backend,
  openAs,
}) => {
  upsertTestVehicle(backend);
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText('V1');
  // Keeps the detail requests that have the Bluetooth field at all, whatever its value. Other
  // requests to this path are ignored.
  const scans = () =>
    getRequestBodies(backend, vehicleDetailsApiPath).filter(body => 'is_scanned_by_bluetooth' in (body as object));
  // The worker typed 123456, but the request must carry the hyphenated uuid. Both scan flags are
  // false, because a typed code is neither a camera scan nor a Bluetooth scan.
  await expect
    .poll(scans)
    .toEqual([{vehicle_handle: {type: 'uuid', value: '123-456'}, is_scanned: false, is_scanned_by_bluetooth: false}]);

  // The double click presses twice in quick succession. The list of expected bodies below has one
  // entry, so the second press must not send another collection.
  await page.getByTestId(VehicleActionButton.collectButton).dblclick();
  const banner = page.getByTestId(TopOverlayNotification.text);
  await expect(banner).toHaveText('123-456 collected');
  await expectRequestBodies(backend, collectApiPath, [{vehicle_uuid: '123-456'}]);
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveCount(0);

  // Undo is pressed twice as well, and again a single cancel request is expected.
  await page.getByTestId(TopOverlayNotification.actionButton).dblclick();
  await expect(banner).toHaveCount(0);
  await expectRequestBodies(backend, '/collect/cancel', [{vehicle_uuid: '123-456'}]);
  // After the undo, the vehicle must come back to the worker's list. This may take a while, hence
  // the longer timeout.
  await page.getByTestId($tid.components.AppBar.actionButtonSecondary).click();
  await expect(page.getByText('V1')).toBeVisible({timeout: 15_000});
});

test('each collected vehicle has its own banner with an undo button', async ({page, backend, openAs}) => {
  upsertTestVehicle(backend);
  upsertTestVehicle(backend, {uuid: '777-888', name: 'V2'}, 12);
  await openAs('contractor');
  for (const code of ['123-456', '777-888']) {
    // Turns the uuid into the digits a worker types: 123-456 becomes 123456.
    await selectVehicleByCode(page, code.replace('-', ''));
    await page.getByTestId(VehicleActionButton.collectButton).click();
    await expect(page.getByTestId(TopOverlayNotification.text)).toHaveText(`${code} collected`);
  }
  // Wait until the first banner has closed. That must not remove the second banner's "Undo".
  await page.waitForTimeout(1500);
  // The banner on screen belongs to the vehicle collected last, so the undo must cancel 777-888
  // and leave 123-456 collected.
  await page.getByTestId(TopOverlayNotification.actionButton).click();
  await expectRequestBodies(backend, '/collect/cancel', [{vehicle_uuid: '777-888'}]);
});

test('a rejected collection shows one error, and the worker can retry', async ({page, backend, openAs}) => {
  upsertTestVehicle(backend);
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  // Both refusal codes must behave alike. Each scripted reply serves one request, so the second
  // round needs its own and the press after the loop gets through.
  for (const code of [10503, 10505]) {
    const title = `Refused ${code}`;
    backend.scriptResponse({path: collectApiPath, reply: {code, message: 'NO', error_data: {title, text: 'Not yet'}}});
    await page.getByTestId(VehicleActionButton.collectButton).click();
    // With an array, Playwright compares the whole list of matching elements, so a second error
    // dialog would fail this check.
    await expect(page.getByTestId(Dialog.title)).toHaveText([title]);
    await page.getByTestId(Dialog.secondaryButton).click();
    // Wait until the dialog has gone. Otherwise it could still cover the button or be counted in
    // the next round.
    await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  }
  await page.getByTestId(VehicleActionButton.collectButton).click();
  await expect(page.getByTestId(TopOverlayNotification.text)).toHaveText('123-456 collected');
});

test('a vehicle that needs parts is collected after a confirmation, even if the vehicle list fails to load', async ({
  page,
  backend,
  openAs,
}) => {
  const missing_spare_part_report = {items: [{item_id: 'bell', quantity: 1}]};
  upsertTestVehicle(backend, {state: 'lost', iot_id: 131075, missing_spare_part_report});
  await openAs('contractor');
  // The app must ask for confirmation even if the worker presses the button before the vehicle's details have loaded.
  for (const path of [vehicleDetailsApiPath, '/service/getVehicleState'])
    backend.scriptResponse({path, times: 20, delayMs: 800});
  await selectVehicleByCode(page, '123456');
  // Queued only after the vehicle has been selected, so the list requests that fail are those made
  // around the collection.
  backend.scriptResponse({path: '/charger/getVehiclesByCity', times: 5, reply: {code: 500, message: 'DOWN'}});
  const collect = page.getByTestId(VehicleActionButton.collectButton);
  // The first press is answered with the secondary button, which declines. Neither that nor the
  // second press may send a collection; only the primary button does.
  await collect.click();
  await page.getByTestId(Dialog.secondaryButton).click();
  await collect.click();
  expect(backend.getRequests(collectApiPath)).toEqual([]);
  await page.getByTestId(Dialog.primaryButton).click();
  await expect(page.getByText('123-456 collected')).toBeVisible();
  await expect.poll(() => backend.getRequests(collectApiPath)).toHaveLength(1);
  // The scan button must be usable again after the collection, although the vehicle list could not
  // be reloaded.
  await page.getByTestId(VehicleActionButton.scanButton).click();
  await expect(page.getByTestId(QrScannerBase.view)).toBeVisible();
});

test('a vehicle can be collected if the request for its missing parts fails', async ({page, backend, openAs}) => {
  upsertTestVehicle(backend);
  await openAs('contractor');
  // Queued before the vehicle is selected, with enough repeats to make further attempts fail too.
  backend.scriptResponse({path: '/service/getVehicleState', times: 20, reply: {code: 500, message: 'DOWN'}});
  await selectVehicleByCode(page, '123456');
  // Close the dialog that follows the failure. After that, collecting must work without a
  // confirmation, so no dialog may be open at the end.
  await page.getByTestId(Dialog.secondaryButton).click();
  await page.getByTestId(VehicleActionButton.collectButton).click();
  await expect(page.getByText('123-456 collected')).toBeInViewport();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await expectRequestBodies(backend, collectApiPath, [{vehicle_uuid: '123-456'}]);
});

test('scanning a vehicle from its reported issues collects it, and the map has an undo button', async ({
  page,
  backend,
  openAs,
}) => {
  upsertTestVehicle(backend);
  await openAs('contractor');
  await page.getByTestId($tid.components.AppBar.actionButtonSecondary).click();
  await page.getByLabel('Show V1 on the map').click();
  // Don't use `click`: it would try to scroll to the row, but the card can't scroll until it's expanded.
  await page.getByText('Show reported issues').dispatchEvent('click');
  // Without `exact`, the text would match any element containing "scan" in upper or lower case.
  await page.getByTestId($tid.components.AppScreen.view).getByText('Scan', {exact: true}).click();
  // Typing the code is enough here: the collect button isn't pressed, yet the banner with the undo
  // button must appear.
  await typeVehicleCode(page, '123456');
  await page.getByTestId(TopOverlayNotification.actionButton).click();
  await expectRequestBodies(backend, '/collect/cancel', [{vehicle_uuid: '123-456'}]);
});

test('the scanner shows an error for an unknown code and then accepts the next one', async ({
  page,
  backend,
  openAs,
}) => {
  upsertTestVehicle(backend);
  await openAs('contractor');
  await selectVehicleByCode(page, '999999');
  await expect(page.getByTestId(Dialog.title)).toHaveText('This vehicle cannot be collected');
  await expect(page.getByTestId(Dialog.message)).toHaveText('Requested vehicle does not exist');
  await page.getByTestId(Dialog.secondaryButton).click();
  // The scanner is still open behind the closed dialog, so the next code is typed straight into
  // it.
  await typeVehicleCode(page, '123456');
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText('V1');
});

test('a worker finds a lost vehicle by its Bluetooth beacon and does not have to scan it', async ({
  page,
  backend,
  openAs,
}) => {
  // The beacon's numbers are packed into `iot_id`: 2 × 65536 + 3 = 131075, which matches major 2
  // and minor 3 in the signal below.
  upsertTestVehicle(backend, {state: 'lost', iot_id: 131075});
  // With a limit of 5 meters, the signal at 30 meters only reveals the vehicle, while the one at 4
  // meters counts as a scan.
  backend.patchState({configuration: {charger: {bluetooth_scan_max_distance_in_meters: 5}}});
  // `beaconSource` is a property of the page's `window`, so a page must be loaded before its
  // permission and adapter state can be set.
  await page.goto('/');
  await page.evaluate(() => {
    window.beaconSource!.setPermission('granted');
    window.beaconSource!.setAdapterState('PoweredOn');
  });
  await openAs('contractor');
  /**
   * Repeats the beacon signal until the app reacts. The app only starts listening once its feature flags have loaded,
   * and only handles one signal every 500 ms.
   */
  const emitBeaconAt = (distance: number, reaction: Locator) =>
    expect(async () => {
      // The callback runs in the browser and can't see the test's variables, so the distance is
      // passed as an argument.
      await page.evaluate(
        meters => window.beaconSource!.range([{major: 2, minor: 3, rssi: -60, distance: meters, proximity: 'near'}]),
        distance,
      );
      await expect(reaction).toBeInViewport({timeout: 500});
    }).toPass({timeout: 20_000});

  const radar = page.getByLabel('Find V1');
  await emitBeaconAt(30, radar);
  // The list of lost vehicles must not cover the scan button, because only managers can close the list.
  await page.getByTestId(VehicleActionButton.scanButton).click({trial: true});
  await radar.click();
  await expect(page.getByText('Far', {exact: true}).first()).toBeVisible();
  await expect(page.getByTestId(VehicleActionButton.scanButton)).toBeVisible();

  // At 4 meters, the collect button must appear without any code being typed, and the message must
  // disappear by itself.
  await emitBeaconAt(4, page.getByText('Vehicle scanned by Bluetooth'));
  await expect(page.getByTestId(VehicleActionButton.collectButton)).toBeVisible();
  await expect(page.getByText('Vehicle scanned by Bluetooth')).toHaveCount(0);
  // A further signal from nearby only updates the distance. It must not count as another scan.
  await emitBeaconAt(4, page.getByText('Close', {exact: true}).first());
  const scans = () =>
    getRequestBodies(backend, vehicleDetailsApiPath).filter(
      body => (body as {is_scanned_by_bluetooth?: boolean}).is_scanned_by_bluetooth,
    );
  // Exactly one scan is expected despite the repeated signals. It names the vehicle by its id, 11,
  // since no code was entered.
  await expect
    .poll(scans)
    .toEqual([{vehicle_handle: {type: 'id', value: 11}, is_scanned: false, is_scanned_by_bluetooth: true}]);
});
