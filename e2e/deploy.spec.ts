import type {Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {expect, test} from './fixtures';

const {VehicleActionButton, TopOverlayNotification, QrScannerBase, VehicleDetailsView, Dialog, Camera} =
  $tid.components;

const centre = {lat: 54.6872, lng: 25.2797};
const bodiesOf = (backend: DevControls, path: string) => backend.requests(path).map(({body}) => body);

async function typeCode(page: Page, code: string) {
  await page.getByTestId(QrScannerBase.vehicleIdentifierInputButton).click();
  await page.getByTestId(QrScannerBase.vehicleIdentifierInputButton).fill(code);
}

async function readCode(page: Page, code: string) {
  await page.getByTestId(Camera.barCodeInput).fill(code);
  await page.getByTestId(Camera.barCodeInput).press('Enter');
}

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
  };
  backend.patch({
    vehicles: {11: {uuid: '123-456', name: 'V1', state: 'collected', vehicle_tasks: [rebalance], ...centre}},
  } as never);
  await openAs('contractor');
  await page.getByTestId(VehicleActionButton.scanButton).click();
  await typeCode(page, '123456');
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
  expect(bodiesOf(backend, '/deploy/bookForDeployment')).toEqual([]);

  await deploy.click();
  await readCode(page, '123-456');
  await page.getByTestId(Dialog.primaryButton).dblclick();
  const banner = page.getByTestId(TopOverlayNotification.text);
  await expect(banner).toHaveText('123-456 deployed');
  expect(bodiesOf(backend, '/deploy/deployed')).toEqual([{vehicle_uuid: '123-456'}]);
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveCount(0);
  expect(backend.state().vehicles[11]).toMatchObject({state: 'operational', vehicle_tasks: [{state: 'failed'}]});

  await page.getByTestId(TopOverlayNotification.actionButton).click();
  await expect(page.getByText('123-456 collected')).toBeVisible();
  expect(bodiesOf(backend, '/collect/collect')).toEqual([{vehicle_uuid: '123-456'}]);
});
