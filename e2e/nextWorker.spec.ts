import {expect, test} from './fixtures';
import {login} from './login';
import {openMenu} from './openMenu';
import {openSettings} from './openSettings';
import {selectVehicleByCode} from './typeVehicleCode';
import {upsertTestVehicle} from './upsertTestVehicle';

const {Dialog, TopOverlayNotification, VehicleActionButton, VehicleDetailsView} = $tid.components;

/** Leaves enough time for another worker to log in before the response arrives. */
const LATE_RESPONSE_DELAY_MS = 15_000;

test('a late response about a battery compartment is not shown to the next worker', async ({page, backend, openAs}) => {
  backend.reset({scenario: 'vehicles-0'});
  upsertTestVehicle(backend, {vehicle_tasks: [{task_type: 'battery_swap'}]});
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText('V1');
  const path = '/vehicle/openBatteryCompartment';
  backend.scriptResponse({path, delayMs: LATE_RESPONSE_DELAY_MS});
  const lateResponse = page.waitForResponse(response => response.url().includes(path), {timeout: 30_000});
  await page.getByTestId(VehicleActionButton.batterySwapButton).click();
  await page.getByTestId($tid.components.BottomSheet.close).filter({visible: true}).first().click();
  // End the session on the server, because a logout would wait for the response.
  const expiredTokenResponse = {code: 503, message: 'NOT_AUTHORIZED', error_data: {expiredAt: 1}};
  backend.scriptResponse({path: '/statistics/getPersonalStatistic', reply: expiredTokenResponse});
  backend.patchState({users: {101: {status: 'blocked'}}});
  await openMenu(page);
  await page.getByTestId($tid.components.MenuView.items.statistics).click();
  await login(page, 'mechanic');
  await lateResponse;
  await page.waitForTimeout(1500);
  await expect(page.getByTestId(VehicleActionButton.scanButton)).toBeVisible();
  for (const testId of [Dialog.view, TopOverlayNotification.text, VehicleDetailsView.uuidTitle]) {
    await expect(page.getByTestId(testId)).toHaveCount(0);
  }
});

test('a late response with the feature flags for logged-out users does not affect the next worker', async ({
  page,
  backend,
  openAs,
}) => {
  const path = '/target/getRentalChargerAppParameters';
  backend.patchState({
    charger_flags_with_auth: {bugReporter: {is_bug_button_enabled: true, service_desk_token: 'desk-1'}},
  });
  await openAs('contractor');
  await expect(page.locator('#bug-button-container')).toBeVisible();
  await openSettings(page);
  backend.scriptResponse({path, delayMs: LATE_RESPONSE_DELAY_MS});
  const lateResponse = page.waitForResponse(response => response.url().includes('without_auth'), {timeout: 30_000});
  await page.getByTestId('screens.SettingsScreen.logoutButton').click();
  await login(page, 'mechanic');
  await lateResponse;
  await page.waitForTimeout(1500);
  await expect(page.locator('#bug-button-container')).toBeVisible();
});
