import type {Page} from '@playwright/test';

import type {VehicleIssueCategoryId} from '../src/gen/didodoVazaz/enums/VehicleIssueCategoryId';
import type {VehicleIssueSubcategoryId} from '../src/gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import {expandSheet} from './expandSheet';
import {expectAccessible} from './expectAccessible';
import {expectRequestBodies, getRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {openRepairCard, openWorkshop} from './openRepairCard';
import {pressBackButton} from './pressBackButton';
import {scanCode} from './scanCode';
import {selectVehicleByCode, typeVehicleCode} from './typeVehicleCode';
import {upsertTestVehicle} from './upsertTestVehicle';

const {AppBar, AppBarButton, Dialog, MenuView, LicensePlateReplaceModal, VehicleActionButton} = $tid.components;
const {RepairStartScreen, LicensePlateQrScannerScreen} = $tid.screens;

const uuid = '123-456';
const createIssue = (category: VehicleIssueCategoryId, part: VehicleIssueSubcategoryId) => ({
  vehicle_issue_category_id: category,
  vehicle_issue_category_name: category,
  vehicle_issue_subcategory_id: part,
  vehicle_issue_subcategory_name: part,
});

const clickVisibleText = (page: Page, text: string) =>
  page.getByText(text, {exact: true}).filter({visible: true}).click();
const goBack = (page: Page) => page.getByTestId(AppBarButton.actionButtonContainer).filter({visible: true}).click();
const dismissDialog = (page: Page) => page.getByTestId(Dialog.secondaryButton).filter({visible: true}).click();

test.beforeEach(({backend}) => backend.reset({scenario: 'vehicles-0'}));

test('a mechanic examines a vehicle', async ({page, backend, openAs}) => {
  await page.clock.install();
  const information = {description: 'Lever out of range', cause: 'Water', solution: 'Dry it'};
  upsertTestVehicle(backend, {
    state: 'collected',
    is_battery_swappable: false,
    features: ['helmet', 'ai_module'],
    iot_status: {ts: Math.floor(Date.now() / 1000), imei: '3569', iotFw: '4.2', scooterError: '12', gsm: 17},
    display_errors: [
      {errorKey: 'E12', timestamp: 1766600000, information},
      {errorKey: 'E012', timestamp: 1766500000},
    ],
    reports: [
      {reporter: 'system', type: 'system_too_many_errors', created: 1766600000, label: 'Errors', comments: ['E21 E7']},
    ],
    repair_history: [
      {created: 1766600000, external_id: 5, issues: [{name: 'bell', display_name: 'Bell', comment: 'Lost'}]},
      {created: 1766500000, charger_lastname: 'Moss', external_id: 5, issues: []},
    ],
  });
  await openAs('mechanic');
  await openRepairCard(page);
  await expectAccessible(page);

  await clickVisibleText(page, 'Unlock');
  await expect(page.getByText('Lock', {exact: true})).toBeVisible();
  await expectRequestBodies(backend, '/service/unlockForTest', [{vehicle_uuid: uuid}]);
  expect(backend.getRequests('/vehicle/openBatteryCompartment')).toEqual([]);

  await clickVisibleText(page, 'More');
  await expect(page.getByText("Take photo from scooter's camera")).toBeVisible();
  await expectAccessible(page);
  await clickVisibleText(page, 'Unlock helmet');
  await expect(page.getByTestId(Dialog.message)).toHaveText('Use this code to unlock the helmet');
  await dismissDialog(page);

  backend.scriptResponse({path: '/service/getRepairHistory', drop: true});
  await clickVisibleText(page, 'History');
  await dismissDialog(page);
  await expect(page.getByText('No repair entries yet')).toHaveCount(0);
  await clickVisibleText(page, 'Try again');
  await expect(page.getByText('1 issue fixed')).toBeVisible();
  await expect(page.getByText('issues fixed', {exact: true})).toBeVisible();
  await expect(page.getByText('User #5')).toBeVisible();
  await expectAccessible(page);
  await goBack(page);

  backend.scriptResponse({path: '/service/iot/getErrorsInfo', delayMs: 20_000});
  await page.getByText('System report: Errors').click();
  await expect(page.getByText('123-456 : 2 errors')).toBeVisible();
  await page.getByTestId(AppBarButton.actionButtonContainer).filter({visible: true}).click({timeout: 5000});
  await page.getByText('System report: Errors').click();
  await expect(page.getByText('123-456 : 2 errors')).toBeVisible();
  await clickVisibleText(page, 'E21');
  await expect(page.getByText('Solution')).toBeVisible();
  await goBack(page);
  await goBack(page);

  backend.clearRequests();
  const countCalls = () => getRequestBodies(backend, '/service/iot/getStatus').length;
  await clickVisibleText(page, 'E12');
  await expect(page.getByText('Active error code: 12')).toBeVisible();
  await expect(page.getByText('Active error', {exact: true}).filter({visible: true})).toHaveCount(1);
  await expect.poll(countCalls).toBe(1);
  await page.getByText('Active error code: 12').click();
  await expect(page.getByText('gsm: 17')).toBeVisible();
  await expect(page.getByText(/3569|imei|scooterError|iotFw:|ts:/)).toHaveCount(0);
  await expectAccessible(page);
  await page.clock.fastForward(60_000);
  await expect.poll(countCalls).toBe(2);
  await clickVisibleText(page, 'E12');
  await expect(page.getByText('Dry it')).toBeVisible();
  await page.clock.fastForward(120_000);
  expect(countCalls()).toBe(2);
  await goBack(page);
  await expect.poll(countCalls).toBe(3);
});

test('a mechanic replaces the QR code and the license plate of a vehicle', async ({page, backend, openAs}) => {
  upsertTestVehicle(backend, {
    state: 'being_serviced',
    licence_plate: 'OLD1',
    vehicle_issues_to_resolve: [
      createIssue('qr_code', 'qr_code'),
      createIssue('license_plate_and_regulatory_items', 'license_plate'),
    ],
  });
  backend.patchState({vehicles: {12: {vehicle_id: 12, uuid: '222-333'}}});
  await openAs('mechanic');
  await openRepairCard(page);

  await clickVisibleText(page, 'Replace license plate');
  const view = page.getByTestId(LicensePlateReplaceModal.view);
  await scanCode(page, 'QR77');
  await expect(view).toHaveText('OLD1AB12');
  await expectAccessible(page);
  await page.getByTestId(LicensePlateReplaceModal.cancelButton).click();
  await expect(view).toHaveCount(0);
  expect(backend.getRequests('/service/replaceLicencePlate')).toEqual([]);
  await scanCode(page, 'nonsense');
  await expect(page.getByTestId(Dialog.message)).toHaveText('Invalid license plate number format');
  await dismissDialog(page);
  await scanCode(page, 'PLATE-1');
  await page.getByTestId(LicensePlateReplaceModal.confirmButton).dblclick();
  await expect(page.getByTestId(AppBarButton.title).filter({hasText: uuid})).toBeVisible();
  await expectRequestBodies(backend, '/service/replaceLicencePlate', [{licence_plate: 'KTM 901', vehicle_uuid: uuid}]);

  await clickVisibleText(page, 'Replace QR');
  await typeVehicleCode(page, '222333');
  await expect(page.getByTestId(Dialog.message)).toContainText("You've scanned other vehicle");
  await dismissDialog(page);
  await typeVehicleCode(page, '123456');
  await clickVisibleText(page, 'Scan new QR');
  for (const same of [uuid, '123456']) {
    await scanCode(page, same);
    await expect(page.getByTestId(Dialog.message)).toHaveText('Looks like the same UUID was scanned. Please check!');
    await dismissDialog(page);
  }
  await scanCode(page, 'https://x.test/q/654321');
  await expectAccessible(page);
  backend.scriptResponse({
    path: '/vehicle/update',
    reply: {code: 400, message: 'VEHICLE_UUID_ATTACHED_TO_ANOTHER_VEHICLE'},
  });
  await clickVisibleText(page, 'Replace');
  await expect(page.getByTestId(Dialog.title)).toHaveText('UUID already in use');
  await dismissDialog(page);
  backend.clearRequests();
  await clickVisibleText(page, 'Replace');
  await expect(page.getByTestId(AppBarButton.title).filter({hasText: '654321'})).toBeVisible();
  await expectRequestBodies(backend, '/vehicle/update', [{vehicle_id: 11, vehicle_uuid: '654321'}]);
  await expectRequestBodies(backend, '/service/getVehicleState', [
    expect.objectContaining({vehicle_handle: {type: 'uuid', value: '654321'}}),
  ]);
});

test('a worker replaces a license plate on the street', async ({page, backend, openAs}) => {
  upsertTestVehicle(backend, {licence_plate: 'OLD1', vehicle_tasks: [{task_type: 'licence_plate_replacement'}]});
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await page.getByTestId(VehicleActionButton.licensePlateButton).click();
  await expect(page.getByTestId(LicensePlateQrScannerScreen.view)).toBeVisible();
  await scanCode(page, 'QR77');
  await page.getByTestId(LicensePlateReplaceModal.confirmButton).click();
  const notice = page.getByText('License plate has been replaced');
  await expect(notice).toBeVisible();
  await expectRequestBodies(backend, '/vehicle/replaceLicencePlate', [{licence_plate: 'AB12', vehicle_uuid: uuid}]);
  await expect(notice).toHaveCount(0);
  await expect(page.getByTestId(LicensePlateQrScannerScreen.view)).toHaveCount(0);
  await openMenu(page);
  await expect(page.getByTestId(MenuView.items.repair)).toHaveCount(0);
});

const plateScanners = [
  {
    place: 'in the workshop',
    role: 'mechanic',
    fields: {
      state: 'being_serviced',
      vehicle_issues_to_resolve: [createIssue('license_plate_and_regulatory_items', 'license_plate')],
    },
    replaceApiPath: '/service/replaceLicencePlate',
    openCard: openRepairCard,
    openScanner: (page: Page) => clickVisibleText(page, 'Replace license plate'),
  },
  {
    place: 'on the street',
    role: 'contractor',
    fields: {vehicle_tasks: [{task_type: 'licence_plate_replacement'}]},
    replaceApiPath: '/vehicle/replaceLicencePlate',
    openCard: (page: Page) => selectVehicleByCode(page, '123456'),
    openScanner: (page: Page) => page.getByTestId(VehicleActionButton.licensePlateButton).click(),
  },
] as const;

for (const {place, role, fields, replaceApiPath, openCard, openScanner} of plateScanners) {
  test(`${place}, a slow license plate lookup can be left, and a plate that can't be replaced stays`, async ({
    page,
    backend,
    openAs,
  }) => {
    upsertTestVehicle(backend, {licence_plate: 'OLD1', ...fields});
    await openAs(role);
    await openCard(page);
    await openScanner(page);
    const parseApiPath = '/vehicle/parseLicencePlate';
    backend.scriptResponse({path: parseApiPath, delayMs: 8000});
    const lateResponse = page.waitForResponse(response => response.url().includes(parseApiPath));
    await scanCode(page, 'QR77');
    await expect.poll(() => backend.getRequests(parseApiPath)).toHaveLength(1);
    await page.getByTestId(AppBar.actionButtonContainer).filter({visible: true}).last().click();
    await openScanner(page);
    await lateResponse;
    const question = page.getByTestId(LicensePlateReplaceModal.view);
    await expect(question).toHaveCount(0);
    await scanCode(page, 'PLATE-1');
    await expect(question).toHaveText('OLD1KTM 901');

    backend.scriptResponse({path: replaceApiPath, delayMs: 2000, reply: {code: 500, message: 'DOWN'}});
    await page.getByTestId(LicensePlateReplaceModal.confirmButton).click();
    await expect.poll(() => backend.getRequests(replaceApiPath)).toHaveLength(1);
    expect(await pressBackButton(page)).toBe(true);
    await dismissDialog(page);
    await expect(question).toHaveText('OLD1KTM 901');
    await page.getByTestId(LicensePlateReplaceModal.confirmButton).click();
    await expect(question).toHaveCount(0);
    await expectRequestBodies(backend, replaceApiPath, Array(2).fill({licence_plate: 'KTM 901', vehicle_uuid: uuid}));
  });
}

test('several vehicles can be put in transit or on hold at once', async ({page, backend, openAs}) => {
  const codes = ['111-111', '222-222', '333-333'];
  const setState = (id: number, state: 'collected' | 'being_serviced') =>
    backend.patchState({vehicles: {[id]: {state}}});
  codes.forEach((code, index) =>
    backend.patchState({vehicles: {[index + 1]: {vehicle_id: index + 1, uuid: code, state: 'collected'}}}),
  );
  const ids = $tid.screens.InTransitQrScannerScreen;

  await openAs('mechanic');
  await openWorkshop(page);
  backend.scriptResponse({path: '/charger/isTransitFlowAvailable', drop: true});
  await page.getByTestId(RepairStartScreen.transitSection).click();
  await expect(page.getByText(/network connection/)).toBeVisible();
  await page.getByTestId(ids.tryAgainButton).click();
  await expect(page.getByTestId(ids.view)).toBeVisible();
  backend.scriptResponse({path: '/transit/scan', delayMs: 2000});
  for (const [index, code] of codes.entries()) {
    await scanCode(page, code);
    // The worker must not be able to change the target state while the first vehicle is being added to the list.
    if (!index) await page.getByTestId(ids.moveToCollectedSwitchButton).click({force: true});
    await expect(page.getByText(index ? `${index + 1} vehicles scanned` : '1 vehicle scanned')).toBeVisible();
  }
  setState(2, 'being_serviced');
  await expandSheet(page);
  backend.scriptResponse({path: '/vehicle/toInTransitBulk', delayMs: 3000});
  const removeButtons = page.getByTestId(ids.removeVehicleButton);
  await expect(removeButtons).toHaveCount(3);
  await page.getByTestId(ids.submitButton).click();
  await expect(removeButtons).toHaveCount(0);
  const states = page.getByTestId(ids.vehicleState);
  await expect(states).toHaveText(['In transit', /wrong state|WRONG_STATE/i, 'In transit']);
  await expect(removeButtons).toHaveCount(1);
  await expectAccessible(page);
  setState(2, 'collected');
  await clickVisibleText(page, 'Submit failed vehicles');
  await expect(states).toHaveText(['In transit', 'In transit', 'In transit']);
  await expectRequestBodies(backend, '/vehicle/toInTransitBulk', [
    {vehicle_uuids: codes},
    {vehicle_uuids: ['222-222']},
  ]);
  await page.getByTestId(ids.doneButton).click();
  await expect(states).toHaveCount(0);
  // Wait until the sheet is collapsed, because the scanner doesn't read codes before that.
  const handle = page.getByTestId($tid.components.BottomSheet.handle).first();
  await expect.poll(async () => (await handle.boundingBox())?.y).toBeGreaterThan(880);
  await page.getByTestId(ids.moveToCollectedSwitchButton).click();
  // The scanner also ignores codes while the sheet is moving. A camera would keep scanning, but a typed code has to be
  // entered again.
  await expect(async () => {
    await scanCode(page, '111-111');
    await expect(page.getByText('1 vehicle scanned')).toBeVisible({timeout: 2000});
  }).toPass();
  await expandSheet(page);
  await page.getByTestId(ids.submitButton).click();
  await expect(states).toHaveText(['Collected']);
  await page.goBack();

  const onHold = $tid.screens.OnHolQrScannerScreen;
  backend.patchState({is_on_hold_flow_available: false});
  backend.scriptResponse({path: '/charger/isOnHoldFlowAvailable', drop: true});
  await page.getByTestId(RepairStartScreen.onHoldSection).click();
  await expect(page.getByText(/network connection/)).toBeVisible();
  await page.getByTestId(onHold.tryAgainButton).click();
  await expect(page.getByText('On hold flow is not available outside warehouse area.')).toBeVisible();
  backend.patchState({is_on_hold_flow_available: true});
  await page.getByTestId(onHold.tryAgainButton).click();
  await scanCode(page, '222-222');
  await expect(page.getByTestId(Dialog.message)).toContainText('Vehicle 222-222 is in wrong state.');
  await dismissDialog(page);
  await scanCode(page, '111-111');
  await expect(page.getByText('1 vehicle scanned')).toBeVisible();
  await expandSheet(page);
  await page.getByTestId(onHold.nextButton).click();
  await page.getByText('Bad weather conditions').click();
  await expectAccessible(page);
  await page.getByTestId($tid.screens.OnHoldReasonSelectScreen.submitButton).dblclick();
  await expect(page.getByTestId(onHold.vehicleState)).toHaveText(['On hold']);
  // The sheet must stay expanded, so the worker sees the result.
  await expect(page.getByTestId(onHold.doneButton)).toBeInViewport();
  await expectRequestBodies(backend, '/vehicle/toOnHoldBulk', [
    {vehicle_uuids: ['111-111'], reason: {tag: 'bad_weather'}},
  ]);
  await page.getByTestId(onHold.doneButton).click();
  await expect(page.getByTestId(RepairStartScreen.onHoldSection)).toBeVisible();
});
