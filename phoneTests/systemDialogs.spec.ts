/*
 * Covers the phone's date and time dialogs, links that open the app, and above all when the app
 * may restart itself to apply a theme. In the dark mode tests, the phone reports a new appearance
 * while the worker is busy, and the worker leaves the app and returns. The app must not restart
 * then, but on the next return after the work is done. Restarts are counted by the calls to the
 * native reload function.
 */
import {upsertTestVehicle} from '../e2e/upsertTestVehicle';
import {expect, test} from './fixtures';
import {openFeature, openMenu} from './openMenu';
import type {Phone} from './Phone';
import type {ViewNode} from './phone/ViewNode';

const {passwordInput} = $tid.screens.ResetPasswordScreen;

/**
 * Saves the choice to follow the phone's theme, without which a change of the phone's appearance
 * wouldn't matter. The value is JSON inside JSON, hence the second pair of quotes around "system".
 * Each call creates a new map, so tests don't share their storage.
 */
const followSystemTheme = () => ({
  asyncStorage: new Map([['persist:appTheme', JSON.stringify({userPreferredAppearance: '"system"'})]]),
});

/**
 * Views without an accessibility state count as not busy.
 */
const isBusy = ({props}: ViewNode) => (props.accessibilityState as {busy?: boolean} | undefined)?.busy === true;

/**
 * The call is only counted. A test that needs the app to start again calls `reopen()` itself.
 */
const countRestarts = (phone: Phone) => phone.getCallArguments('expo.reloadAppAsync').length;

/** Checks that the app hasn't restarted yet, and that it restarts the next time the worker returns to it. */
async function expectRestartOnNextReturn(phone: Phone): Promise<void> {
  // Checked before leaving the app, because a restart that came too early would otherwise satisfy
  // the wait below.
  expect(countRestarts(phone)).toBe(0);
  await phone.leaveAndReturn();
  await phone.waitFor(() => countRestarts(phone) === 1, 'the restart');
}

test("the start of a period can be chosen in the phone's date and time dialogs", async ({startPhone}) => {
  const phone = startPhone({role: 'mechanic'});
  await openFeature(phone, 'statistics');
  await phone.press('Start date');
  // Months count from 0, so this is June 5 at 07:30. Last year's date is in the past on whatever
  // day the test runs.
  const timestamp = new Date(new Date().getFullYear() - 1, 5, 5, 7, 30).getTime();
  // The date dialog comes first, then the one for the time. Both get the same timestamp, which
  // holds both parts.
  await phone.answerDialog('date', {action: 'dateSetAction', timestamp, utcOffset: 0});
  await phone.answerDialog('time', {action: 'timeSetAction', timestamp, utcOffset: 0});
  await phone.waitForView(/Jun 5, 07:30$/);
});

test('the app restarts after the theme was changed', async ({startPhone}) => {
  const phone = startPhone({role: 'patrol'});
  await openFeature(phone, 'settings');
  await phone.press('Dark');
  await phone.press('Restart now');
  await phone.waitFor(() => countRestarts(phone) === 1, 'the restart');
});

test('a link that started the app opens only once, even if the app restarts itself', async ({startPhone}) => {
  const link = 'vizavodoreziprelive://reset-password?token=any';
  const phone = startPhone({role: 'patrol', initialUrl: link});
  await phone.waitForView(passwordInput);
  phone.goBack();
  await phone.press('Dark');
  await phone.press('Restart now');
  await phone.waitFor(() => countRestarts(phone) === 1, 'the restart');
  // Remember the title's tag, since the same text is shown before and after the restart. Only a
  // view with another tag proves that the settings were drawn anew.
  const {tag} = await phone.waitForView('Theme');
  phone.reopen();
  await phone.waitFor(() => phone.findAll('Theme').some(view => view.tag !== tag), 'the settings after the restart');
  // The phone was started with the link, and the app must not open it a second time after the
  // restart.
  expect(phone.isVisible(passwordInput)).toBe(false);
  // The same link arriving while the app runs is a new request from the worker, so it must open
  // again.
  phone.device.emit('url', {url: link});
  await phone.waitForView(passwordInput);
});

test("the app restarts to apply the phone's dark mode, but not while scanned batteries are listed", async ({
  startPhone,
  backend,
}) => {
  backend.patchState({batteries: {10: {}, 11: {}}});
  const phone = startPhone({role: 'electronic_technician', storage: followSystemTheme()});
  await openFeature(phone, 'batteryMaintenance');
  phone.device.emit('appearanceChanged', {colorScheme: 'dark'});
  // Nothing is scanned yet, so this return may restart the app. It shows that the theme change
  // does lead to a restart under these conditions.
  await phone.leaveAndReturn();
  await phone.waitFor(() => countRestarts(phone) === 1, 'the restart');

  await phone.scan('10');
  await phone.waitForView('1 battery scanned');
  await phone.leaveAndReturn();
  await phone.scan('11');
  // Going from 1 to 2 shows that the list has survived the return. It also gives an unwanted
  // restart time to happen before the count is checked.
  await phone.waitForView('2 batteries scanned');
  expect(countRestarts(phone)).toBe(1);
});

test("the app does not restart to apply the phone's dark mode while a vehicle of a deploy session is unlocked", async ({
  startPhone,
  backend,
}) => {
  const {lockAllButton} = $tid.screens.DeploySessionScannerScreen;
  backend.patchState({vehicles: {1: {uuid: '111-111', state: 'collected'}}});
  const phone = startPhone({role: 'contractor', storage: followSystemTheme()});
  await openFeature(phone, 'deployment');
  const {scanButton} = $tid.components.VehicleActionButton;
  await phone.press(scanButton);
  await phone.scan('111-111');
  await phone.waitForView('1 vehicle scanned');
  // Closing the scanner doesn't end the session: the vehicle stays unlocked, and that alone has to
  // hold back the restart.
  phone.goBack();
  await phone.waitUntilHidden('1 vehicle scanned');
  phone.device.emit('appearanceChanged', {colorScheme: 'dark'});
  // A restart at this point is found later, when `expectRestartOnNextReturn` expects a count of 0.
  await phone.leaveAndReturn();
  await phone.press(scanButton);
  await phone.press(lockAllButton);
  await phone.waitForView(/^Lock all vehicles$/);
  // The app doesn't restart during the request either, so wait until the spinner is gone.
  await phone.waitFor(() => !phone.getVisibleViews().some(isBusy), 'the response');
  phone.goBack();
  await phone.waitUntilHidden(lockAllButton);
  await expectRestartOnNextReturn(phone);
});

test("the app does not restart to apply the phone's dark mode while a form that was opened from the map is open", async ({
  startPhone,
  backend,
}) => {
  backend.patchState({battery_swap_sessions: {101: null}});
  const phone = startPhone({role: 'contractor', storage: followSystemTheme()});
  await phone.press('Filters');
  await phone.press('Battery swap');
  await phone.press('Create report');
  await phone.waitForView('Pickup report');
  phone.device.emit('appearanceChanged', {colorScheme: 'dark'});
  // The form is still open during this return, so the restart has to wait until the form is closed
  // and the worker returns once more.
  await phone.leaveAndReturn();
  phone.goBack();
  await phone.waitForView('Filters');
  await expectRestartOnNextReturn(phone);
});

const {VehicleActionButton, VehicleDetailsView, Dialog} = $tid.components;
/**
 * The title is the `result` that the failing cases below wait for.
 */
const rejection = {code: 400, message: 'NO', error_data: {title: 'Refused', text: 'Not now'}};

// Each response takes 1000 ms. With `awayMs` 100, the worker is back before it arrives; with 1500,
// it arrives while the worker is away. In both cases, the worker must see the result before the
// app restarts.
for (const {request, button, path, awayMs, reply, result} of [
  {
    request: 'the request to unlock a vehicle',
    button: 'Unlock',
    path: '/vehicle/unlockForTest',
    awayMs: 100,
    result: 'Vehicle is unlocked',
  },
  {
    request: 'the request to collect a vehicle',
    button: VehicleActionButton.collectButton,
    path: '/collect/collect',
    awayMs: 100,
    result: '123-456 collected',
  },
  {
    request: 'a request that fails while the worker is away',
    button: VehicleActionButton.collectButton,
    path: '/collect/collect',
    awayMs: 1500,
    reply: rejection,
    result: 'Refused',
  },
  {
    request: 'a failing request to ring a vehicle',
    button: 'Sound',
    path: '/vehicle/ring',
    awayMs: 100,
    reply: rejection,
    result: 'Refused',
  },
]) {
  test(`the app restarts to apply the phone's dark mode only after the worker has seen the result of ${request}`, async ({
    startPhone,
    backend,
  }) => {
    upsertTestVehicle(backend);
    const phone = startPhone({role: 'contractor', storage: followSystemTheme()});
    await phone.press(VehicleActionButton.scanButton);
    await phone.scan('123-456');
    await phone.waitForView(VehicleDetailsView.uuidTitle);
    backend.scriptResponse({path, delayMs: 1000, reply});
    await phone.press(button);
    // A length of 0 keeps the wait going. The request has to be under way before the worker
    // leaves, or the test wouldn't cover a pending one.
    await phone.waitFor(() => backend.getRequests(path).length, 'the request');
    phone.device.emit('appearanceChanged', {colorScheme: 'dark'});
    await phone.leaveAndReturn(awayMs);
    await phone.waitForView(result);
    // Only a rejected request leaves a dialog that the worker has to close.
    if (reply) await phone.press(Dialog.secondaryButton);
    await phone.waitUntilHidden(Dialog.view);
    await expectRestartOnNextReturn(phone);
  });
}

test("the app restarts to apply the phone's dark mode only after the worker is logged out", async ({
  startPhone,
  backend,
}) => {
  const phone = startPhone({role: 'contractor', storage: followSystemTheme()});
  await openMenu(phone);
  // The slow response keeps the logout unfinished while the phone's appearance changes.
  backend.scriptResponse({path: '/charger/logout', delayMs: 1000});
  await phone.press($tid.components.MenuView.items.logout);
  phone.device.emit('appearanceChanged', {colorScheme: 'dark'});
  await phone.leaveAndReturn();
  // The worker must reach the login screen first. Only the return after that may restart the app.
  await phone.waitForView($tid.screens.LoginScreen.view);
  await expectRestartOnNextReturn(phone);
});
