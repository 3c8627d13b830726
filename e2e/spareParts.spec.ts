import type {Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {expandSheet} from './expandSheet';
import {expectAccessible} from './expectAccessible';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';

const {Dialog, MenuView, QrScannerBase, BottomModal, AppBarButton, Camera} = $tid.components;
const {RepairStartScreen, RepairCardScreen} = $tid.screens;

const uuid = '123-456';
const parts = {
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
};
const line = ({id, code, name, tag}: (typeof parts)['P' | 'Q' | 'T'], quantity: number) => ({
  item_id: id,
  item_code: code,
  item_name: name,
  item_tag: tag,
  quantity,
});

const seeVehicle = (backend: DevControls, fields: object, id = 11, code = uuid) =>
  backend.patch({vehicles: {[id]: {vehicle_id: id, uuid: code, vehicle_tasks: [], ...fields}}} as never);
const bodies = (backend: DevControls, path: string) => backend.requests(path).map(({body}) => body);
const countUsed = (backend: DevControls) =>
  bodies(backend, '/service/usedSparePartReport/log').map(
    body => (body as {items: {quantity: number}[]}).items[0]!.quantity,
  );

async function openCard(page: Page) {
  await openMenu(page);
  await page.getByTestId(MenuView.items.repair).click();
  await page.getByTestId(RepairStartScreen.repairVehicleSection).click();
  await page.getByTestId(QrScannerBase.vehicleIdentifierInputButton).click();
  await page.getByTestId(QrScannerBase.vehicleIdentifierInputButton).fill('123456');
  await expect(page.getByTestId(AppBarButton.title).filter({hasText: uuid})).toBeVisible();
}

async function read(page: Page, text: string) {
  const field = page.getByTestId(Camera.barCodeInput).filter({visible: true}).last();
  await field.fill(text);
  await field.press('Enter');
}

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).filter({visible: true});

test.beforeEach(({backend}) => {
  backend.reset({scenario: 'vehicles-0'});
  seeVehicle(backend, {state: 'being_serviced', iot: 'O1'});
  backend.patch({spare_parts: {es_max_swappable: Object.values(parts)}} as never);
});

test('used parts are counted on the card, one by one and by their own codes', async ({page, backend, openAs}) => {
  await openAs('mechanic');
  await openCard(page);
  const scan = button(page, 'Scan a used part');
  await scan.click();
  await read(page, 'unknown');
  await expect(page.getByTestId(Dialog.message)).toContainText('This spare part cannot be found.');
  await page.getByTestId(Dialog.secondaryButton).click();
  await scan.click();
  await read(page, 'P1');
  await expect(page.getByText('Used spare parts (1)')).toBeVisible();
  const plus = button(page, 'Plus');
  await plus.click();
  await expect(page.getByText('1 used spare part added')).toBeVisible();
  await plus.click();
  await expect(plus).toBeDisabled();
  expect(countUsed(backend)).toEqual([1, 2, 3]);
  await expectAccessible(page);

  await page.reload();
  await openCard(page);
  await expect(page.getByText('Used spare parts (1)')).toBeVisible();
  await expect(plus).toBeDisabled();

  for (const answer of ['Cancel', 'Confirm']) {
    await scan.click();
    await read(page, 'T1');
    await expect(page.getByText('Please scan the code of the spare part')).toBeVisible();
    await read(page, 'N1 ');
    await expect(page.getByTestId(BottomModal.description)).toHaveText('Spare part O1 will be replaced with N1.');
    expect(bodies(backend, '/service/sparePartTracking/log')).toEqual([]);
    await button(page, answer).click();
  }
  await expect(page.getByText('Used spare parts (2)')).toBeVisible();
  const piece = {vehicle_uuid: uuid, spare_part_type: 'iot', spare_part_data: 'N1 '};
  expect(bodies(backend, '/service/sparePartTracking/parseScannedData')).toEqual([piece, piece]);
  expect(bodies(backend, '/service/sparePartTracking/log')).toEqual([piece]);
  expect(countUsed(backend)).toEqual([1, 2, 3, 1]);
});

test('many used parts are counted on their own screen while the card still loads', async ({page, backend, openAs}) => {
  seeVehicle(backend, {used_spare_part_report: {items: [line(parts.P, 2), line(parts.Q, 1)]}});
  backend.answers({path: '/vehicle/getDetailsByIdentifier', delayMs: 3000, times: 9});
  await openAs('mechanic');
  await openCard(page);
  await page.getByText('Search by name or ID').first().click();
  await expect(page.getByText('Log used spare parts (3)')).toBeVisible();
  await button(page, 'Minus').first().click();
  await button(page, 'Minus').first().click();
  await button(page, 'Plus').last().click();
  await page.waitForTimeout(4000);
  await expect(page.getByText('Log used spare parts (2)')).toBeVisible();
  await button(page, 'Minus').first().click();
  await page.getByPlaceholder('Search spare parts').fill('nothing');
  await expect(page.getByText('Item not found')).toBeVisible();
  await page.getByPlaceholder('Search spare parts').fill('BRAKE C');
  await expect(page.getByText('Handlebar')).toHaveCount(0);
  await button(page, 'Cancel').click();
  await expectAccessible(page);

  // Both the screen and the card beneath tell of it, and one press is enough.
  const failure = {code: 500, message: 'NO', error_data: {text: 'Not yet'}};
  backend.answers({path: '/service/usedSparePartReport/log', reply: failure});
  const submit = page.getByText('Log used spare parts (1)');
  await submit.click();
  await expect(page.getByText('Not yet').last()).toBeVisible();
  await page.getByTestId(Dialog.secondaryButton).last().click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await submit.click();
  await expect(page.getByText('Used spare parts (1)')).toBeVisible();
  expect(bodies(backend, '/service/usedSparePartReport/log').at(-1)).toEqual({
    vehicle_uuid: uuid,
    items: [line(parts.P, 0)],
  });
});

test('a vehicle that lacks parts stays in repair', async ({page, backend, openAs}) => {
  const tire = {vehicle_issue_category_id: 'wheel_and_tires', vehicle_issue_subcategory_id: 'tire_front'};
  seeVehicle(backend, {vehicle_issues_to_resolve: [tire]});
  await openAs('mechanic');
  await openCard(page);
  await page.getByText('Search by name or ID').last().click();
  await page.getByText('Brakes').click();
  await button(page, 'Plus').click();
  await page.getByText('Log missing spare parts (1)').click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Some parts are available in stock');
  await page.goBack();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await page.getByText('Search by name or ID').last().click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await page.getByText('Brakes').click();
  await button(page, 'Plus').click();
  await page.getByText('Log missing spare parts (1)').click();
  await button(page, 'Continue anyway').click();
  await expect(page.getByText('Missing spare parts (1)')).toBeVisible();

  const end = page.getByTestId(RepairCardScreen.endRepairButton);
  await end.click();
  await expect(page.getByTestId(Dialog.message)).toContainText('There are spare parts marked as missing.');
  await page.getByTestId(Dialog.secondaryButton).click();
  await button(page, 'Minus').click();
  await expect(page.getByText('No missing parts added yet.')).toBeVisible();
  await end.click();
  await expect(page.getByTestId(Dialog.message)).toContainText('There are unresolved issues.');
  expect(bodies(backend, '/service/toCollectedV2')).toEqual([]);
});

test('missing parts are added to several vehicles, and taken out of them', async ({page, backend, openAs}) => {
  const report = (quantity: number) => ({missing_spare_part_report: {items: [line(parts.P, quantity)]}});
  seeVehicle(backend, report(2));
  seeVehicle(backend, {state: 'waiting_for_service', ...report(1)}, 12, '777-777');
  await openAs('mechanic');
  await openMenu(page);
  await page.getByTestId(MenuView.items.repair).click();
  const scanBoth = async () => {
    await read(page, uuid);
    await expect(page.getByText('1 vehicle scanned')).toBeVisible();
    await read(page, '777-777');
    await expect(page.getByText('2 vehicles scanned')).toBeVisible();
    await expandSheet(page);
  };

  await page.getByTestId(RepairStartScreen.addPartsSection).click();
  await scanBoth();
  await page.getByText('Handlebar').click();
  await button(page, 'Plus').click();
  await expectAccessible(page);
  await page.getByText('Log spare parts').click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Some parts are available in stock');
  await button(page, 'Continue anyway').click();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Spare parts added');
  await page.getByTestId(BottomModal.primaryButton).click();
  const added = [
    {items: [line(parts.P, 2), line(parts.Q, 1)], vehicle_handle: {type: 'uuid', value: uuid}},
    {items: [line(parts.P, 1), line(parts.Q, 1)], vehicle_handle: {type: 'uuid', value: '777-777'}},
  ];
  const path = '/service/missingSparePartReport/bulkUpdate';
  expect(bodies(backend, path)).toEqual([
    {reports: added, with_available_sp_validation: true},
    {reports: added, with_available_sp_validation: false},
  ]);

  await page.getByTestId(RepairStartScreen.removePartsSection).click();
  await scanBoth();
  await expect(page.getByText('3 x Brakes')).toBeVisible();
  await expect(button(page, 'Remove spare parts (2)')).toBeDisabled();
  await page.getByRole('checkbox', {name: 'Brake cable'}).click();
  await expectAccessible(page);
  await page.getByText('Remove spare parts (2)').click();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Missing spare parts removed');
  expect(bodies(backend, path).at(-1)).toEqual({
    reports: [11, 12].map(value => ({items: [line(parts.Q, 1)], vehicle_handle: {type: 'id', value}})),
  });
  await page.getByTestId(BottomModal.primaryButton).click();
  await expect(page.getByTestId(RepairStartScreen.removePartsSection)).toBeVisible();
});
