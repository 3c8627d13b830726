/*
 * Runs the safety check of a vehicle from the app's side: unlocking, the countdown, reporting
 * issues, completing or canceling, and collecting the vehicle afterwards. Each test starts from
 * the state set in `beforeEach` and adds its own vehicle and scripted replies. The checks on the
 * screen alternate with checks of the recorded requests, since much of what matters is invisible:
 * the vehicle has to be locked again, and a completed check must not be canceled as well.
 */
import type {DevControls} from '../devBackend/DevControls';
import {expectAccessible} from './expectAccessible';
import {expectRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {pressBackButton} from './pressBackButton';
import {selectVehicleByCode, typeVehicleCode} from './typeVehicleCode';
import {upsertTestVehicle} from './upsertTestVehicle';

const {BottomModal, Dialog, TopOverlayNotification, VehicleActionButton, VehicleDetailsView} = $tid.components;
const {buttonSafetyCheck} = $tid.screens.SafetyCheckScreen;
/**
 * Selecting "Motor" on the screen has to send exactly this pair of ids.
 */
const motorIssue = {vehicle_issue_category_id: 'motor', vehicle_issue_subcategory_id: 'motor'};
const reportableIssuesApiPath = '/service/getVehicleIssuesToReport';

/**
 * The value is the countdown's starting number: 3 shows 3, 2 and 1 before the button is ready, and
 * 0 skips the countdown.
 */
const setSafetyCheckTimeout = (backend: DevControls, safety_check_timeout: number) =>
  backend.patchState({configuration: {charger: {safety_check_timeout}}});

/**
 * Keeps the order of the requests, so callers can check the sequence and not just the presence of
 * a path.
 */
const getRequestPaths = (backend: DevControls, isWanted: (path: string) => boolean) =>
  backend.getRequests().flatMap(({path}) => (isWanted(path) ? [path] : []));

// Reset first and then set the timeout, so that the reset doesn't undo it.
test.beforeEach(({backend}) => {
  backend.reset({scenario: 'vehicles-0'});
  setSafetyCheckTimeout(backend, 3);
});

test('a vehicle that needs a safety check can be collected after the check', async ({page, backend, openAs}) => {
  upsertTestVehicle(backend, {safety_check_required: true});
  // The configuration contains the minimum duration of a check. The first request for it fails and the retry is slow,
  // so the check has to wait for the response.
  backend.scriptResponse({path: '/charger/configuration', drop: true});
  backend.scriptResponse({path: '/charger/configuration', delayMs: 8000});
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await expect(page.getByTestId(VehicleDetailsView.safetyCheckButton)).toBeVisible();
  await page.getByTestId(VehicleActionButton.collectButton).click();
  // The vehicle locks itself during the check.
  const unlocked_for_test_until = Math.floor(Date.now() / 1000) + 8;
  backend.scriptResponse({path: '/safetyCheck/unlockVehicle', reply: {code: 0, data: {unlocked_for_test_until}}});
  await page.getByText('Navigate to safety check').click();
  const banner = page.getByTestId(TopOverlayNotification.view).filter({visible: true});
  await expect(banner).toContainText('Vehicle is unlocked');

  const finish = page.getByTestId(buttonSafetyCheck);
  // The texts must appear in this order. Each assertion waits for its text, so a countdown that
  // skips a number fails.
  for (const text of ['3', '2', '1', 'Vehicle is fine']) await expect(finish).toHaveText(text);
  await expectAccessible(page);
  // The list is exact: unlocking comes before the start, and no other safety check request may be
  // sent up to here.
  await expect
    .poll(() => getRequestPaths(backend, path => path.startsWith('/safetyCheck') || path === reportableIssuesApiPath))
    .toEqual(['/safetyCheck/unlockVehicle', '/safetyCheck/start', reportableIssuesApiPath]);
  await expect(banner).toContainText('Vehicle is locked');
  await banner.getByText('Unlock').click();
  await expect(banner).toContainText('Vehicle is unlocked');
  // Keeps the completion pending while the second click and the press on the back button arrive.
  // Neither may send another completion or cancel the check.
  backend.scriptResponse({path: '/safetyCheck/complete/v2', delayMs: 3000});
  await finish.dblclick();
  await page.getByTestId($tid.components.AppBarButton.actionButtonContainer).click();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('123-456 safety check completed');
  await expectRequestBodies(backend, '/safetyCheck/complete/v2', [{vehicle_uuid: '123-456'}]);
  await expect.poll(() => backend.getRequests('/safetyCheck/lockVehicle')).toHaveLength(1);
  // This doesn't wait, so it has to come after the lock request has been seen. Any earlier, a late
  // cancellation could go unnoticed.
  expect(backend.getRequests('/safetyCheck/cancel')).toEqual([]);
  await page.getByTestId(BottomModal.primaryButton).click();

  await page.getByTestId(VehicleActionButton.collectButton).click();
  await expect(page.getByTestId(TopOverlayNotification.text)).toHaveText('123-456 collected');
});

test('a worker collects an unsafe vehicle after a rejected start and a canceled check', async ({
  page,
  backend,
  openAs,
}) => {
  // Replaces the 3 from `beforeEach`, because this test isn't about the countdown.
  setSafetyCheckTimeout(backend, 0);
  upsertTestVehicle(backend);
  // A second vehicle that exists, so its code is refused for being the wrong vehicle and not for
  // being unknown.
  backend.patchState({vehicles: {12: {uuid: '222-333', name: 'V2'}}});
  backend.scriptResponse({
    path: '/safetyCheck/start',
    reply: {code: 400, message: 'NO', error_data: {title: 'Refused', text: 'Not now'}},
  });
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  // Evaluated at each click, so it serves all three attempts: the rejected start, the canceled
  // check and the completed one.
  const open = page.getByTestId(VehicleDetailsView.safetyCheckButton);
  await open.click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Refused');
  await page.getByTestId(Dialog.secondaryButton).click();
  // The scanner is open again. If the worker leaves it, the vehicle must not stay unlocked.
  await page.getByTestId($tid.components.AppBar.actionButtonContainer).filter({visible: true}).click();
  await expect.poll(() => backend.getRequests('/safetyCheck/lockVehicle')).toHaveLength(1);
  await open.click();

  // The scanner must only accept the selected vehicle.
  await typeVehicleCode(page, '222333');
  // The message masks the first half of the selected vehicle's number: 123-456 becomes XXX-456.
  await expect(page.getByTestId(Dialog.message)).toContainText('(UUID: XXX-456) is not the same as scanned one');
  await page.getByTestId(Dialog.secondaryButton).click();
  await typeVehicleCode(page, '123456');
  await expect(page.getByTestId(buttonSafetyCheck)).toBeVisible();
  await page.getByText('Motor', {exact: true}).click();
  expect(await pressBackButton(page)).toBe(true);
  await expect.poll(() => backend.getRequests('/safetyCheck/cancel')).toHaveLength(1);
  await open.click();

  // The canceled check must not leave its selection behind. The count of 1 on the next button
  // shows that this click selected the issue anew.
  await page.getByText('Motor', {exact: true}).click();
  await page.getByText('Submit issues (1)').click();
  await expect(page.getByText('Will you collect the vehicle now?')).toBeVisible();
  // A failed lock is reported, but it must not hide the result: the message about the isolated
  // vehicle follows once the error is dismissed.
  backend.scriptResponse({
    path: '/safetyCheck/lockVehicle',
    reply: {code: 400, message: 'NO', error_data: {title: 'Not locked', text: 'Still open'}},
  });
  await page.getByText('Yes', {exact: true}).click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Not locked');
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('123-456 isolated due to safety issue');
  await page.getByTestId(BottomModal.primaryButton).click();
  await expect(page.getByTestId(VehicleActionButton.scanButton)).toBeVisible();
  await expectRequestBodies(backend, '/safetyCheck/complete/v2', [
    {vehicle_uuid: '123-456', vehicle_issues: [motorIssue], to_collect: true},
  ]);
  // The collection is part of the completion through `to_collect`, so a separate request would be
  // one too many. The vehicle's state below shows that the backend has collected it.
  expect(backend.getRequests('/collect/collect')).toEqual([]);
  await expect.poll(() => backend.getState().vehicles[11]).toMatchObject({state: 'collected'});
});
