import {sampleIssues} from '../devBackend/vehicleIssues/sampleIssues';
import {expectAccessible} from './expectAccessible';
import {expectRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {selectVehicleByCode} from './typeVehicleCode';
import {upsertTestVehicle} from './upsertTestVehicle';

const {AppBarButton, Dialog, TopOverlayNotification, VehicleActionButton, VehicleDetailsView} = $tid.components;

const brokenVehicleFields = {
  state: 'operational',
  vehicle_tasks: [{task_type: 'on_street_repair'}],
  ...sampleIssues.toInspect,
  ...sampleIssues.toResolve,
} as const;

test('a worker completes an on-street repair, gives one up and reports an issue instead', async ({
  page,
  backend,
  openAs,
}) => {
  backend.reset({scenario: 'vehicles-0'});
  upsertTestVehicle(backend, brokenVehicleFields);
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

  upsertTestVehicle(backend, brokenVehicleFields);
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

  upsertTestVehicle(backend, brokenVehicleFields);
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

test('the worker returns to the map if the response to a completed repair is lost, and sees late errors there', async ({
  page,
  backend,
  openAs,
}) => {
  const path = '/onStreetRepair/complete';
  backend.reset({scenario: 'vehicles-0'});
  upsertTestVehicle(backend, brokenVehicleFields);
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

test('if an issue report fails at the end of a repair, the worker can answer again', async ({
  page,
  backend,
  openAs,
}) => {
  const path = '/onStreetRepair/cancel';
  backend.reset({scenario: 'vehicles-0'});
  upsertTestVehicle(backend, brokenVehicleFields);
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await page.getByTestId(VehicleActionButton.onStreetRepairButton).click();
  await page.getByText("No, I can't").click();
  await page.getByText('Motor', {exact: true}).click();
  await page.getByText('Submit (1)').click();
  const message = page.getByTestId(Dialog.message);
  const answer = async (text: 'Yes' | 'No') => {
    await page.getByText(text, {exact: true}).click();
    await expect(message).toBeVisible();
  };
  const dismiss = async () => {
    await page.getByTestId(Dialog.secondaryButton).click();
    await expect(message).toHaveCount(0);
  };
  backend.scriptResponse({path, reply: {code: 400, message: 'REFUSED'}});
  await answer('Yes');
  await dismiss();
  // The dismissed error must not appear again after the worker has checked the selected issues.
  await page.getByTestId(AppBarButton.actionButtonContainer).last().click();
  await page.getByText('Submit (1)').click();
  backend.scriptResponse({path, drop: 'answer'});
  await answer('No');
  await dismiss();
  // The server has processed "No", so the repair is over and the worker can't change the answer anymore.
  await answer('Yes');
  await expect(message).toHaveText('Action in wrong state for this action');
  await dismiss();
  await expect(page.getByText('Inspect 123-456')).toHaveCount(0);
  const report = {
    vehicle_uuid: '123-456',
    vehicle_issues: [{vehicle_issue_category_id: 'motor', vehicle_issue_subcategory_id: 'motor'}],
  };
  await expectRequestBodies(
    backend,
    path,
    [true, false, true].map(to_collect => ({...report, to_collect})),
  );
});

test('if a repair cannot be started, the worker returns to the map and the repair is not reported as failed', async ({
  page,
  backend,
  openAs,
}) => {
  backend.reset({scenario: 'vehicles-0'});
  upsertTestVehicle(backend, brokenVehicleFields);
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  backend.scriptResponse({path: '/onStreetRepair/issue/getList', drop: true});
  backend.scriptResponse({path: '/onStreetRepair/start', delayMs: 1000, drop: true});
  await page.getByTestId(VehicleActionButton.onStreetRepairButton).click();
  const dismiss = page.getByTestId(Dialog.secondaryButton);
  await expect(dismiss).toBeVisible();
  // The requests for the issue list and for starting the repair fail with the same message, so the app only shows one
  // dialog.
  await expect(page.getByText('Inspect 123-456')).toBeVisible();
  await page.waitForTimeout(1500);
  await dismiss.click();
  await expect(page.getByText('Inspect 123-456')).toHaveCount(0);
  await expect(dismiss).toHaveCount(0);
  expect(backend.getRequests('/onStreetRepair/fail')).toEqual([]);
});

test('the list of issues is reloaded if it fails to load, and leaving without it does not fail the repair', async ({
  page,
  backend,
  openAs,
}) => {
  backend.reset({scenario: 'vehicles-0'});
  upsertTestVehicle(backend, brokenVehicleFields);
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
