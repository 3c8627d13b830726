import type {DevControls} from '../devBackend/DevControls';
import {sampleIssues} from '../devBackend/vehicleIssues/sampleIssues';
import {expectAccessible} from './expectAccessible';
import {expect, test} from './fixtures';
import {typeCode} from './typeCode';

const {VehicleActionButton, VehicleDetailsView, TopOverlayNotification, AppBarButton} = $tid.components;

const seeVehicle = (backend: DevControls) =>
  backend.patch({
    vehicles: {
      11: {
        uuid: '123-456',
        name: 'V1',
        state: 'operational',
        vehicle_tasks: [{task_type: 'on_street_repair'}],
        vehicle_issues_to_inspect: null,
        vehicle_issues_to_resolve: null,
        ...sampleIssues.toInspect,
        ...sampleIssues.toResolve,
      },
    },
  } as never);
const bodiesOf = (backend: DevControls, path: string) => backend.requests(path).map(({body}) => body);

test('a vehicle is repaired on the street, given up, or reported', async ({page, backend, openAs}) => {
  backend.reset({scenario: 'vehicles-0'});
  seeVehicle(backend);
  await openAs('contractor');
  await typeCode(page, '123456');
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText('V1');
  const repair = page.getByTestId(VehicleActionButton.onStreetRepairButton);

  await repair.click();
  await expect(page.getByText('Inspect 123-456')).toBeVisible();
  await page.getByTestId(AppBarButton.actionButtonContainer).click();
  await expect(page.getByText('Inspect 123-456')).toHaveCount(0);
  expect(bodiesOf(backend, '/onStreetRepair/fail')).toEqual([{vehicle_uuid: '123-456'}]);

  seeVehicle(backend);
  await expect(repair).toBeVisible({timeout: 15_000});
  await repair.click();
  await page.getByText('Yes, I can').click();
  await expect(page.getByText('Complete', {exact: true})).toBeVisible();
  await page.getByText('Tire front').click();
  await page.getByText('Mudguards').click();
  await page.getByText('Tire front').click();
  await page.getByText('Tire front').click();
  await expectAccessible(page);
  backend.answers({path: '/onStreetRepair/complete', delayMs: 1000});
  await page.getByText('Complete (2)').dblclick();
  await page.getByTestId(AppBarButton.actionButtonContainer).click();
  await page.getByText("No, I can't").click();
  await expect(page.getByText('Inspect 123-456')).toHaveCount(0);
  expect(bodiesOf(backend, '/onStreetRepair/complete')).toEqual([
    {vehicle_uuid: '123-456', vehicle_resolved_issues: [null, 'tire_front']},
  ]);
  expect(backend.requests('/onStreetRepair/fail')).toHaveLength(1);

  seeVehicle(backend);
  await expect(repair).toBeVisible({timeout: 15_000});
  await repair.click();
  await page.getByText("No, I can't").click();
  await page.getByText('Motor', {exact: true}).click();
  await page.getByText('Submit (1)').click();
  await page.getByText('Yes', {exact: true}).click();
  await expect
    .poll(() => bodiesOf(backend, '/onStreetRepair/cancel'))
    .toEqual([
      {
        vehicle_uuid: '123-456',
        to_collect: true,
        vehicle_issues: [{vehicle_issue_category_id: 'motor', vehicle_issue_subcategory_id: 'motor'}],
      },
    ]);
  await expect(page.getByText('Submit (1)')).toHaveCount(0);
  await expect(page.getByTestId(TopOverlayNotification.text)).toHaveCount(0);
  expect(backend.requests('/service/reportIssues')).toEqual([]);
});
