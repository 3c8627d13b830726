/*
 * Walks a contractor through the area statistics in one long scenario: a slow request, two
 * scripted rows, a failed refresh, an empty answer, a failed first load, counts from the dev
 * backend itself, and finally the disabled flag. `leave` goes to the settings so that the next
 * `open` loads the list anew. A reply has to be scripted before the step that sends its request.
 */
import {expectAccessible} from './expectAccessible';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {swipe} from './swipe';

const {AppBarButton, Dialog, MenuView} = $tid.components;
const path = '/vehicle/getCountsByStatisticalAreas';

const createAreaVehicleCounts = (area_name: string, excess: number, total: number, allowed: number) => ({
  area_name,
  excess_vehicle_count: excess,
  total_vehicle_count: total,
  allowed_vehicle_count: allowed,
});

test('a contractor sees which areas have too many vehicles if the feature is enabled', async ({
  page,
  backend,
  openAs,
}) => {
  const open = async () => {
    await openMenu(page);
    await page.getByTestId(MenuView.items.areasStatistics).click();
  };
  const leave = async () => {
    await openMenu(page);
    await page.getByTestId(MenuView.items.settings).click();
  };
  const respondWith = (...vehicles_counts: object[]) =>
    backend.scriptResponse({path, reply: {code: 0, message: 'OK', data: {vehicles_counts}}});
  const rows = page.getByText(/ to rebalance \(/);
  const noData = page.getByText('No data has been found for this city');

  backend.patchState({charger_flags_with_auth: {areasStatistics: {enabled: true}}});
  await openAs('contractor');
  // The delay keeps the request pending while the test checks that the "no data" message isn't
  // shown yet. The title is checked first, because a count of 0 would also pass before the screen
  // has opened.
  backend.scriptResponse({path, delayMs: 20_000});
  await open();
  await expect(page.getByTestId(AppBarButton.title)).toBeVisible();
  await expect(noData).toHaveCount(0);
  await leave();

  respondWith(createAreaVehicleCounts('Centre', 1, 12, 11), createAreaVehicleCounts('North', 0, 3, 8));
  await open();
  // Brackets hold total/allowed. With 3 of 8 vehicles, the excess is 0, not -5.
  const expected = ['1 vehicle to rebalance (12/11)', '0 vehicles to rebalance (3/8)'];
  await expect(rows).toHaveText(expected);
  await expect(page.getByText('Centre', {exact: true})).toBeVisible();
  await expectAccessible(page);

  // The dialog proves that the drag started a reload. The old rows must survive its failure.
  backend.scriptResponse({path, reply: {code: 500, message: 'DOWN'}});
  await expect(async () => {
    // If the page responds too slowly, the browser handles the drag as one of its own gestures, so retry.
    await swipe(page, [200, 300], [200, 600]);
    await expect(page.getByTestId(Dialog.view)).toBeVisible({timeout: 2000});
  }).toPass();
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await expect(rows).toHaveText(expected);

  await leave();
  respondWith();
  await open();
  await expect(noData).toBeVisible();
  await leave();
  backend.scriptResponse({path, reply: {code: 500, message: 'DOWN'}});
  await open();
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(noData).toBeVisible();

  await leave();
  const [area] = Object.values(backend.liveState.city_areas).filter(({name}) => name === 'Harbourside');
  backend.patchState({city_areas: {[area!.id]: {allowed_vehicle_count: 0}}});
  await open();
  await expect(rows).toHaveCount(6);
  // With 0 allowed, each vehicle is in excess, so `\1` demands the same number twice, as in "7
  // vehicles to rebalance (7/0)".
  await expect(rows.first()).toHaveText(/^([1-9]\d*) vehicles to rebalance \(\1\/0\)$/);

  backend.patchState({charger_flags_with_auth: {areasStatistics: {enabled: false}}});
  await openAs('contractor');
  await openMenu(page);
  // Proves that the menu is open before the missing item is checked.
  await expect(page.getByTestId(MenuView.items.settings)).toBeVisible();
  await expect(page.getByTestId(MenuView.items.areasStatistics)).toHaveCount(0);
});
