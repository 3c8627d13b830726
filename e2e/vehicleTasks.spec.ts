/*
 * Covers the task screens of a vehicle and the remote unlocking of its equipment, with emphasis on
 * replies that arrive late or not at all. Before each test the backend is reset to two vehicles:
 * V1 with a battery swap in progress, and V2 with lockable equipment. Delayed responses let a test
 * act while a request is still pending, and the recorded requests then show how many were really
 * sent.
 */
import type {Page} from '@playwright/test';

import {expandSheet} from './expandSheet';
import {expect, test} from './fixtures';
import {selectVehicleByCode} from './typeVehicleCode';

const {VehicleDetailsView, VehicleTaskList, TopOverlayNotification, Dialog} = $tid.components;
const {VehicleTaskDescriptionScreen, CollectionMapScreen} = $tid.screens;
const failBatterySwapApiPath = '/vehicle/failBatterySwap';
const vehicleDetailsApiPath = '/vehicle/getDetailsByIdentifier';
const unlockCableApiPath = '/vehicle/cableLock/unlock';

const batterySwapTask = {task_type: 'battery_swap', state: 'in_progress'} as const;
const vehicles = {
  11: {uuid: '123-456', name: 'V1', vehicle_tasks: [batterySwapTask]},
  12: {uuid: '222-333', name: 'V2', features: ['cable_lock', 'helmet'], is_battery_under_risk_of_fire: true},
} as const;

test.beforeEach(({backend}) => {
  backend.reset({scenario: 'vehicles-0', state: {vehicles}});
});

/**
 * The sheet is expanded because the tasks and unlock buttons may lie below its collapsed part, out
 * of reach for a click.
 */
async function openVehicleCard(page: Page, code: string) {
  await selectVehicleByCode(page, code);
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toBeVisible();
  await expandSheet(page);
}

test('each task has its own screen, where a battery swap can be canceled', async ({page, backend, openAs}) => {
  const searchTask = {
    task_type: 'search',
    state: 'in_progress',
    priority: 3,
    open_criteria_reasons: [{criteria: 'lost_gps'}],
  } as const;
  // The time is in whole seconds, so subtracting 7200 puts the last ride two hours ago.
  const searched = {vehicle_search_attempts: 3, last_finished_order_time: Math.floor(Date.now() / 1000) - 7200};
  backend.patchState({vehicles: {11: {...searched, vehicle_tasks: [batterySwapTask, searchTask]}}});
  await openAs('contractor');
  await openVehicleCard(page, '123456');
  const task = (type: string) => page.getByTestId(`${VehicleTaskList.taskItem}.${type}`);
  const cancel = page.getByTestId(VehicleTaskDescriptionScreen.cancelSwap);

  // The label combines several fields: priority 3 reads "Critical", `in_progress` gives the state,
  // and the 3 attempts come from the vehicle, not from the task.
  await expect(task('search')).toContainText('Critical priority • In progress • 3 attempts');
  // The vehicle is refetched when a task opens and after a cancellation. If that fails, the card must still be complete
  // when the worker returns.
  backend.scriptResponse({path: vehicleDetailsApiPath, drop: true});
  await task('search').click();
  for (const text of ['Opened', 'Reason', 'Lost GPS', 'Last ride']) {
    await expect(page.getByText(text, {exact: true})).toBeVisible();
  }
  // Only a battery swap can be canceled, so the search task must not offer the button.
  await expect(cancel).toHaveCount(0);
  await page.getByTestId($tid.components.AppBarButton.actionButtonContainer).click();

  // If the server rejects the cancellation, only this screen shows the error.
  backend.scriptResponse({path: failBatterySwapApiPath, reply: {code: 400, message: 'VEHICLE_IOT_DETACHED'}});
  await task('battery_swap').click();
  await cancel.click();
  await page.getByTestId(Dialog.secondaryButton).click();
  // Closing one dialog must leave none behind. A second one would mean that the error was reported
  // twice.
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);

  backend.scriptResponse({path: failBatterySwapApiPath, delayMs: 1000});
  backend.scriptResponse({path: vehicleDetailsApiPath, drop: true});
  // The delay keeps the first request pending while the second click lands. The backend must end
  // up with 2 requests in total: the rejected one from before and a single one for this double
  // click.
  await cancel.dblclick();
  await expect(page.getByTestId(TopOverlayNotification.view).getByText('Battery swap cancelled')).toBeVisible();
  await expect(cancel).toHaveCount(0);
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toBeVisible();
  await expect.poll(() => backend.getRequests(failBatterySwapApiPath)).toHaveLength(2);

  // If the worker has already left the screen, a successful cancellation must not navigate anywhere.
  backend.patchState({vehicles: {11: {vehicle_tasks: [batterySwapTask]}}});
  // The reload makes the app start over with the task that was just put back in the backend.
  await page.reload();
  await openVehicleCard(page, '123456');
  // Three seconds are enough to leave the screen before the reply arrives. The map must still be
  // visible after the notification.
  backend.scriptResponse({path: failBatterySwapApiPath, delayMs: 3000});
  await task('battery_swap').click();
  await cancel.click();
  await page.getByTestId($tid.components.AppBarButton.actionButtonContainer).click();
  await expect(page.getByText('Battery swap cancelled')).toBeVisible();
  await expect(page.getByTestId(CollectionMapScreen.view)).toBeVisible();
});

test('equipment can be unlocked remotely on several vehicles at the same time', async ({page, backend, openAs}) => {
  // V1 gets a cable lock as well, so the same button exists on both cards.
  backend.patchState({vehicles: {11: {features: ['cable_lock']}, 12: {is_battery_swappable: false}}});
  backend.scriptResponse({path: unlockCableApiPath, delayMs: 4000});
  await openAs('contractor');
  const card = page.getByTestId(VehicleDetailsView.view);
  const button = card.getByText('Unlock cable');
  const closeCard = () => page.getByTestId($tid.components.BottomSheet.close).click();
  await openVehicleCard(page, '123456');
  await button.click();
  await closeCard();
  await openVehicleCard(page, '222333');
  await button.click();
  // The reply for V1 is held back for 4 seconds, so its unlocking is still under way when the card
  // of V2 opens. Neither request may leave a button busy.
  await expect.poll(() => backend.liveState.vehicles[11]?.is_cable_locked).toBe(false);
  await expect(card.locator('[aria-busy=true]')).toHaveCount(0);

  // This vehicle's battery can't be swapped, so the button has no effect.
  await card.getByText('Unlock battery').click({force: true});
  await card.getByText('Unlock helmet').click();
  // Unlocking the helmet shows a code of exactly four digits as the dialog's title.
  await expect(page.getByTestId(Dialog.title)).toHaveText(/^\d{4}$/);
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  expect(backend.getRequests('/vehicle/openBatteryCompartment')).toEqual([]);

  await closeCard();
  await openVehicleCard(page, '123456');
  await expect(button).toBeVisible();
  await expect(card.locator('[aria-busy=true]')).toHaveCount(0);

  // The refusal comes without a title of its own, so the dialog falls back to a general one.
  backend.scriptResponse({path: unlockCableApiPath, reply: {code: 400, message: 'REFUSED'}});
  await button.click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Something went wrong');
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
});
