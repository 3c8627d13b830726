import {sampleIssues} from '../devBackend/vehicleIssues/sampleIssues';
import {expectAccessible} from './expectAccessible';
import {expectRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {patchVehicle} from './patchVehicle';
import {selectVehicleByCode} from './typeVehicleCode';

const {AppBarButton, Dialog, TopOverlayNotification, VehicleActionButton, VehicleDetailsView} = $tid.components;

const brokenVehicle = {
  state: 'operational',
  vehicle_tasks: [{task_type: 'on_street_repair'}],
  ...sampleIssues.toInspect,
  ...sampleIssues.toResolve,
} as const;

test('a vehicle is repaired on the street, given up, or reported', async ({page, backend, openAs}) => {
  backend.reset({scenario: 'vehicles-0'});
  patchVehicle(backend, brokenVehicle);
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText('V1');
  const repair = page.getByTestId(VehicleActionButton.onStreetRepairButton);

  await repair.click();
  await expect(page.getByText('Inspect 123-456')).toBeVisible();
  await expect(page.getByText('Tire front')).toBeAttached();
  await page.getByTestId(AppBarButton.actionButtonContainer).click();
  await expect(page.getByText('Inspect 123-456')).toHaveCount(0);
  await expectRequestBodies(backend, '/onStreetRepair/fail', [{vehicle_uuid: '123-456'}]);

  patchVehicle(backend, brokenVehicle);
  await expect(repair).toBeVisible({timeout: 15_000});
  await repair.click();
  await page.getByText('Yes, I can').click();
  await expect(page.getByText('Complete', {exact: true})).toBeVisible();
  await page.getByText('Tire front').click();
  await page.getByText('Mudguards').click();
  await page.getByText('Tire front').click();
  await page.getByText('Tire front').click();
  await expectAccessible(page);
  backend.scriptResponse({path: '/onStreetRepair/complete', delayMs: 3000});
  await page.getByText('Complete (2)').dblclick();
  await page.getByTestId(AppBarButton.actionButtonContainer).click();
  await page.getByText("No, I can't").click();
  await expect(page.getByText('Inspect 123-456')).toHaveCount(0);
  await expectRequestBodies(backend, '/onStreetRepair/complete', [
    {vehicle_uuid: '123-456', vehicle_resolved_issues: [null, 'tire_front']},
  ]);
  await expect.poll(() => backend.getRequests('/onStreetRepair/fail')).toHaveLength(1);

  patchVehicle(backend, brokenVehicle);
  await expect(repair).toBeVisible({timeout: 15_000});
  await repair.click();
  await page.getByText("No, I can't").click();
  await page.getByText('Motor', {exact: true}).click();
  await page.getByText('Submit (1)').click();
  await page.getByText('Yes', {exact: true}).click();
  await expectRequestBodies(backend, '/onStreetRepair/cancel', [
    {
      vehicle_uuid: '123-456',
      to_collect: true,
      vehicle_issues: [{vehicle_issue_category_id: 'motor', vehicle_issue_subcategory_id: 'motor'}],
    },
  ]);
  await expect(page.getByText('Submit (1)')).toHaveCount(0);
  await expect(page.getByTestId(TopOverlayNotification.text)).toHaveCount(0);
  expect(backend.getRequests('/service/reportIssues')).toEqual([]);
});

test('a repair that was completed though the answer was lost leads back to the map, and a late refusal is told there', async ({
  page,
  backend,
  openAs,
}) => {
  const path = '/onStreetRepair/complete';
  backend.reset({scenario: 'vehicles-0'});
  patchVehicle(backend, brokenVehicle);
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  const dismiss = page.getByTestId(Dialog.secondaryButton);
  const complete = async () => {
    await page.getByTestId(VehicleActionButton.onStreetRepairButton).click();
    await page.getByText('Yes, I can').click();
    await page.getByText('Tire front').click();
    await page.getByText('Complete (1)').click();
  };
  backend.scriptResponse({path, delayMs: 8000, reply: {code: 400, message: 'REFUSED'}});
  await complete();
  await expect.poll(() => backend.getRequests(path)).toHaveLength(1);
  await page.goBack();
  await expect(page.getByTestId(Dialog.title)).toHaveText(['On-street repair (123-456)']);
  await dismiss.click();

  backend.scriptResponse({path, drop: 'answer'});
  await complete();
  await dismiss.click();
  await page.getByText('Complete (1)').click();
  await expect(page.getByTestId(Dialog.message)).toHaveText('Action in wrong state for this action');
  await dismiss.click();
  await expect(page.getByText('Inspect 123-456')).toHaveCount(0);
  await expect(page.getByTestId(VehicleActionButton.onStreetRepairButton)).toHaveCount(0);
});

test('a repair that could not begin takes the worker back to the map, and is not stored as failed', async ({
  page,
  backend,
  openAs,
}) => {
  backend.reset({scenario: 'vehicles-0'});
  patchVehicle(backend, brokenVehicle);
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  backend.scriptResponse({path: '/onStreetRepair/issue/getList', drop: true});
  backend.scriptResponse({path: '/onStreetRepair/start', delayMs: 1000, drop: true});
  await page.getByTestId(VehicleActionButton.onStreetRepairButton).click();
  const dismiss = page.getByTestId(Dialog.secondaryButton);
  await expect(dismiss).toBeVisible();
  // The second failure has the same text, and so no dialog of its own.
  await expect(page.getByText('Inspect 123-456')).toBeVisible();
  await page.waitForTimeout(1500);
  await dismiss.click();
  await expect(page.getByText('Inspect 123-456')).toHaveCount(0);
  await expect(dismiss).toHaveCount(0);
  expect(backend.getRequests('/onStreetRepair/fail')).toEqual([]);
});

test('a list of issues that was lost is asked for again, and without it no repair is given up', async ({
  page,
  backend,
  openAs,
}) => {
  backend.reset({scenario: 'vehicles-0'});
  patchVehicle(backend, brokenVehicle);
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  const repair = page.getByTestId(VehicleActionButton.onStreetRepairButton);
  const dismiss = page.getByTestId(Dialog.secondaryButton);
  const issue = page.getByText('Tire front');
  backend.scriptResponse({path: '/onStreetRepair/issue/getList', drop: true, times: 3});
  await repair.click();
  await dismiss.click();
  await expect.poll(() => backend.getRequests('/onStreetRepair/issue/getList')).toHaveLength(2);
  await dismiss.click();
  await expect(dismiss).toHaveCount(0);
  await page.getByTestId(AppBarButton.actionButtonContainer).click();
  await expect(page.getByText('Inspect 123-456')).toHaveCount(0);

  await repair.click();
  await dismiss.click();
  await page.getByText('Yes, I can').click();
  await issue.click();
  await expect(page.getByText('Complete (1)')).toBeVisible();
  expect(backend.getRequests('/onStreetRepair/fail')).toEqual([]);
});
