import type {Page} from '@playwright/test';

import {expectAccessible} from './expectAccessible';
import {expectRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {openRepairCard} from './openRepairCard';
import {typeVehicleCode} from './typeVehicleCode';
import {upsertTestVehicle} from './upsertTestVehicle';

const {Dialog, QrScannerBase, ReportsListItem, AppBarButton, BottomModal, RadioGroup} = $tid.components;
const {RepairCardScreen, EndRepairSummaryScreen, RepairVehicleInspectionReportScreen} = $tid.screens;

const uuid = '123-456';
const tireIssue = {
  vehicle_issue_category_id: 'wheel_and_tires',
  vehicle_issue_category_name: 'Wheels and tires',
  vehicle_issue_subcategory_id: 'tire_front',
  vehicle_issue_subcategory_name: 'Tire front',
} as const;

const dismissDialog = (page: Page) => page.getByTestId(Dialog.secondaryButton).click();

test.beforeEach(({backend}) => backend.reset({scenario: 'vehicles-0'}));

test('a mechanic starts a repair, resolves an issue and ends the repair', async ({page, backend, openAs}) => {
  upsertTestVehicle(backend, {state: 'waiting_for_service', vehicle_issues_to_resolve: [tireIssue]});
  await openAs('mechanic');
  await openRepairCard(page);

  await page.getByTestId(RepairCardScreen.startRepairButton).evaluate((button: HTMLElement) => {
    // Press the button twice before the app can render again.
    button.click();
    button.click();
  });
  const checkbox = page.getByTestId(ReportsListItem.checkbox);
  await expect(checkbox).toBeVisible();
  await expectRequestBodies(backend, '/service/beingServiced', [{vehicle_uuid: uuid}]);
  expect(backend.getRequests('/service/toWaitingForService')).toEqual([]);

  await page.getByTestId(RepairCardScreen.endRepairButton).click();
  await expect(page.getByTestId(Dialog.title)).toHaveText("Can't end repair");
  await expect(page.getByTestId(Dialog.message)).toContainText('There are unresolved issues.');
  await dismissDialog(page);

  await checkbox.click();
  await expect(page.getByText('Select issue detail')).toBeVisible();
  await expect(page.getByTestId(`${RadioGroup.rowItem}.puncture`)).toHaveAttribute('aria-checked', 'true');
  await expectAccessible(page);
  await page.getByTestId(RepairVehicleInspectionReportScreen.selectIssueReason).dblclick();
  await expect(page.getByText('Tire front')).toHaveCSS('text-decoration-line', 'line-through');
  await expectAccessible(page);
  await expectRequestBodies(backend, '/service/resolveIssue', [
    {
      vehicle_uuid: uuid,
      vehicle_issue: {
        vehicle_issue_category_id: 'wheel_and_tires',
        vehicle_issue_subcategory_id: 'tire_front',
        vehicle_issue_type_id: 'puncture',
      },
    },
  ]);

  await page.getByTestId(RepairCardScreen.endRepairButton).click();
  const summary = page.getByTestId(EndRepairSummaryScreen.continueButton);
  backend.scriptResponse({
    path: '/service/toCollectedV2',
    reply: {code: 500, message: 'NO', error_data: {text: 'Not yet'}},
  });
  await summary.click();
  await expect(page.getByTestId(Dialog.message)).toHaveText('Not yet');
  await dismissDialog(page);
  await summary.click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Repair ended');
  await dismissDialog(page);
  await expect(page.getByTestId(RepairCardScreen.sendToServiceButton)).toHaveText('To service');
  await expect(page.getByText('Vehicle OK')).toHaveCount(2);
  await page.getByTestId(AppBarButton.actionButtonContainer).filter({visible: true}).click();
  await expect(page.getByTestId(QrScannerBase.view)).toBeVisible();
});

test('if a response is lost, the card shows the current state once the error is dismissed', async ({
  page,
  backend,
  openAs,
}) => {
  upsertTestVehicle(backend, {state: 'waiting_for_service', vehicle_issues_to_resolve: [tireIssue]});
  await openAs('mechanic');
  await openRepairCard(page);
  const loseResponse = async (
    path: string,
    press: () => Promise<void>,
    change: Parameters<typeof upsertTestVehicle>[1],
  ) => {
    backend.scriptResponse({path, drop: true});
    await press();
    await expect(page.getByTestId(Dialog.message)).toBeVisible();
    upsertTestVehicle(backend, change);
    await dismissDialog(page);
  };

  const start = page.getByTestId(RepairCardScreen.startRepairButton);
  await loseResponse('/service/beingServiced', () => start.click(), {state: 'being_serviced'});
  await expect(page.getByTestId(RepairCardScreen.endRepairButton)).toBeVisible();

  // The server saves the new issue, but its response is lost. The form must close, so that the worker can't report the
  // issue again.
  await page.getByText('Add Issue').click();
  await page.getByTestId(RepairVehicleInspectionReportScreen.root).getByText('Motor').click();
  await page.getByTestId(RepairVehicleInspectionReportScreen.addButton).last().click();
  const submit = page.getByTestId(RepairVehicleInspectionReportScreen.submitButton);
  backend.scriptResponse({path: '/service/reportVehicleInspection', drop: 'answer'});
  await submit.click();
  await dismissDialog(page);
  await expect(submit).toHaveCount(0);
  await page.goBack();

  const resolve = async () => {
    await page.getByRole('checkbox', {name: 'Tire front'}).click();
    await page.getByTestId(RepairVehicleInspectionReportScreen.selectIssueReason).click();
  };
  await loseResponse('/service/resolveIssue', resolve, {vehicle_issues_to_resolve: []});
  await expect(page.getByText('No issues added yet')).toBeVisible();

  await page.getByTestId(RepairCardScreen.endRepairButton).click();
  const summary = page.getByTestId(EndRepairSummaryScreen.continueButton);
  await loseResponse('/service/toCollectedV2', () => summary.click(), {state: 'collected'});
  await expect(page.getByTestId(RepairCardScreen.sendToServiceButton)).toBeVisible();

  // The card fails to reload in the background. The scanner must not show that error.
  backend.scriptResponse({path: '/service/getVehicleState', drop: true});
  backend.clearRequests();
  await page.getByText('History', {exact: true}).click();
  await page.goBack();
  await expect.poll(() => backend.getRequests('/service/getVehicleState').length).toBeGreaterThan(0);
  await page.goBack();
  await typeVehicleCode(page, '123456');
  await expect(page.getByTestId(RepairCardScreen.view)).toBeVisible();
});

test('confirming the end of a repair that is already over returns to the card', async ({page, backend, openAs}) => {
  upsertTestVehicle(backend, {state: 'being_serviced'});
  await openAs('mechanic');
  await openRepairCard(page);
  await page.getByTestId(RepairCardScreen.endRepairButton).click();
  upsertTestVehicle(backend, {state: 'collected'});
  await page.getByTestId(EndRepairSummaryScreen.continueButton).click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Wrong vehicle state');
  await dismissDialog(page);
  await expect(page.getByTestId(RepairCardScreen.sendToServiceButton)).toBeVisible();
});

test('an ongoing repair shows its duration and can be paused', async ({page, backend, openAs}) => {
  upsertTestVehicle(backend, {state: 'being_serviced', in_state_since_ts: Math.floor(Date.now() / 1000) - 5 * 60});
  await openAs('mechanic');
  await openRepairCard(page);
  const pause = page.getByTestId(RepairCardScreen.pauseRepairButton);
  await expect(pause).toContainText(/05:\d\d \| Pause/);
  const before = await pause.textContent();
  await expect(pause).not.toHaveText(before!);
  await pause.dblclick();
  await expect(page.getByText('Repair summary')).toBeVisible();
  expect(backend.getRequests('/service/pauseRepair')).toEqual([]);
  await page.getByText('Pause repair').click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Repair paused');
  await expectRequestBodies(backend, '/service/pauseRepair', [{vehicle_uuid: uuid}]);

  // The worker goes back without pressing "Done". The message about the paused repair must not appear for the next
  // vehicle.
  await page.goBack();
  await expect(page.getByTestId(QrScannerBase.view)).toBeVisible();
  await typeVehicleCode(page, '999999');
  await expect(page.getByTestId(Dialog.message)).toHaveText('Requested vehicle does not exist');
  await dismissDialog(page);
  await typeVehicleCode(page, '123456');
  await expect(page.getByTestId(RepairCardScreen.startRepairButton)).toBeVisible();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
});

test('a vehicle is triaged or inspected before a repair, and marking it as OK rejects its issues', async ({
  page,
  backend,
  openAs,
}) => {
  const settings = {triage_settings: {enabled: true, options: ['hard', 'easy']}} as const;
  upsertTestVehicle(backend, {state: 'collected', vehicle_issues_to_resolve: [tireIssue], ...settings});
  await openAs('warehouse_manager');
  await openRepairCard(page);
  await page.getByText('Assign difficulty level').click();
  await page.getByTestId(`${RadioGroup.rowItem}.easy`).click();
  await page.getByText('Confirm').click();
  await expect(page.getByText('Easy fix').filter({visible: true})).toHaveCount(1);

  await page.getByText('Vehicle OK').last().click();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Please confirm that this vehicle is fine');
  await page.getByText('Confirm', {exact: true}).click();
  await expect(page.getByText('Waiting for deployment')).toBeVisible();
  await expect(page.getByText('No issues added yet')).toBeVisible();
  await expectRequestBodies(backend, '/service/markWaitingForCharge', [
    {vehicle_uuid: uuid, rejected_vehicle_issues: [tireIssue]},
  ]);

  upsertTestVehicle(backend, {triage_settings: null});
  await page.getByTestId(AppBarButton.actionButtonContainer).filter({visible: true}).click();
  await typeVehicleCode(page, '123456');
  await page.getByTestId(RepairCardScreen.sendToServiceButton).click();
  await expect(page.getByTestId(RepairVehicleInspectionReportScreen.root)).toBeVisible();
  expect(backend.getRequests('/service/toWaitingForService')).toEqual([]);
});

test('the next scan does not show the error of a failed background reload', async ({page, backend, openAs}) => {
  upsertTestVehicle(backend, {state: 'being_serviced'});
  await openAs('mechanic');
  await openRepairCard(page);
  const path = '/service/getVehicleState';
  await page.getByText('History', {exact: true}).click();
  await expect(page.getByTestId(RepairCardScreen.endRepairButton)).not.toBeInViewport();
  backend.clearRequests();
  backend.scriptResponse({path, drop: true});
  await page.goBack();
  await expect.poll(() => backend.getRequests(path)).toHaveLength(1);
  await page.goBack();
  await typeVehicleCode(page, '123456');
  await expect(page.getByTestId(RepairCardScreen.endRepairButton)).toBeInViewport();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
});
