/*
 * Plays through battery swaps: the worker selects a vehicle by its code and starts the swap, and
 * the app shows either a screen that blocks it until the hatch is closed or a banner with an undo
 * button. Before each test, the backend is reset to two vehicles, 11 and 12, that need a swap. The
 * tests then patch `battery_compartment` to choose how a vehicle behaves. Later patches play the
 * part of the vehicle, for example when its hatch closes.
 */
import type {Page} from '@playwright/test';

import {expectAccessible} from './expectAccessible';
import {expectRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {holdNextRequest} from './holdNextRequest';
import {openMenu} from './openMenu';
import {pressBackButton} from './pressBackButton';
import {selectVehicleByCode} from './typeVehicleCode';

const {VehicleActionButton, VehicleDetailsView, TopOverlayNotification, Dialog, BottomModal} = $tid.components;
const vehicleDetailsApiPath = '/vehicle/getDetailsByIdentifier';
const openCompartmentApiPath = '/vehicle/openBatteryCompartment';

const batterySwapTaskFields = {vehicle_tasks: [{task_type: 'battery_swap'}]} as const;
const vehicles = {
  11: {uuid: '123-456', name: 'V1', ...batterySwapTaskFields},
  12: {uuid: '222-333', name: 'V2', ...batterySwapTaskFields},
};

test.beforeEach(({backend}) => {
  backend.reset({scenario: 'vehicles-0', state: {vehicles}});
});

async function startBatterySwap(page: Page, code: string) {
  await selectVehicleByCode(page, code.replace('-', ''));
  await page.getByTestId(VehicleActionButton.batterySwapButton).click();
}

test('the app is blocked until the battery hatch is closed, even with slow responses and after a reload', async ({
  page,
  backend,
  openAs,
}) => {
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText('V1');
  // Added after the card has opened, so the delay affects the detail requests that follow the tap
  // and not the lookup of the vehicle.
  backend.scriptResponse({path: vehicleDetailsApiPath, delayMs: 1500, times: 3});
  const swapButton = page.getByTestId(VehicleActionButton.batterySwapButton);
  // The second click must have no effect: exactly one request to open the compartment is expected
  // below.
  await swapButton.dblclick();
  await expect(swapButton).toHaveAttribute('aria-busy', 'true');
  await expect(page.getByText('Battery hatch is open')).toBeVisible();
  await expect(page.getByText('Inspect 123-456')).toBeVisible();
  await expectAccessible(page);
  await expectRequestBodies(backend, openCompartmentApiPath, [{vehicle_uuid: '123-456'}]);
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);

  // Neither going back nor a reload may release the block while the hatch is still open on the
  // backend.
  await pressBackButton(page);
  await page.getByRole('button', {name: 'Sound'}).click();
  await expectRequestBodies(backend, '/vehicle/ring', [{vehicle_id: 11}]);
  await page.reload();
  await expect(page.getByText('Battery hatch is open')).toBeVisible({timeout: 15_000});

  // Plays the vehicle reporting a closed hatch. The message then has to disappear without a tap
  // and give way to the scan button.
  backend.patchState({vehicles: {11: {is_battery_compartment_open: false}}});
  await expect(page.getByText('Battery hatch is closed')).toBeVisible();
  await expect(page.getByText('Battery hatch is closed')).toHaveCount(0);
  await expect(page.getByTestId(VehicleActionButton.scanButton)).toBeVisible();
});

test('a swap that does not block the app can be undone, and its banner does not affect the next swap', async ({
  page,
  backend,
  openAs,
}) => {
  // Vehicle 11 gets the banner with the undo button. Vehicle 12 keeps the blocking screen and
  // opens at once, which the end of the test relies on.
  backend.patchState({
    vehicles: {
      11: {battery_compartment: {should_block_screen: false}},
      12: {battery_compartment: {opens_after_seconds: 0}},
    },
  });
  await openAs('contractor');
  await startBatterySwap(page, '123-456');
  const banner = page.getByTestId(TopOverlayNotification.text);
  const undo = page.getByTestId(TopOverlayNotification.actionButton);
  await expect(banner).toHaveText('123-456 started battery replacement');
  backend.scriptResponse({path: '/vehicle/failBatterySwap', reply: {code: 400, message: 'VEHICLE_IOT_DETACHED'}});
  await undo.click();
  await expect(page.getByTestId(Dialog.message)).toHaveText(['Vehicle has no attached IOT']);
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);

  await page.getByTestId(VehicleActionButton.batterySwapButton).click();
  await undo.click();
  await expect(banner.filter({hasText: 'Battery swap cancelled'})).toBeVisible();
  // The cancellation must also have reopened the task on the backend, so that the same vehicle can
  // be swapped again.
  await expect.poll(() => backend.getState().vehicles[11]?.vehicle_tasks).toMatchObject([{state: 'opened'}]);
  await expect(banner).toHaveCount(0, {timeout: 10_000});

  await page.getByTestId(VehicleActionButton.batterySwapButton).click();
  await expect(banner).toHaveText('123-456 started battery replacement');
  await page.getByTestId($tid.components.BottomSheet.close).first().click();
  await startBatterySwap(page, '222-333');
  await expect(page.getByText('Inspect 222-333')).toBeVisible();
  // Gives the banner of vehicle 11 time to run out. If its end also closed the screen of vehicle
  // 12, the next check would fail.
  await page.waitForTimeout(6000);
  await expect(page.getByText('Battery hatch is open')).toBeVisible();
});

test('a swap is canceled only once, and the result is shown even if the worker has moved on', async ({
  page,
  backend,
  openAs,
}) => {
  const cancel = '/vehicle/failBatterySwap';
  backend.patchState({vehicles: {11: {battery_compartment: {should_block_screen: false}}}});
  await openAs('contractor');
  const banner = page.getByTestId(TopOverlayNotification.text);
  const undo = page.getByTestId(TopOverlayNotification.actionButton);
  const closeCard = () => page.getByTestId($tid.components.BottomSheet.close).first().click();
  /** Returns the request to cancel the swap. It stays pending until the test calls `continue`. */
  const swapAndCancel = async () => {
    await startBatterySwap(page, '123-456');
    await expect(banner).toHaveText('123-456 started battery replacement');
    // Not awaited here: the click on the next line sends the request, so waiting for it first
    // would block the test. The caller still receives the held request itself, because an async
    // function unwraps a returned promise.
    const request = holdNextRequest(page, cancel);
    await undo.click();
    // The undo button goes away while the request is still held, so the worker can't start a
    // second cancellation.
    await expect(undo).toHaveCount(0);
    await closeCard();
    return request;
  };

  const firstRequest = await swapAndCancel();
  // Moves on to the other vehicle while the cancellation is pending. The banner keeps its text
  // until the backend has answered.
  await selectVehicleByCode(page, '222333');
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText('V2');
  await expect(banner).toHaveText('123-456 started battery replacement');
  await expect(undo).toHaveCount(0);
  await firstRequest.continue();
  await expect(banner.filter({hasText: 'Battery swap cancelled'})).toBeVisible();
  await expect(banner).toHaveCount(0, {timeout: 10_000});
  expect(backend.getRequests(cancel)).toHaveLength(1);
  await closeCard();

  backend.scriptResponse({path: cancel, reply: {code: 400, message: 'REFUSED'}});
  const secondRequest = await swapAndCancel();
  await selectVehicleByCode(page, '222333');
  await secondRequest.continue();
  // The title has to name the vehicle, since the card on the screen now belongs to another one.
  await expect(page.getByTestId(Dialog.title)).toHaveText(['Cancel swap (123-456)']);
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  expect(backend.getRequests(cancel)).toHaveLength(2);
});

test('the worker sees why a battery cannot be swapped, and when the last battery has been used', async ({
  page,
  backend,
  openAs,
}) => {
  const {id} = Object.values(backend.liveState.users).find(({username}) => username === 'contractor')!;
  // Patches are merged into the session, so `batteries_left: 1` from the first call survives the
  // later `is_expired: false`.
  const setSession = (session: object) => backend.patchState({battery_swap_sessions: {[id]: session}});
  setSession({is_expired: true, batteries_left: 1});
  backend.patchState({vehicles: {11: {battery_compartment: {should_block_screen_immediately: true}}}});
  await openAs('contractor');
  await startBatterySwap(page, '123-456');
  const title = page.getByTestId(Dialog.title);
  const button = page.getByTestId(VehicleActionButton.batterySwapButton);
  await expect(title).toHaveText(['Your batteries are overdue']);
  await page.getByTestId(Dialog.primaryButton).click();
  await expect(page.getByText('Battery inventory reports')).toBeVisible();
  await openMenu(page);
  await page.getByTestId($tid.components.MenuView.items.collection).click();

  setSession({is_expired: false});
  backend.patchState({vehicles: {11: {safety_check_required: true}}});
  await button.click();
  await expect(title).toHaveText(['Safety check needed']);
  await page.getByTestId(Dialog.secondaryButton).click();

  backend.patchState({vehicles: {11: {safety_check_required: false}}});
  await button.click();
  await expect(page.getByRole('heading', {name: 'Battery isn’t locked'})).toBeVisible();
  // Closing the hatch before the backend has opened it could be undone by the opening. So wait for
  // the open state first, then leave the app 1.5 seconds to notice it.
  await expect.poll(() => backend.getState().vehicles[11]!.is_battery_compartment_open).toBe(true);
  await page.waitForTimeout(1500);
  backend.patchState({vehicles: {11: {is_battery_compartment_open: false}}});
  await expect(page.getByText('Battery is locked')).toBeVisible();
  // The session began with one battery, and this swap has used it: 1 - 1 = 0. The next attempt is
  // therefore turned down with "No batteries".
  await expect(page.getByTestId(BottomModal.title)).toHaveText('That was your last battery');
  await page.getByTestId(BottomModal.secondaryButton).click();
  await expect(page.getByTestId(BottomModal.view)).toHaveCount(0);

  await button.click();
  await expect(title).toHaveText(['No batteries']);
  await page.getByTestId(Dialog.primaryButton).click();
  await expect(page.getByText('Pickup report', {exact: true})).toBeVisible();
});

test('reporting a jammed hatch and collecting the vehicle unblocks the app, even if the response is lost', async ({
  page,
  backend,
  openAs,
}) => {
  const report = '/service/reportIssues';
  // The report button is offered after 3 seconds. Closing after 600 seconds lies far beyond the
  // length of the test, so the hatch stays open and the report has to release the app.
  backend.patchState({vehicles: {11: {battery_compartment: {report_issue_timeout: 3, closes_after_seconds: 600}}}});
  await openAs('contractor');
  await startBatterySwap(page, '123-456');
  const reportButton = page.getByText('Report issue', {exact: true});
  const collect = async () => {
    await reportButton.click();
    await page.getByRole('checkbox', {name: 'Cant close hatch'}).click();
    await page.getByText('Submit (1)').click();
    await page.getByText('Yes', {exact: true}).click();
    await expect(page.getByTestId(Dialog.view)).toBeVisible();
  };
  const isOpen = page.getByText('Battery hatch is open');
  backend.scriptResponse({path: report, reply: {code: 400, message: 'REFUSED'}});
  await collect();
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(isOpen).toBeVisible();
  // The worker has already waited once.
  expect(await reportButton.isVisible()).toBe(true);

  // With `answer`, the report takes effect on the backend and just the response is lost. Detail
  // requests that could settle the question are dropped as well, and still the app must show the
  // vehicle as collected.
  backend.scriptResponse({path: report, drop: 'answer'});
  backend.scriptResponse({path: vehicleDetailsApiPath, drop: true, times: 3});
  await collect();
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(TopOverlayNotification.text)).toHaveText('123-456 collected');
  await expect(isOpen).toHaveCount(0);
  await expect(page.getByTestId(VehicleActionButton.scanButton)).toBeVisible();
  // The refused report and the one with the lost answer make two. The app must not send the report
  // again by itself.
  expect(backend.getRequests(report)).toHaveLength(2);
});
