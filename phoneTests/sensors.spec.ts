/*
 * Feeds compass headings, Bluetooth states and beacon signals into the phone and checks how the
 * app reacts. Two kinds of evidence are used: what is visible, such as the heading in the position
 * marker's data, and how often the app has called the native functions that start and stop a
 * Bluetooth scan. Sensor input takes effect with a delay, so most checks wait for a condition.
 */
import {upsertTestVehicle} from '../e2e/upsertTestVehicle';
import {expect, test} from './fixtures';
import {openFeature} from './openMenu';
import type {Phone} from './Phone';

/** Returns the direction of the position arrow on the visible map. */
function getArrowHeading(phone: Phone): number | undefined {
  // The marker's `data` is a JSON string whose first feature holds the heading. While no marker is
  // visible, the result is undefined, so callers can poll until the arrow appears.
  const marker = phone.getVisibleViews().find(({props}) => props.id === 'currentPositionMarker');
  return marker && JSON.parse(marker.props.data as string).features[0].properties.heading;
}

test('the position arrow still turns after another map on top of it was closed', async ({startPhone, backend}) => {
  const vehicle = {uuid: '123-456', name: 'V1', vehicle_tasks: [{task_type: 'battery_swap' as const}]};
  const pickup_report = {initiator_id: 101, charged_batteries: 1, image_urls: []};
  backend.reset({scenario: 'vehicles-0', state: {vehicles: {11: vehicle}, battery_reports: {10: {pickup_report}}}});
  backend.patchState({configuration: {tasks_navigation: {enabled: true}}});
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'batteryInventory');
  await phone.press('Pickup (10)');
  await phone.press('Begin battery swap');
  await phone.waitForView('V1');
  // Turns the arrow on the upper map first, to show that the heading arrives there.
  phone.setCompassHeading(90);
  await phone.waitFor(() => getArrowHeading(phone) === 90, 'the arrow to turn');
  await phone.press('End navigation');
  await phone.waitForView('Navigation ended');
  phone.goBack();
  await phone.waitForView('Collection');
  // The new heading differs from the 90 sent before, so an arrow that kept its old direction can't
  // pass.
  phone.setCompassHeading(180);
  await phone.waitFor(() => getArrowHeading(phone) === 180, 'the arrow to turn on the first map');
});

test('the search for lost vehicles starts as soon as Bluetooth is turned on', async ({startPhone}) => {
  const phone = startPhone({role: 'contractor'});
  phone.setBluetoothState('PoweredOff');
  // Counts all calls since the start, not the scans that are running. That is why a restart shows
  // as 2.
  const countScans = () => phone.getCallArguments('BlePlx.startDeviceScan').length;
  await phone.press('Skip');
  expect(countScans()).toBe(0);

  // First, the worker leaves the app to turn on Bluetooth in the system settings. Later, the worker turns it off and on
  // in Android's quick settings, where the app stays active.
  phone.device.setAppState('background');
  // The state changes while the app is in the background, so the app has to notice it by the time
  // it is active again.
  phone.setBluetoothState('PoweredOn');
  phone.device.setAppState('active');
  await phone.waitFor(() => countScans() === 1, 'the scan to start');
  phone.setBluetoothState('PoweredOff');
  // Waits for a second call, so a single earlier one isn't mistaken for the reaction to turning
  // Bluetooth off.
  await phone.waitFor(() => phone.getCallArguments('BlePlx.stopDeviceScan').length > 1, 'the scan to stop');
  phone.setBluetoothState('PoweredOn');
  await phone.waitFor(() => countScans() === 2, 'the scan to restart');
});

test('a lost vehicle is shown as close when its beacon is received', async ({startPhone, backend}) => {
  backend.reset({scenario: 'vehicles-0'});
  // The beacon below must send this same number, or the signal wouldn't belong to this vehicle.
  upsertTestVehicle(backend, {state: 'lost', iot_id: 131075});
  const phone = startPhone({role: 'contractor'});
  // Send the signal repeatedly, as a real beacon does.
  const emitBeaconAndCheck = () => {
    phone.emitBeacon(131075);
    return phone.isVisible('Close');
  };
  await phone.waitFor(emitBeaconAndCheck, 'the vehicle to be shown as close');
  expect(phone.getVisibleTexts()).toEqual(expect.arrayContaining(['Lost vehicles detected', 'V1', 'Close']));
});

test('the app does not ask to turn on Bluetooth before the phone has reported its state', async ({startPhone}) => {
  const bluetooth = {BLUETOOTH_SCAN: 'denied', BLUETOOTH_CONNECT: 'denied'} as const;
  // Each question is refused too, so the app can't get the permissions before the worker leaves
  // it.
  const phone = startPhone({role: 'contractor', permissions: bluetooth, answerPermission: () => 'denied'});
  await phone.press('Skip');
  phone.device.setAppState('background');
  // Grants the permissions without a dialog, as the system settings would. The keys are the names
  // without 'android.permission.'.
  for (const name of Object.keys(bluetooth)) phone.device.permissions[name] = 'granted';
  phone.device.setAppState('active');
  await phone.waitFor(() => phone.getCallArguments('BlePlx.startDeviceScan').length > 0, 'the scan to start');
  // Checked only after the scan has started. Earlier, the message could be missing just because
  // the app hadn't got that far.
  expect(phone.isVisible('Turn on Bluetooth')).toBe(false);
});
