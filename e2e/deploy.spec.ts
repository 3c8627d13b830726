import {expectRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {scanCode} from './scanCode';
import {selectVehicleByCode} from './typeVehicleCode';
import {upsertTestVehicle} from './upsertTestVehicle';

const {VehicleActionButton, TopOverlayNotification, VehicleDetailsView, Dialog} = $tid.components;

const workerPosition = {lat: 54.6872, lng: 25.2797};

test.beforeEach(({backend}) => backend.reset({scenario: 'vehicles-0'}));

test('deploying a vehicle where its task would fail needs a confirmation and can be undone', async ({
  page,
  backend,
  openAs,
}) => {
  const rebalance = {
    task_type: 'rebalance',
    state: 'in_progress',
    open_criteria_reasons: [{criteria: 'charger_report'}],
  } as const;
  upsertTestVehicle(backend, {state: 'collected', vehicle_tasks: [rebalance], ...workerPosition});
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText('V1');

  const deploy = page.getByTestId(VehicleActionButton.deployButton);
  const title = page.getByTestId(Dialog.title);
  await deploy.click();
  await scanCode(page, '777-888');
  await expect(page.getByText('(UUID: XXX-888) is not the same as selected one (UUID: XXX-456)')).toBeVisible();
  await page.getByTestId(Dialog.secondaryButton).click();
  await scanCode(page, '123-456');
  await expect(title).toHaveText('Rebalance in the same place');
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(title).toHaveCount(0);
  expect(backend.getRequests('/deploy/bookForDeployment')).toEqual([]);

  await deploy.click();
  await scanCode(page, '123-456');
  await page.getByTestId(Dialog.primaryButton).dblclick();
  const banner = page.getByTestId(TopOverlayNotification.text);
  await expect(banner).toHaveText('123-456 deployed');
  await expectRequestBodies(backend, '/deploy/deployed', [{vehicle_uuid: '123-456'}]);
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveCount(0);
  await expect
    .poll(() => backend.getState().vehicles[11])
    .toMatchObject({state: 'operational', vehicle_tasks: [{state: 'failed'}]});

  await page.getByTestId(TopOverlayNotification.actionButton).click();
  await expect(page.getByText('123-456 collected')).toBeVisible();
  await expectRequestBodies(backend, '/collect/collect', [{vehicle_uuid: '123-456'}]);
});

test('"Deploy" waits for the configuration of the city, even if its first request fails', async ({
  page,
  backend,
  openAs,
}) => {
  backend.patchState({configuration: {charger: {rebalance_in_deployment_only: true}}});
  upsertTestVehicle(backend, {
    state: 'collected',
    vehicle_tasks: [{task_type: 'rebalance', state: 'in_progress'}],
    ...workerPosition,
  });
  backend.scriptResponse({path: '/charger/configuration', delayMs: 8000, drop: true});
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await page.getByTestId(VehicleActionButton.deployButton).click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Rebalance in progress...');
});
