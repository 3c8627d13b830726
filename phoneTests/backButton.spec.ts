/*
 * Checks what the phone's back button does while a request is still pending or a navigation is
 * running. Up to the last test, they share one pattern: the backend delays a response, the worker
 * starts an action, the test waits until the request has arrived, and then it presses back. The
 * last test compares an expired battery swap session with one that has a single battery left.
 */
import {upsertTestVehicle} from '../e2e/upsertTestVehicle';
import {expect, test} from './fixtures';
import {openFeature} from './openMenu';
import type {Phone} from './Phone';

const {BottomModal, Dialog, VehicleActionButton, VehicleDetailsView} = $tid.components;
const {SafetyCheckScreen} = $tid.screens;

const rejection = {code: 400, message: 'NO', error_data: {title: 'Refused', text: 'Not now'}};

test.beforeEach(({backend}) => backend.reset({scenario: 'vehicles-0'}));

async function openVehicleCard(phone: Phone): Promise<void> {
  await phone.press(VehicleActionButton.scanButton);
  await phone.scan('123-456');
  await phone.waitForView(VehicleDetailsView.uuidTitle);
}

test('the back button does nothing while a vehicle is being collected', async ({startPhone, backend}) => {
  const path = '/service/getVehicleState';
  // The card loads the record as well. Let that fail, so that collecting the vehicle has to load it.
  backend.scriptResponse({path, reply: rejection});
  // The second request for the record waits 2 s, which leaves time to press back while collecting
  // is still in progress.
  backend.scriptResponse({path, delayMs: 2000});
  upsertTestVehicle(backend);
  const phone = startPhone({role: 'contractor'});
  await openVehicleCard(phone);
  await phone.press(Dialog.secondaryButton);
  await phone.press(VehicleActionButton.collectButton);
  // The first request came from the card, so a count of 2 means that collecting has begun.
  // Pressing back earlier would test only the open card.
  await phone.waitFor(() => backend.getRequests(path).length === 2, 'the request for the record');
  phone.goBack();
  await phone.waitForView('123-456 collected');
  // React Native calls this function when no listener handles a back press, which would leave the
  // app. No call means that the app consumed the press.
  expect(phone.getCallArguments('DeviceEventManager.invokeDefaultBackPressHandler')).toEqual([]);
});

const safetyCheckEnds = [
  {
    action: 'canceled',
    path: '/safetyCheck/cancel',
    // Here the back button itself sends the cancellation, so this case presses it twice: once to
    // cancel, and once in the test body while the cancellation is pending.
    end: async (phone: Phone) => phone.goBack(),
  },
  {
    action: 'completed',
    path: '/safetyCheck/complete/v2',
    end: (phone: Phone) => phone.press('Vehicle is fine'),
  },
  {
    action: 'completed with an issue',
    path: '/safetyCheck/complete/v2',
    state: 'collected',
    async end(phone: Phone) {
      await phone.press('Motor');
      await phone.press('Submit issues (1)');
      await phone.press(BottomModal.primaryButton);
    },
  },
] as const;

// `fields` is what remains of an entry, `{state: 'collected'}` for the last one and `{}` for the
// others, and goes into the test vehicle.
for (const {action, path, end, ...fields} of safetyCheckEnds) {
  test(`the worker can leave a safety check while it is being ${action}`, async ({startPhone, backend}) => {
    backend.patchState({configuration: {charger: {safety_check_timeout: 0}}});
    upsertTestVehicle(backend, fields);
    const phone = startPhone({role: 'contractor'});
    await openVehicleCard(phone);
    await phone.press('Safety check');
    await phone.waitForView(SafetyCheckScreen.buttonSafetyCheck);
    backend.scriptResponse({path, delayMs: 4000, reply: rejection});
    await end(phone);
    await phone.waitFor(() => backend.getRequests(path).length, 'the request');
    phone.goBack();
    await phone.waitUntilHidden(SafetyCheckScreen.view);
    expect(phone.isVisible(Dialog.view)).toBe(false);
    await phone.waitForView('Safety check (123-456)');
    // Leaving must neither lock the vehicle a second time nor repeat the request that ends the
    // check, even if back was pressed twice.
    expect(backend.getRequests('/safetyCheck/lockVehicle')).toHaveLength(1);
    expect(backend.getRequests(path)).toHaveLength(1);
  });
}

test('the worker can leave the battery reports while one is being confirmed', async ({startPhone, backend}) => {
  const pickup_report = {initiator_id: 101, charged_batteries: 9};
  backend.reset({scenario: 'no-battery-reports', state: {battery_reports: {10: {pickup_report}}}});
  const path = '/rentalBatteryInventory/report/confirmPickup';
  const phone = startPhone({role: 'warehouse_manager'});
  await openFeature(phone, 'batteryInventory');
  await phone.press('Confirm');
  backend.scriptResponse({path, delayMs: 4000, reply: rejection});
  await phone.press(BottomModal.primaryButton);
  await phone.waitFor(() => backend.getRequests(path).length, 'the request');
  phone.goBack();
  await phone.waitForView(VehicleActionButton.scanButton);
  expect(phone.isVisible(Dialog.view)).toBe(false);
  await phone.waitForView('Battery inventory reports (10)');
});

test('the back button returns from the battery reports to a running navigation, unless all batteries are used', async ({
  startPhone,
  backend,
}) => {
  const navigation = {id: 1, user_id: 101, tasks_to_complete: 3, revealed_vehicle_ids: [], is_ended: false};
  backend.patchState({
    configuration: {tasks_navigation: {enabled: true}},
    navigations: {1: navigation},
    battery_swap_sessions: {101: {is_expired: true}},
  });
  upsertTestVehicle(backend, {vehicle_tasks: [{task_type: 'battery_swap'}]});
  const phone = startPhone({role: 'contractor'});
  await phone.waitForView('End navigation');
  await openVehicleCard(phone);
  await phone.press(VehicleActionButton.batterySwapButton);
  await phone.press(Dialog.primaryButton);
  await phone.waitForView('Battery inventory reports');
  phone.goBack();
  await phone.waitForView('End navigation');

  // Now the session is valid and has one battery left, so this swap uses the last one and back
  // must no longer return to the navigation. The vehicle card is still open, so nothing is scanned
  // again.
  backend.patchState({battery_swap_sessions: {101: {is_expired: false, batteries_left: 1}}});
  await phone.press(VehicleActionButton.batterySwapButton);
  await phone.waitForView('Battery hatch is open');
  backend.patchState({vehicles: {11: {is_battery_compartment_open: false}}});
  await phone.press('Submit return report');
  await phone.waitForView('Battery inventory reports');
  phone.goBack();
  await phone.waitForView('Filters');
  expect(phone.isVisible('End navigation')).toBe(false);
  // The backend may record the end later than the screen changes, so this polls instead of
  // checking once.
  await phone.waitFor(() => backend.liveState.navigations[1]!.is_ended, 'the navigation to end');
});
