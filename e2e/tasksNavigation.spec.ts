import type {Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {waitForSheetToSettle} from './expandSheet';
import {expectAccessible} from './expectAccessible';
import {expectRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {pressBackButton} from './pressBackButton';
import {selectVehicleByCode} from './typeVehicleCode';

const {AppBar, Dialog, MenuView, TopOverlayNotification, VehicleActionButton, VehicleDetailsView} = $tid.components;
const navigationPath = '/charger/navigation';

/** A row of vehicles, the first nearest to the worker. */
const makeVehicleRow = (...numbers: number[]) =>
  Object.fromEntries(
    numbers.map(number => [
      10 + number,
      {
        uuid: `100-00${number}`,
        name: `V${number}`,
        lat: 54.6872 + 0.001 * number,
        lng: 25.2797,
        vehicle_tasks: [{task_type: 'battery_swap' as const}],
      },
    ]),
  );

function enableNavigation(backend: DevControls, state: object) {
  const battery_reports = {10: {pickup_report: {initiator_id: 101, charged_batteries: 3, image_urls: []}}};
  backend.reset({scenario: 'vehicles-0', state: {battery_reports, ...state}});
  const tasks_navigation = {enabled: true, client_navigation_polling_interval_seconds: 4};
  const cityIds = Object.keys(backend.liveState.configurations);
  backend.patchState({configurations: Object.fromEntries(cityIds.map(id => [id, {tasks_navigation}]))});
}

async function beginNavigation(page: Page) {
  await openMenu(page);
  await page.getByTestId(MenuView.items.batteryInventory).click();
  await page.getByText('Pickup (10)').click();
  await page.getByRole('button', {name: 'Begin battery swap'}).click();
}

const getHeading = (page: Page, title: 'Navigation' | 'Collection') =>
  page.getByTestId(AppBar.view).getByText(title, {exact: true}).filter({visible: true});
const getVehicleCard = (page: Page) => page.getByTestId(VehicleDetailsView.uuidTitle).filter({visible: true});
const getBanner = (page: Page, text: string) =>
  page.getByTestId(TopOverlayNotification.text).filter({hasText: text, visible: true});

test('after a pickup the worker is led from one swap to the next', async ({page, backend, openAs}) => {
  enableNavigation(backend, {vehicles: makeVehicleRow(1, 2, 3, 4, 5)});
  await openAs('contractor');
  backend.scriptResponse({path: `${navigationPath}/getRevealedVehicles`, delayMs: 6000, times: 2});
  await beginNavigation(page);
  await expect(getHeading(page, 'Navigation')).toBeVisible();
  await expect(getVehicleCard(page)).toHaveText('V1', {timeout: 20_000});
  await expect(getBanner(page, 'New vehicle V1 available')).toBeVisible();
  await expectRequestBodies(backend, `${navigationPath}/start`, [{tasks_to_complete: 3}]);
  await expectAccessible(page);

  // The back button leaves no safety check, in which the vehicle would stay unlocked.
  await selectVehicleByCode(page, '100001');
  await page.getByTestId(VehicleDetailsView.safetyCheckButton).filter({visible: true}).click();
  await expect(page.getByTestId($tid.screens.SafetyCheckScreen.buttonSafetyCheck)).toBeVisible();
  expect(await pressBackButton(page)).toBe(true);
  await page.getByTestId($tid.components.AppBarButton.actionButtonContainer).filter({visible: true}).click();

  // A hatch that locks the worker in leads back to the same map.
  await page.getByTestId(VehicleActionButton.batterySwapButton).filter({visible: true}).click();
  await expect(page.getByText('Battery hatch is open')).toBeVisible();
  const closed = {
    is_battery_compartment_open: false,
    vehicle_tasks: [{task_type: 'battery_swap', state: 'closed'}],
  } as const;
  backend.patchState({vehicles: {11: closed}});
  await expect(page.getByText('Battery hatch is closed')).toBeVisible();
  await expect(getHeading(page, 'Navigation')).toBeVisible();
  await pressBackButton(page);
  await expect(getHeading(page, 'Navigation')).toBeVisible();

  await page.getByText('Go to next vehicle').click();
  await expect(getVehicleCard(page)).toHaveText('V2');
  await expect.poll(() => backend.liveState.navigations[1]!.revealed_vehicle_ids, {timeout: 10_000}).toHaveLength(4);
  await expect(getBanner(page, 'New vehicle V3 available')).toBeVisible();
  await page.getByText('Go to next vehicle').click();
  await expect(getVehicleCard(page)).toHaveText('V3');

  await page.getByRole('button', {name: 'End navigation'}).dblclick();
  await expect(page.getByText('Navigation ended')).toBeVisible();
  await expectAccessible(page);
  await expectRequestBodies(backend, `${navigationPath}/end`, [{navigation_id: 1}]);
  await pressBackButton(page);
  await expect(getHeading(page, 'Collection')).toBeVisible();
  await expect(getHeading(page, 'Navigation')).toHaveCount(0);
  await expect(getVehicleCard(page)).toBeInViewport();
  await waitForSheetToSettle(page);
  await page.getByTestId($tid.components.BottomSheet.close).filter({visible: true}).first().click();
  await expect(page.getByTestId($tid.components.BottomSheet.handle).first()).not.toBeInViewport();
  await page.getByTestId(VehicleActionButton.scanButton).click();
  await expect(page.getByTestId(VehicleActionButton.scanButton).filter({visible: true})).toHaveCount(0);
  expect(await pressBackButton(page)).toBe(false);
});

test('a refused start can be repeated, and vehicles may come later', async ({page, backend, openAs}) => {
  enableNavigation(backend, {});
  await openAs('contractor');
  backend.scriptResponse({path: `${navigationPath}/start`, reply: {code: 500, message: 'DOWN'}});
  await beginNavigation(page);
  await expect(getHeading(page, 'Navigation')).toBeVisible();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(1);
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(getHeading(page, 'Collection')).toBeVisible();

  await beginNavigation(page);
  await expect(getBanner(page, 'No tasks have been found in the current area')).toBeVisible();
  backend.patchState({vehicles: makeVehicleRow(1)});
  await expect(getVehicleCard(page)).toHaveText('V1', {timeout: 10_000});
  await expect(page.getByText('Go to next vehicle')).toHaveCount(0);
});

test('a navigation whose start or end was answered in vain runs or is over, and a refused end keeps nobody in', async ({
  page,
  backend,
  openAs,
}) => {
  enableNavigation(backend, {vehicles: makeVehicleRow(1, 2)});
  await openAs('contractor');
  const dismiss = page.getByTestId(Dialog.secondaryButton);
  const end = page.getByRole('button', {name: 'End navigation'});
  backend.scriptResponse({path: `${navigationPath}/start`, drop: 'answer'});
  await beginNavigation(page);
  await dismiss.click();
  await expect(getVehicleCard(page)).toHaveText('V1');
  await expect(getHeading(page, 'Navigation')).toBeVisible();

  // Not even the question what is true gets through.
  backend.scriptResponse({path: `${navigationPath}/end`, drop: 'answer'});
  backend.scriptResponse({path: `${navigationPath}/configuration`, drop: true});
  await end.click();
  await dismiss.click();
  await expect(getHeading(page, 'Collection')).toBeVisible();
  await beginNavigation(page);
  await expect(getHeading(page, 'Navigation')).toBeVisible();
  await expect.poll(() => Object.keys(backend.liveState.navigations)).toEqual(['1', '2']);

  backend.scriptResponse({path: `${navigationPath}/end`, reply: {code: 400, message: 'REFUSED'}, times: 2});
  await expect(getVehicleCard(page)).toHaveText('V1');
  await end.click();
  await dismiss.click();
  await expect.poll(() => backend.getRequests(`${navigationPath}/end`)).toHaveLength(3);
  await expect(getHeading(page, 'Collection')).toBeVisible();
  await expect(dismiss).toHaveCount(0);
  await beginNavigation(page);
  await expect(getHeading(page, 'Navigation')).toBeVisible();
  await expect(getVehicleCard(page)).toHaveText('V1');
  expect(backend.getRequests(`${navigationPath}/start`)).toHaveLength(2);
});

test('a navigation given up during its start is ended, after a restart too, and then the next begins', async ({
  page,
  backend,
  openAs,
}) => {
  enableNavigation(backend, {vehicles: makeVehicleRow(1)});
  await openAs('contractor');
  backend.scriptResponse({path: `${navigationPath}/start`, delayMs: 10_000});
  backend.scriptResponse({path: `${navigationPath}/end`, drop: true});
  await beginNavigation(page);
  await page.getByRole('button', {name: 'End navigation'}).click();
  await expect.poll(() => backend.getRequests(`${navigationPath}/end`), {timeout: 20_000}).toHaveLength(1);
  await expect(getHeading(page, 'Collection')).toBeVisible();

  backend.scriptResponse({path: `${navigationPath}/end`, delayMs: 10_000});
  await page.reload();
  await expect.poll(() => backend.getRequests(`${navigationPath}/end`)).toHaveLength(2);
  await beginNavigation(page);
  await expect(getHeading(page, 'Navigation')).toBeVisible();
  await expect(getVehicleCard(page)).toHaveText('V1', {timeout: 20_000});
  expect(Object.values(backend.liveState.navigations).map(({is_ended}) => is_ended)).toEqual([true, false]);
});

test('a navigation goes on after a restart, and ends by itself', async ({page, backend, openAs}) => {
  const navigation = {id: 7, user_id: 101, tasks_to_complete: 1, revealed_vehicle_ids: [], is_ended: false};
  enableNavigation(backend, {vehicles: makeVehicleRow(1), navigations: {7: navigation}});
  await openAs('contractor');
  await expect(getVehicleCard(page)).toHaveText('V1');
  await selectVehicleByCode(page, '100001');
  await page.getByTestId(VehicleActionButton.batterySwapButton).filter({visible: true}).click();
  await expect(page.getByText('Battery hatch is open')).toBeVisible();
  backend.patchState({vehicles: {11: {is_battery_compartment_open: false}}});
  await expect(getHeading(page, 'Navigation')).toBeVisible();

  // While the app runs, its next question would take the answer that is meant for the restart.
  await page.goto('about:blank');
  backend.patchState({navigations: {7: {is_ended: true}, 8: {...navigation, id: 8}}});
  backend.scriptResponse({
    path: `${navigationPath}/getRevealedVehicles`,
    reply: {code: 0, data: {vehicles: [], is_navigation_complete: true}},
  });
  await page.goto('/');
  await expect(page.getByText('All tasks completed')).toBeVisible();
  await expectRequestBodies(backend, `${navigationPath}/end`, [{navigation_id: 8}]);
  await page.getByRole('button', {name: 'End session'}).click();
  await expect(getHeading(page, 'Collection')).toBeVisible();
  await expect(getHeading(page, 'Navigation')).toHaveCount(0);
});

test('an area is chosen on the map or in the list', async ({page}) => {
  await page.goto('/kit-gallery/area-choice');
  const rows = page.getByRole('radio');
  const chosen = page.getByRole('radio', {checked: true});
  await expect(chosen).toHaveText('Whole city');
  // A press on what still lies below the screen would scroll the whole sheet there, not wait for it.
  await expect(rows.nth(1)).toBeInViewport({ratio: 1});
  await rows.nth(1).click();
  await expect(chosen).toHaveText('7charger_responsibility 1');
  await rows.first().click();
  await expect(chosen).toHaveText('Whole city');
  await expect(async () => {
    // The map takes a press once its areas are drawn.
    await page.mouse.click(page.viewportSize()!.width / 2, page.viewportSize()!.height / 2);
    await expect(chosen).not.toHaveText('Whole city', {timeout: 1000});
  }).toPass();
});
