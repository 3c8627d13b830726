import {upsertTestVehicle} from '../e2e/upsertTestVehicle';
import {expect, test} from './fixtures';
import {openFeature} from './openMenu';

const {VehicleActionButton, VehicleDetailsView, Camera, Dialog, BottomModal, ReportsListItem} = $tid.components;
const {RepairStartScreen, RepairCardScreen, EndRepairSummaryScreen, RepairVehicleInspectionReportScreen} = $tid.screens;

test.beforeEach(({backend}) => backend.reset({scenario: 'vehicles-0'}));

const getRequestBodies = (requests: {body: unknown}[]) => requests.map(({body}) => body);

test('a street worker scans a vehicle, collects it and deploys it with a photo', async ({startPhone, backend}) => {
  upsertTestVehicle(backend);
  const phone = startPhone({role: 'contractor'});
  await phone.press(VehicleActionButton.scanButton);
  await phone.scan('123-456');
  await phone.waitForView(VehicleDetailsView.uuidTitle);
  await phone.press(VehicleActionButton.collectButton);
  await phone.waitForView('123-456 collected');

  await openFeature(phone, 'deployment');
  await phone.press(VehicleActionButton.scanButton);
  await phone.scan('123-456');
  await phone.waitForView('1 vehicle scanned');
  await phone.press($tid.screens.DeploySessionScannerScreen.continueDeploymentButton);
  await phone.press(Camera.shutterButton);
  await phone.press($tid.screens.DeploySessionConfirmScreen.finishDeploymentButton);
  await phone.waitFor(() => backend.liveState.vehicles[11]?.state === 'operational', 'the vehicle to be deployed');
  expect(getRequestBodies(backend.getRequests('/deploySession/finish'))).toMatchObject([
    {vehicle_uuids: ['123-456'], photo_url: expect.stringContaining('/__files/1')},
  ]);
});

test('a mechanic resolves an issue and ends the repair', async ({startPhone, backend}) => {
  const tire = {
    vehicle_issue_category_id: 'wheel_and_tires',
    vehicle_issue_category_name: 'Wheels and tires',
    vehicle_issue_subcategory_id: 'tire_front',
    vehicle_issue_subcategory_name: 'Tire front',
  } as const;
  upsertTestVehicle(backend, {state: 'waiting_for_service', vehicle_issues_to_resolve: [tire]});
  const phone = startPhone({role: 'mechanic'});
  await openFeature(phone, 'repair');
  await phone.press(RepairStartScreen.repairVehicleSection);
  await phone.scan('123-456');
  // The card refreshes in the background. If a refresh starts during a press, the card ignores the press. The worker
  // then presses again.
  const pressUntilVisible = (button: string, result: string) =>
    expect(async () => {
      await phone.press(button);
      await phone.waitForView(result);
    }).toPass();
  await pressUntilVisible(RepairCardScreen.startRepairButton, RepairCardScreen.endRepairButton);
  await pressUntilVisible(ReportsListItem.checkbox, RepairVehicleInspectionReportScreen.selectIssueReason);
  await phone.press(RepairVehicleInspectionReportScreen.selectIssueReason);
  await pressUntilVisible(RepairCardScreen.endRepairButton, EndRepairSummaryScreen.continueButton);
  await phone.press(EndRepairSummaryScreen.continueButton);
  await phone.waitForView('Repair ended');
  await phone.press(Dialog.secondaryButton);
  await phone.waitForView(RepairCardScreen.sendToServiceButton);
});

test('a worker reports a battery pickup with two photos', async ({startPhone, backend}) => {
  backend.reset({scenario: 'no-battery-reports'});
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'batteryInventory');
  await phone.press('Submit pickup report');
  await phone.type('Charged batteries', '12');
  for (let photo = 0; photo < 2; photo += 1) {
    await phone.press($tid.screens.SearchReportScreen.photoInput);
    await phone.press(Camera.shutterButton);
    await phone.waitUntilHidden(Camera.shutterButton);
  }
  await phone.press('Submit');
  await phone.press(BottomModal.primaryButton);
  await phone.waitForView('Pickup (1)');
  expect(getRequestBodies(backend.getRequests('/rentalBatteryInventory/report/addPickup'))).toEqual([
    {charged_batteries: 12, comment: null, image_ids: expect.arrayContaining([1, 2])},
  ]);
});

test('the app resumes a battery swap after its process was killed', async ({startPhone, backend}) => {
  upsertTestVehicle(backend, {vehicle_tasks: [{task_type: 'battery_swap'}]});
  const phone = startPhone({role: 'contractor'});
  await phone.press(VehicleActionButton.scanButton);
  await phone.scan('123-456');
  await phone.press(VehicleActionButton.batterySwapButton);
  await phone.waitForView('Battery hatch is open');
  const {asyncStorage} = phone.device.storage;
  await phone.waitFor(
    () => [...asyncStorage.values()].some(value => value.includes('123-456')),
    'the swap to be stored',
  );
  const next = startPhone({storage: phone.kill()});
  await next.waitForView('Battery hatch is open');
  backend.patchState({vehicles: {11: {is_battery_compartment_open: false}}});
  await next.waitForView(VehicleActionButton.scanButton);
});
