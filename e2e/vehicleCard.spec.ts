/*
 * Checks the vehicle card as it is opened from the vehicle list or from the map: its contents, its
 * refreshes, its error state and its photo. The hook before each test restores one vehicle with a
 * value for every detail the first test looks for. Later tests change that vehicle or script a
 * dropped response, then watch how the open card reacts.
 */
import type {Page} from '@playwright/test';

import {expandSheet} from './expandSheet';
import {expectRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {getScreenColorAt} from './getScreenColorAt';
import {openMenu} from './openMenu';
import {openSettings} from './openSettings';

const vehicleDetailsApiPath = '/vehicle/getDetailsByIdentifier';
/**
 * Months are zero-based in `Date.UTC`, so 9 is October, and the division turns milliseconds into
 * seconds. At 11:30 UTC it is October 9 in time zones from UTC-11 to UTC+12, which lets the tests
 * look for "Oct 9" without fixing a zone.
 */
const photo = {lat: 54.6882, lng: 25.2797, created: Date.UTC(2025, 9, 9, 11, 30) / 1000, path: '/__photos/parked.png'};
const vehicle = {
  uuid: '123-456',
  name: 'V1',
  charge: 42,
  licence_plate: 'AKL 007',
  iot_errors: [3, 45],
  features: ['helmet' as const],
  is_battery_under_risk_of_fire: true,
  photo,
};

test.beforeEach(({backend}) => {
  backend.reset({scenario: 'vehicles-0', state: {vehicles: {11: vehicle}}});
});

const openVehicleList = (page: Page) => page.getByTestId($tid.components.AppBar.actionButtonSecondary).click();

test('the card shows the details of a vehicle and keeps them up to date', async ({page, backend, openAs}) => {
  // The clock has to be installed before the app starts, so that the refresh timers are created on
  // it and the jumps below can trigger them.
  await page.clock.install();
  await openAs('contractor');
  await openVehicleList(page);
  await page.getByLabel('Show V1 on the map').click();
  const card = page.getByTestId($tid.components.VehicleDetailsView.view);
  await expect(page.getByTestId($tid.components.VehicleDetailsView.uuidTitle)).toHaveText('V1');
  for (const text of [
    'AKL 007',
    '42%',
    'Errors: E3, E45',
    'Battery is under risk of fire',
    'Features (1)',
    'Operational',
  ]) {
    await expect(card.getByText(text, {exact: true})).toBeVisible();
  }
  await expect(card.getByText(/Oct 9, /)).toBeAttached();
  await expectRequestBodies(backend, vehicleDetailsApiPath, [
    {vehicle_handle: {type: 'id', value: 11}, context: 'collection'},
  ]);

  backend.patchState({vehicles: {11: {charge: 9, state: 'lost'}}});
  // `fastForward` fires a due timer at most once, so each jump causes one refresh. Together with
  // the first load, that makes the 3 requests expected at the end.
  await page.clock.fastForward(10_000);
  await expect(card.getByText('9%')).toBeVisible();
  await expect(card.getByText('Lost')).toBeVisible();

  // Without a connection, the card must keep showing the last details.
  backend.scriptResponse({path: vehicleDetailsApiPath, drop: true});
  await page.clock.fastForward(10_000);
  await expect.poll(() => backend.getRequests(vehicleDetailsApiPath).length).toBe(3);
  await expect(card.getByText('9%')).toBeVisible();
});

test('the worker can retry if the details of a vehicle fail to load', async ({page, backend, openAs}) => {
  await openAs('contractor');
  // Only one response is dropped, so the retry gets real details.
  backend.scriptResponse({path: vehicleDetailsApiPath, drop: true});
  await openVehicleList(page);
  await page.getByLabel('Show V1 on the map').click();
  await expect(page.getByText('Failed to get vehicle details.')).toBeVisible();
  await page.getByLabel('Try again').click();
  await expect(page.getByTestId($tid.components.VehicleDetailsView.uuidTitle)).toHaveText('V1');
});

test('the card is still open when the worker returns from another feature', async ({page, openAs}) => {
  await openAs('contractor');
  await openVehicleList(page);
  await page.getByLabel('Show V1 on the map').click();
  const title = page.getByTestId($tid.components.VehicleDetailsView.uuidTitle);
  await expect(title).toBeInViewport();
  await openSettings(page);
  await openMenu(page);
  await page.getByTestId($tid.components.MenuView.items.collection).click();
  await expect(title).toBeInViewport();
});

test('pressing a vehicle on the map also shows its photo, which opens in full screen', async ({page, openAs}) => {
  await openAs('contractor');
  // Waits until the pixel at this point has the expected color, because a click before the map is
  // drawn would hit nothing.
  await expect.poll(() => getScreenColorAt(page, 206, 345), {timeout: 30_000}).toBe('#17895a');
  await page.mouse.click(206, 345);
  const time = page.getByTestId($tid.components.VehicleDetailsView.view).getByText(/Oct 9, /);
  await expect(time).toBeAttached();
  await expandSheet(page);
  await expect(time).toBeInViewport();
  // The box is measured after the sheet has expanded, since its position changes with the sheet.
  // The click lands 40 pixels to the left of the time's top left corner.
  const {x, y} = (await time.boundingBox())!;
  await page.mouse.click(x - 40, y);
  await expect(page.getByText('123-456')).toBeVisible();
});
