/*
 * Drives the vehicle card and its action buttons through ringing, locking and battery swapping,
 * and checks the app's polling along the way. The hook before each test restores the same two
 * vehicles, V1 and V2, so state changed by one test doesn't leak into the next. The tests read
 * results both from the screen and from the requests the backend recorded, because a ring or a
 * poll that should have stopped is only noticeable there.
 */
import {expectRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {openRepairCard} from './openRepairCard';
import {selectVehicleByCode} from './typeVehicleCode';

const {VehicleActionButton, VehicleDetailsView, TopOverlayNotification, Dialog} = $tid.components;
const vehicleDetailsApiPath = '/vehicle/getDetailsByIdentifier';

const batterySwapTaskFields = {vehicle_tasks: [{task_type: 'battery_swap'}]} as const;

test.beforeEach(({backend}) => {
  const vehicles = {
    11: {uuid: '123-456', name: 'V1', ...batterySwapTaskFields},
    12: {uuid: '222-333', name: 'V2', ...batterySwapTaskFields},
  };
  backend.reset({scenario: 'vehicles-0', state: {vehicles}});
});

test('a worker rings, unlocks and locks a vehicle, and sees an error if it does not react', async ({
  page,
  backend,
  openAs,
}) => {
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  const banner = page.getByTestId(TopOverlayNotification.text);
  const park = page.getByTestId(VehicleDetailsView.parkUnlockButton);
  await page.getByText('Sound').click();
  await expect(banner).toHaveText('Ringing');
  await page.getByText('Sound').click();
  await expect(banner).toHaveCount(0);

  await park.getByText('Unlock').click();
  await expect(banner).toHaveText('Vehicle is unlocked');
  // Matches 01:50 to 01:59, so the countdown must have started just below two minutes.
  await expect(page.getByText(/^01:5\d$/)).toBeVisible();
  await expectRequestBodies(backend, '/vehicle/unlockForTest', [{vehicle_uuid: '123-456', to_park: true}]);
  await park.getByText('Lock').click();
  await expect(park.getByText('Unlock')).toBeVisible();

  await page.clock.install();
  // The scripted reply reports success but carries no data. The earlier requests are cleared
  // below, so that the polls counted in the loop start from one.
  backend.scriptResponse({path: '/vehicle/unlockForTest', reply: {code: 0, data: {}}});
  backend.clearRequests();
  await park.getByText('Unlock').click();
  await expect(page.getByText('Unlocking')).toBeVisible();
  // Waits for a poll to reach the backend before moving the clock on by 3 seconds. Advancing
  // without waiting could run the timers before the previous poll was sent. After the third step
  // the app gives up and shows the error.
  for (const count of [1, 2, 3]) {
    await expect.poll(() => backend.getRequests(vehicleDetailsApiPath).length).toBe(count);
    await page.clock.runFor(3000);
  }
  await expect(page.getByTestId(Dialog.message)).toHaveText(
    'Failed to get vehicle lock/unlock update. Please, try again',
  );
  expect(backend.getRequests(vehicleDetailsApiPath)).toHaveLength(3);
});

// The second value tells whether ringing must survive opening that screen. Only the scanner of the
// map keeps it going.
for (const [where, ringsOn] of [
  ['the scanner of the map', true],
  ['check-in', false],
  ['the scanner of the workshop', false],
] as const) {
  test(`a vehicle ${ringsOn ? 'keeps' : 'stops'} ringing when the worker opens ${where}`, async ({
    page,
    backend,
    openAs,
  }) => {
    const countRings = () => backend.getRequests('/vehicle/ring').length;
    await openAs('admin');
    if (where === 'the scanner of the workshop') {
      await openRepairCard(page);
      await page.getByText('Ring', {exact: true}).click();
      await expect.poll(countRings).toBeGreaterThan(0);
      await page.getByLabel('Back').filter({visible: true}).click();
    } else {
      await page.getByTestId($tid.components.AppBar.actionButtonSecondary).click();
      await page.getByLabel('Show V1 on the map').click();
      await page.getByText('Sound').click();
      await expect.poll(countRings).toBeGreaterThan(0);
      if (where === 'check-in') await openMenu(page);
      await page.getByTestId(ringsOn ? VehicleActionButton.scanButton : $tid.components.MenuView.items.checkIn).click();
    }
    await expect(page.getByTestId($tid.components.QrScannerBase.vehicleIdentifierInputButton)).toBeVisible();
    // The baseline is taken once the new screen is visible, so rings sent before the switch don't
    // count. With 2 rings before and 3 after the wait, the comparison is true, which is right only
    // for the map scanner.
    const before = countRings();
    // Wait longer than the interval between two rings, to see whether the app sends another one.
    await page.waitForTimeout(4500);
    expect(countRings() > before).toBe(ringsOn);
  });
}

test('the card of the next vehicle opens while the app is still polling the previous one', async ({
  page,
  backend,
  openAs,
}) => {
  backend.patchState({vehicles: {11: {battery_compartment: {opens_after_seconds: 0, closes_after_seconds: 2}}}});
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await page.getByTestId(VehicleActionButton.batterySwapButton).click();
  await expect(page.getByText('Battery hatch is open')).toBeVisible();
  await expect(page.getByText('Battery hatch is closed')).toBeVisible();
  await expect(page.getByText('Battery hatch is closed')).toHaveCount(0);
  // Slow replies make it likely that a poll for one vehicle is still unanswered when another card
  // opens. The count of 50 is far more than three rounds should use up.
  backend.scriptResponse({path: vehicleDetailsApiPath, delayMs: 1500, times: 50});
  const list = page.getByTestId($tid.components.AppBar.actionButtonSecondary);
  for (let round = 0; round < 3; round++) {
    await list.click();
    await page.getByLabel('Show V2 on the map').click();
    await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText('V2');
    // Longer than the 1500 ms delay, so a late reply can arrive before the next round checks the
    // title again.
    await page.waitForTimeout(1700);
  }
});
