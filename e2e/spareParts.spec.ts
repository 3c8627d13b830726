import type {Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {backgroundAndResumeApp} from './backgroundAndResumeApp';
import {clickAtCenter} from './clickAtCenter';
import {collapseSheet, expandSheet} from './expandSheet';
import {expectAccessible} from './expectAccessible';
import {expectRequestBodies, getRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {holdNextRequest} from './holdNextRequest';
import {openRepairCard, openWorkshop} from './openRepairCard';
import {scanCode} from './scanCode';
import {typeVehicleCode} from './typeVehicleCode';
import {upsertTestVehicle} from './upsertTestVehicle';

const {AppBarButton, Dialog, BottomModal, QrScannerBase} = $tid.components;
const {RepairStartScreen, RepairCardScreen} = $tid.screens;

const uuid = '123-456';
const sampleSpareParts = {
  P: {id: 'P1', code: 'CABLE', name: 'Brake cable', tag: 'Brakes', quantity: 3, max_repair_usage: 5},
  Q: {id: 'Q1', code: 'GRIP', name: 'Grip', tag: 'Handlebar', quantity: 9},
  T: {
    id: 'T1',
    code: 'IOT',
    name: 'IoT module',
    tag: 'Electronics',
    quantity: 9,
    trackable_spare_part_params: {must_be_scanned: true, type: 'iot'},
  },
} as const;
const createSparePartReportItem = (
  {id, code, name, tag}: (typeof sampleSpareParts)['P' | 'Q' | 'T'],
  quantity: number,
) => ({
  item_id: id,
  item_code: code,
  item_name: name,
  item_tag: tag,
  quantity,
});

const getLoggedPartQuantities = (backend: DevControls) =>
  getRequestBodies(backend, '/service/usedSparePartReport/log').map(
    body => (body as {items: {quantity: number}[]}).items[0]!.quantity,
  );

const getVisibleButton = (page: Page, name: string) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true});

/**
 * Delays a request, and tries to leave the screen before it reaches the server: first with the app's back arrow, then
 * with the browser's back button.
 */
async function tryToLeaveDuringRequest(page: Page, path: string, sendRequest: () => Promise<void>) {
  const request = holdNextRequest(page, path);
  await sendRequest();
  const route = await request;
  await clickAtCenter(page, page.getByTestId(AppBarButton.actionButtonContainer).filter({visible: true}));
  await page.goBack();
  await route.continue();
}

/** Opens the repair card, adds an IoT module to the used spare parts and scans it. The mechanic then has to confirm it. */
async function scanUsedIotModule(page: Page) {
  await openRepairCard(page);
  await page.getByText('Search by name or ID').first().click();
  await page.getByText('Electronics').click();
  await getVisibleButton(page, 'Plus').click();
  await scanCode(page, 'N1');
}

test.beforeEach(({backend}) => {
  backend.reset({scenario: 'vehicles-0'});
  upsertTestVehicle(backend, {state: 'being_serviced', iot: 'O1'});
  backend.patchState({spare_parts: {es_max_swappable: Object.values(sampleSpareParts)}});
});

test('a mechanic counts used parts on the repair card and scans the serial codes of tracked parts', async ({
  page,
  backend,
  openAs,
}) => {
  await openAs('mechanic');
  await openRepairCard(page);
  const scan = getVisibleButton(page, 'Scan a used part');
  await scan.click();
  await scanCode(page, 'unknown');
  await expect(page.getByTestId(Dialog.message)).toContainText('This spare part cannot be found.');
  await page.getByTestId(Dialog.secondaryButton).click();
  await scan.click();
  await scanCode(page, 'P1');
  await expect(page.getByText('Used spare parts (1)')).toBeVisible();
  const plus = getVisibleButton(page, 'Plus');
  await plus.click();
  await expect(page.getByText('1 used spare part added')).toBeVisible();
  await plus.click();
  await expect(plus).toBeDisabled();
  await expect.poll(() => getLoggedPartQuantities(backend)).toEqual([1, 2, 3]);
  await expectAccessible(page);

  await page.reload();
  await openRepairCard(page);
  await expect(page.getByText('Used spare parts (1)')).toBeVisible();
  await expect(plus).toBeDisabled();

  for (const answer of ['Cancel', 'Confirm']) {
    await scan.click();
    await scanCode(page, 'T1');
    await expect(page.getByText('Please scan the code of the spare part')).toBeVisible();
    // The part's own code is still in front of the camera. It must not be mistaken for the serial code.
    await scanCode(page, 'T1');
    await scanCode(page, 'N1 ');
    await expect(page.getByTestId(BottomModal.description)).toHaveText('Spare part O1 will be replaced with N1.');
    expect(backend.getRequests('/service/sparePartTracking/log')).toEqual([]);
    await getVisibleButton(page, answer).click();
  }
  await expect(page.getByText('Used spare parts (2)')).toBeVisible();
  await expect(page.getByText('N1', {exact: true}), 'the card shows the new IoT ID').toBeVisible();
  const piece = {vehicle_uuid: uuid, spare_part_type: 'iot', spare_part_data: 'N1 '};
  await expectRequestBodies(backend, '/service/sparePartTracking/parseScannedData', [piece, piece]);
  await expectRequestBodies(backend, '/service/sparePartTracking/log', [piece]);
  await expect.poll(() => getLoggedPartQuantities(backend)).toEqual([1, 2, 3, 1]);
});

test('used parts can be counted on a separate screen while the card is still loading', async ({
  page,
  backend,
  openAs,
}) => {
  upsertTestVehicle(backend, {
    used_spare_part_report: {
      items: [createSparePartReportItem(sampleSpareParts.P, 2), createSparePartReportItem(sampleSpareParts.Q, 1)],
    },
  });
  backend.scriptResponse({path: '/vehicle/getDetailsByIdentifier', delayMs: 3000, times: 9});
  await openAs('mechanic');
  await openRepairCard(page);
  await page.getByText('Search by name or ID').first().click();
  await expect(page.getByText('Log used spare parts (3)')).toBeVisible();
  await getVisibleButton(page, 'Minus').first().click();
  await getVisibleButton(page, 'Minus').first().click();
  await getVisibleButton(page, 'Plus').last().click();
  await page.waitForTimeout(4000);
  await expect(page.getByText('Log used spare parts (2)')).toBeVisible();
  await getVisibleButton(page, 'Minus').first().click();
  await page.getByPlaceholder('Search spare parts').fill('nothing');
  await expect(page.getByText('Item not found')).toBeVisible();
  await page.getByPlaceholder('Search spare parts').fill('BRAKE C');
  await expect(page.getByText('Handlebar')).toHaveCount(0);
  await getVisibleButton(page, 'Cancel').click();
  await expectAccessible(page);

  // Both this screen and the card behind it report the error, but one press is enough to dismiss it.
  const failure = {code: 500, message: 'NO', error_data: {text: 'Not yet'}};
  backend.scriptResponse({path: '/service/usedSparePartReport/log', reply: failure});
  const submit = page.getByText('Log used spare parts (1)');
  await submit.click();
  await expect(page.getByText('Not yet').last()).toBeVisible();
  await page.getByTestId(Dialog.secondaryButton).last().click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await submit.click();
  await expect(page.getByText('Used spare parts (1)')).toBeVisible();
  await expect
    .poll(() => getRequestBodies(backend, '/service/usedSparePartReport/log').at(-1))
    .toEqual({
      vehicle_uuid: uuid,
      items: [createSparePartReportItem(sampleSpareParts.P, 0)],
    });
});

test('a tracked part is counted even if the mechanic tries to leave while it is being saved', async ({
  page,
  openAs,
}) => {
  await openAs('mechanic');
  await scanUsedIotModule(page);
  await tryToLeaveDuringRequest(page, '/service/sparePartTracking/log', () =>
    getVisibleButton(page, 'Confirm').click(),
  );
  await expect(page.getByText('1 used spare part added')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Used spare parts (1)')).toBeVisible();
});

test('the submit button closes the list if the only change was a tracked part, whose count is already saved', async ({
  page,
  backend,
  openAs,
}) => {
  const submit = getVisibleButton(page, 'Log used spare parts (1)');
  await openAs('mechanic');
  await scanUsedIotModule(page);
  await getVisibleButton(page, 'Confirm').click();
  await submit.click();
  await expect(page.getByText('Used spare parts (1)', {exact: true})).toBeVisible();
  expect(getLoggedPartQuantities(backend)).toEqual([1]);

  await page.getByText('Search by name or ID').first().click();
  await expect(submit).toBeDisabled();
});

test('a missing part is logged even if the mechanic tries to leave while the vehicle is sent to service', async ({
  page,
  backend,
  openAs,
}) => {
  upsertTestVehicle(backend, {state: 'collected'});
  await openAs('mechanic');
  await openRepairCard(page);
  await getVisibleButton(page, 'Scan a missing part').click();
  await scanCode(page, 'P1');
  await tryToLeaveDuringRequest(page, '/service/toWaitingForService', () => getVisibleButton(page, 'Yes').click());
  await expect(page.getByText('Missing spare parts (1)')).toBeVisible();
  await expect.poll(() => backend.liveState.vehicles[11]!.missing_spare_part_report?.items[0]?.quantity).toBe(1);
});

test('a repair cannot be ended while parts are missing', async ({page, backend, openAs}) => {
  const tire = {vehicle_issue_category_id: 'wheel_and_tires', vehicle_issue_subcategory_id: 'tire_front'} as const;
  upsertTestVehicle(backend, {vehicle_issues_to_resolve: [tire]});
  await openAs('mechanic');
  await openRepairCard(page);
  await page.getByText('Search by name or ID').last().click();
  await page.getByText('Brakes').click();
  await getVisibleButton(page, 'Plus').click();
  await page.getByText('Log missing spare parts (1)').click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Some parts are available in stock');
  await page.goBack();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await page.getByText('Search by name or ID').last().click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await page.getByText('Brakes').click();
  await getVisibleButton(page, 'Plus').click();
  await page.getByText('Log missing spare parts (1)').click();
  await page.getByTestId(Dialog.secondaryButton).click();
  await page.getByText('Log missing spare parts (1)').click();
  await getVisibleButton(page, 'Continue anyway').click();
  await expect(page.getByText('Missing spare parts (1)')).toBeVisible();

  const end = page.getByTestId(RepairCardScreen.endRepairButton);
  await end.click();
  await expect(page.getByTestId(Dialog.message)).toContainText('There are spare parts marked as missing.');
  await page.getByTestId(Dialog.secondaryButton).click();
  await getVisibleButton(page, 'Minus').click();
  await expect(page.getByText('No missing parts added yet.')).toBeVisible();
  await end.click();
  await expect(page.getByTestId(Dialog.message)).toContainText('There are unresolved issues.');
  expect(backend.getRequests('/service/toCollectedV2')).toEqual([]);
});

test('a missing part that was removed does not reappear after the repair', async ({page, backend, openAs}) => {
  upsertTestVehicle(backend, {missing_spare_part_report: {items: [createSparePartReportItem(sampleSpareParts.P, 1)]}});
  await openAs('mechanic');
  await openRepairCard(page);
  await getVisibleButton(page, 'Minus').click();
  await expect(page.getByText('No missing parts added yet.')).toBeVisible();
  const end = page.getByTestId(RepairCardScreen.endRepairButton);
  const confirm = page.getByTestId($tid.screens.EndRepairSummaryScreen.continueButton);
  await end.click();
  await expect(confirm).toBeVisible();
  // After the repair, the app fails to reload the vehicle. It must try again when the worker dismisses the dialog.
  backend.scriptResponse({path: '/vehicle/getDetailsByIdentifier', drop: true});
  await confirm.click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Repair ended');
  await page.waitForTimeout(1000);
  await expect(end).toBeVisible();
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(RepairCardScreen.sendToServiceButton)).toBeVisible();

  upsertTestVehicle(backend, {state: 'being_serviced'});
  await page.getByText('History', {exact: true}).click();
  await page.goBack();
  await end.click();
  await expect(confirm).toBeVisible();
});

test('missing parts can be added to and removed from several vehicles at once', async ({page, backend, openAs}) => {
  const report = (quantity: number) => ({
    missing_spare_part_report: {items: [createSparePartReportItem(sampleSpareParts.P, quantity)]},
  });
  upsertTestVehicle(backend, report(2));
  upsertTestVehicle(backend, {uuid: '777-777', state: 'waiting_for_service', ...report(1)}, 12);
  await openAs('mechanic');
  await openWorkshop(page);
  const scanSecondVehicle = async () => {
    await expect(page.getByText('1 vehicle scanned')).toBeVisible();
    await scanCode(page, '777-777');
    await expect(page.getByText('2 vehicles scanned')).toBeVisible();
    await expandSheet(page);
  };

  await page.getByTestId(RepairStartScreen.addPartsSection).click();
  backend.scriptResponse({path: '/charger/inventory/getMissingSparePartList', drop: true});
  await scanCode(page, uuid);
  await getVisibleButton(page, 'Try again').click();
  await scanSecondVehicle();
  await page.getByText('Handlebar').click();
  await expect(getVisibleButton(page, 'Log spare parts')).toBeDisabled();
  await getVisibleButton(page, 'Plus').click();
  await expectAccessible(page);
  await page.getByText('Log spare parts').click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Some parts are available in stock');
  await getVisibleButton(page, 'Continue anyway').click();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Spare parts added');
  // The scanner must be closed now. If the worker could scan more vehicles, they would appear in the list, but no parts
  // would be added to them.
  await expect(page.getByTestId(QrScannerBase.vehicleIdentifierInputButton)).toHaveCount(0);
  await page.getByTestId(BottomModal.primaryButton).click();
  const added = [
    {
      items: [createSparePartReportItem(sampleSpareParts.P, 2), createSparePartReportItem(sampleSpareParts.Q, 1)],
      vehicle_handle: {type: 'uuid', value: uuid},
    },
    {
      items: [createSparePartReportItem(sampleSpareParts.P, 1), createSparePartReportItem(sampleSpareParts.Q, 1)],
      vehicle_handle: {type: 'uuid', value: '777-777'},
    },
  ];
  const path = '/service/missingSparePartReport/bulkUpdate';
  await expectRequestBodies(backend, path, [
    {reports: added, with_available_sp_validation: true},
    {reports: added, with_available_sp_validation: false},
  ]);

  await page.getByTestId(RepairStartScreen.removePartsSection).click();
  await scanCode(page, uuid);
  await scanSecondVehicle();
  await expect(page.getByText('3 x Brakes')).toBeVisible();
  await expect(getVisibleButton(page, 'Remove spare parts (2)')).toBeDisabled();
  await page.getByRole('checkbox', {name: 'Brake cable'}).click();
  await expectAccessible(page);
  const request = holdNextRequest(page, path);
  await page.getByText('Remove spare parts (2)').click();
  const route = await request;
  await expect(page.getByRole('checkbox', {name: 'Grip'})).toBeDisabled();
  await route.continue();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Missing spare parts removed');
  await expect
    .poll(() => getRequestBodies(backend, path).at(-1))
    .toEqual({
      reports: [11, 12].map(value => ({
        items: [createSparePartReportItem(sampleSpareParts.Q, 1)],
        vehicle_handle: {type: 'id', value},
      })),
    });
  await page.getByTestId(BottomModal.primaryButton).click();
  await expect(page.getByTestId(RepairStartScreen.removePartsSection)).toBeVisible();
});

for (const lost of ['check', 'log']) {
  test(`parts are added once if the response to the ${lost} is lost and another vehicle is scanned`, async ({
    page,
    backend,
    openAs,
  }) => {
    const path = '/service/missingSparePartReport/bulkUpdate';
    const getMissing = () =>
      [11, 12].map(id =>
        backend.liveState.vehicles[id]!.missing_spare_part_report?.items.map(({quantity}) => quantity),
      );
    upsertTestVehicle(backend, {
      missing_spare_part_report: {
        items: [createSparePartReportItem(sampleSpareParts.P, 3), createSparePartReportItem(sampleSpareParts.Q, 1)],
      },
    });
    upsertTestVehicle(backend, {uuid: '777-777', state: 'waiting_for_service'}, 12);
    backend.patchState({spare_parts: {es_max_swappable: [{...sampleSpareParts.Q, quantity: 0}]}});
    await openAs('mechanic');
    await openWorkshop(page);
    await page.getByTestId(RepairStartScreen.addPartsSection).click();
    await scanCode(page, uuid);
    await expect(page.getByText('1 vehicle scanned')).toBeVisible();
    await expandSheet(page);
    await page.getByText('Handlebar').click();
    const plus = getVisibleButton(page, 'Plus');
    await plus.click();
    if (lost === 'check') {
      backend.scriptResponse({path, delayMs: 1000, drop: 'answer'});
      backend.scriptResponse({path, reply: {code: 500, message: 'DOWN'}});
    } else {
      backend.scriptResponse({path, delayMs: 1});
      backend.scriptResponse({path, delayMs: 1000, drop: 'answer'});
    }
    await getVisibleButton(page, 'Log spare parts').click();
    await clickAtCenter(page, plus);
    if (lost === 'check') await getVisibleButton(page, 'Continue anyway').click();
    await getVisibleButton(page, 'Dismiss').click();
    expect(getMissing()).toEqual([[3, 2], undefined]);
    // Another mechanic logs more of part P and adds part T. The worker's next request must not overwrite these changes.
    const items = [
      createSparePartReportItem(sampleSpareParts.P, 5),
      createSparePartReportItem(sampleSpareParts.Q, 2),
      createSparePartReportItem(sampleSpareParts.T, 4),
    ];
    upsertTestVehicle(backend, {missing_spare_part_report: {items}});

    await collapseSheet(page);
    await scanCode(page, '777-777');
    await expect(page.getByText('2 vehicles scanned')).toBeVisible();
    await expandSheet(page);
    await getVisibleButton(page, 'Log spare parts').click();
    await expect(page.getByTestId(BottomModal.title)).toHaveText('Spare parts added');
    expect(getMissing()).toEqual([[5, 4, 2], [1]]);
  });
}

test('no spare part count is lost if the card is reopened, another mechanic adds parts or the repair ends', async ({
  page,
  backend,
  openAs,
}) => {
  upsertTestVehicle(backend, {used_spare_part_report: {items: [createSparePartReportItem(sampleSpareParts.Q, 1)]}});
  await openAs('mechanic');
  await openRepairCard(page);
  const plus = getVisibleButton(page, 'Plus');
  backend.scriptResponse({path: '/service/usedSparePartReport/log', delayMs: 9000});
  await plus.click();
  await expect.poll(() => getLoggedPartQuantities(backend)).toEqual([2]);
  await page.getByLabel('Back').filter({visible: true}).click();
  await typeVehicleCode(page, '123456');
  await plus.click({timeout: 20_000});
  await expect.poll(() => getLoggedPartQuantities(backend)).toEqual([2, 3]);

  // Another mechanic logs more of the same part while the app is in the background. Pressing "Plus" must then increase
  // the new count, not the old one.
  upsertTestVehicle(backend, {used_spare_part_report: {items: [createSparePartReportItem(sampleSpareParts.Q, 6)]}});
  backend.scriptResponse({path: '/service/usedSparePartReport/getOpen', delayMs: 2000});
  await backgroundAndResumeApp(page);
  await plus.click();
  await expect.poll(() => getLoggedPartQuantities(backend)).toEqual([2, 3, 7]);

  // The worker ends the repair while the last count is still being saved. Saving it fails, so the repair must not end.
  const refusal = {code: 400, message: 'NO', error_data: {text: 'Not yet'}};
  backend.scriptResponse({path: '/service/usedSparePartReport/log', delayMs: 5000, reply: refusal});
  await plus.click();
  await page.getByTestId(RepairCardScreen.endRepairButton).click();
  await page.getByTestId($tid.screens.EndRepairSummaryScreen.continueButton).click();
  await expect(page.getByText('Not yet')).toBeVisible();
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  expect(backend.getRequests('/service/toCollectedV2')).toEqual([]);
});
