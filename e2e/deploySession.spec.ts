import {expectAccessible} from './expectAccessible';
import {expectRequestBodies, getRequestBodies} from './expectRequestBodies';
import {fakeCameraOptions} from './fakeCameraOptions';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {pressBackButton} from './pressBackButton';
import {swipe} from './swipe';
import {typeVehicleCode} from './typeVehicleCode';

test.use(fakeCameraOptions);

const {VehicleActionButton, Dialog, Camera} = $tid.components;

test('several vehicles are deployed in one session', async ({page, backend, openAs}) => {
  const Scanner = $tid.screens.DeploySessionScannerScreen;
  const Confirm = $tid.screens.DeploySessionConfirmScreen;
  const title = page.getByTestId(Dialog.title);
  const dismiss = page.getByTestId(Dialog.secondaryButton);
  backend.reset({scenario: 'vehicles-0'});
  backend.patchState({
    vehicles: {
      205: {uuid: '222-222', state: 'collected'},
      101: {uuid: '111-111', state: 'collected', features: ['cable_lock']},
      300: {uuid: '333-333', state: 'collected'},
    },
  });
  await openAs('contractor');
  await openMenu(page);
  await page.getByTestId($tid.components.MenuView.items.deployment).click();
  await expect(page.getByTestId(VehicleActionButton.scanButton)).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId(VehicleActionButton.scanButton).click();

  backend.scriptResponse({
    path: '/vehicle/getDetailsByIdentifier',
    reply: {code: 0, data: {vehicle_id: 300, uuid: ''}},
  });
  await typeVehicleCode(page, '333333');
  await expect(title).toHaveText('Something went wrong (333-333)');
  await expect(page.getByTestId(Dialog.message)).toHaveText("Vehicle doesn't have UUID!");
  expect(backend.getRequests('/deploySession/prepare')).toEqual([]);
  await expect(page.getByText('Deploy vehicles')).toHaveCount(0);
  await dismiss.click();

  await typeVehicleCode(page, '222222');
  await expect(page.getByText('1 vehicle scanned')).toBeVisible();
  await expect(page.getByText('Vehicle successfully unlocked')).toBeInViewport();
  await typeVehicleCode(page, '111111');
  await expect(page.getByText('2 vehicles scanned')).toBeVisible();
  await expectAccessible(page);
  await expect
    .poll(() => getRequestBodies(backend, '/vehicle/getDetailsByIdentifier').at(-1))
    .toEqual({
      vehicle_handle: {type: 'uuid', value: '111-111'},
      is_scanned: false,
    });

  const lockAll = page.getByTestId(Scanner.lockAllButton);
  await expect(lockAll).toHaveText('Lock all vehicles (2)');
  await swipe(page, [200, 850], [200, 300]);
  backend.scriptResponse({path: '/deploySession/lockVehicles', delayMs: 1000});
  await lockAll.click();
  await expect(lockAll).toHaveText(/^Lock all vehicles\s*$/);
  await expectRequestBodies(backend, '/deploySession/lockVehicles', [{vehicle_uuids: ['111-111', '222-222']}]);
  await page.getByTestId(Scanner.continueDeploymentButton).click();
  await page.getByTestId(Camera.shutterButton).click();

  // The first attempt to finish the session fails, and the second one succeeds.
  const finish = page.getByTestId(Confirm.finishDeploymentButton);
  backend.scriptResponse({path: '/deploySession/finish', reply: {code: 500, message: 'DOWN'}});
  await expect(finish).toBeVisible();
  await expectAccessible(page);
  backend.scriptResponse({path: '/vehicle/cableLock/lock', reply: {code: 400, message: 'REFUSED'}});
  await page.getByRole('button', {name: 'Lock cable', exact: true}).click();
  await expectRequestBodies(backend, '/vehicle/cableLock/lock', [{vehicle_uuid: '111-111'}]);
  await expect(title).toHaveText('Lock cable (111-111)');
  await dismiss.click();
  await finish.click();
  await dismiss.click();
  const countSpotLists = () => backend.getRequests('/deploymentSpot/getSpots').length;
  const spotListsBefore = countSpotLists();
  await finish.dblclick();
  await expect(page.getByText('Deploy finished')).toBeVisible();
  await expect.poll(countSpotLists).toBe(spotListsBefore + 1);
  await expect.poll(() => backend.getState().deployment_spots[1011]).toMatchObject({vehicles_to_deploy: 4});
  await expect(finish).toHaveCount(0);
  await expect(page.getByTestId(Confirm.retakePhoto)).toHaveCount(0);
  await expect.poll(() => backend.getRequests('/deploySession/uploadPhoto')).toHaveLength(2);
  const session = Object.values(backend.getState().deploy_sessions).at(-1);
  expect(session).toMatchObject({vehicles: [{vehicle_uuid: '111-111'}, {vehicle_uuid: '222-222'}]});
  const body = {
    vehicle_uuids: ['111-111', '222-222'],
    photo_url: expect.any(String),
    deploy_options: {ignore_failures: false, support_generic_fail_reasons: true},
  };
  await expectRequestBodies(backend, '/deploySession/finish', [body, body]);

  // Vehicles can't be added to a finished session, so the back button returns to the map.
  await pressBackButton(page);
  await page.getByTestId(VehicleActionButton.scanButton).click();
  await expect(page.getByTestId(Scanner.view)).toBeVisible();
  await expect(page.getByText('Deploy vehicles')).toHaveCount(0);
  await expect(page.getByText('Vehicle successfully unlocked')).not.toBeInViewport();
});

test('the worker can continue only when every scanned vehicle is prepared', async ({page, backend, openAs}) => {
  const next = page.getByTestId($tid.screens.DeploySessionScannerScreen.continueDeploymentButton);
  backend.reset({scenario: 'vehicles-0'});
  backend.patchState({
    vehicles: {101: {uuid: '111-111', state: 'collected'}, 205: {uuid: '222-222', state: 'collected'}},
  });
  await openAs('contractor');
  await openMenu(page);
  await page.getByTestId($tid.components.MenuView.items.deployment).click();
  await page.getByTestId(VehicleActionButton.scanButton).click();
  backend.scriptResponse({path: '/deploySession/prepare', times: 2, delayMs: 3000});
  await typeVehicleCode(page, '111111');
  await typeVehicleCode(page, '222222');
  await expect(page.getByText('1 vehicle scanned')).toBeVisible();
  await expect(next).toBeDisabled();
  await expect(page.getByText('2 vehicles scanned')).toBeVisible();
  await expect(next).toBeEnabled();

  // The request to lock all vehicles fails, so the app must still show them as unlocked.
  const lockAll = page.getByTestId($tid.screens.DeploySessionScannerScreen.lockAllButton);
  backend.scriptResponse({path: '/deploySession/lockVehicles', drop: true});
  await swipe(page, [200, 850], [200, 300]);
  await lockAll.click();
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(lockAll).toHaveText('Lock all vehicles (2)');

  // The error must also appear if the worker has already left the screen.
  backend.scriptResponse({path: '/deploySession/lockVehicles', delayMs: 8000, reply: {code: 400, message: 'REFUSED'}});
  await lockAll.click();
  await page.goBack();
  await expect(page.getByTestId($tid.screens.DeploySessionScannerScreen.view)).toHaveCount(0);
  await expect(page.getByTestId(Dialog.title)).toHaveText(['Lock (111-111, 222-222)']);
});
