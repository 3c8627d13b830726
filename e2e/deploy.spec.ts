import {cityList} from '../devBackend/features/cities';
import {expectSent} from './expectSent';
import {expect, test} from './fixtures';
import {readCode} from './readCode';
import {seeVehicle} from './seeVehicle';
import {selectByCode} from './typeCode';

const {VehicleActionButton, TopOverlayNotification, VehicleDetailsView, Dialog} = $tid.components;

const centre = {lat: 54.6872, lng: 25.2797};

test.beforeEach(({backend}) => backend.reset({scenario: 'vehicles-0'}));

test('a vehicle is deployed where its task would fail only on demand, and taken back at once', async ({
  page,
  backend,
  openAs,
}) => {
  const rebalance = {
    task_type: 'rebalance',
    state: 'in_progress',
    open_criteria_reasons: [{criteria: 'charger_report'}],
  } as const;
  seeVehicle(backend, {state: 'collected', vehicle_tasks: [rebalance], ...centre});
  await openAs('contractor');
  await selectByCode(page, '123456');
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText('V1');

  const deploy = page.getByTestId(VehicleActionButton.deployButton);
  const title = page.getByTestId(Dialog.title);
  await deploy.click();
  await readCode(page, '777-888');
  await expect(page.getByText('(UUID: XXX-888) is not the same as selected one (UUID: XXX-456)')).toBeVisible();
  await page.getByTestId(Dialog.secondaryButton).click();
  await readCode(page, '123-456');
  await expect(title).toHaveText('Rebalance in the same place');
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(title).toHaveCount(0);
  expect(backend.requests('/deploy/bookForDeployment')).toEqual([]);

  await deploy.click();
  await readCode(page, '123-456');
  await page.getByTestId(Dialog.primaryButton).dblclick();
  const banner = page.getByTestId(TopOverlayNotification.text);
  await expect(banner).toHaveText('123-456 deployed');
  await expectSent(backend, '/deploy/deployed', [{vehicle_uuid: '123-456'}]);
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveCount(0);
  await expect
    .poll(() => backend.state().vehicles[11])
    .toMatchObject({state: 'operational', vehicle_tasks: [{state: 'failed'}]});

  await page.getByTestId(TopOverlayNotification.actionButton).click();
  await expect(page.getByText('123-456 collected')).toBeVisible();
  await expectSent(backend, '/collect/collect', [{vehicle_uuid: '123-456'}]);
});

test('"Deploy" waits for what the city allows, even when its first answer gets lost', async ({
  page,
  backend,
  openAs,
}) => {
  backend.patch({configurations: {[cityList[0]!.id]: {charger: {rebalance_in_deployment_only: true}}}});
  seeVehicle(backend, {state: 'collected', vehicle_tasks: [{task_type: 'rebalance', state: 'in_progress'}], ...centre});
  backend.answers({path: '/charger/configuration', delayMs: 8000, drop: true});
  await openAs('contractor');
  await selectByCode(page, '123456');
  await page.getByTestId(VehicleActionButton.deployButton).click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Rebalance in progress...');
});
