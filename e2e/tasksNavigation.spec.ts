/*
 * Checks the guided navigation that leads a worker from one battery swap to the next. A test
 * usually resets the backend with a pickup report and a line of vehicles, then starts the
 * navigation from that report. From then on, the app polls `getRevealedVehicles`, and the tests
 * steer it by patching vehicles or by delaying, dropping or refusing replies. The recorded
 * requests and `liveState.navigations` show whether the app and the backend agree on which
 * navigation is running. The last test is separate and covers the selection of an area.
 */
import type {Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {waitForSheetToSettle} from './expandSheet';
import {expectAccessible} from './expectAccessible';
import {expectRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {holdNextRequest} from './holdNextRequest';
import {openMenu} from './openMenu';
import {pressBackButton} from './pressBackButton';
import {selectVehicleByCode} from './typeVehicleCode';

const {AppBar, Dialog, MenuView, TopOverlayNotification, VehicleActionButton, VehicleDetailsView} = $tid.components;
const tasksNavigationApiPath = '/charger/navigation';

/**
 * Creates a row of vehicles that need a battery swap. The lower the number, the closer the vehicle is to the worker.
 */
const createVehiclesInLine = (...numbers: number[]) =>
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

/**
 * Report 10 gives worker 101 three charged batteries, which is where `tasks_to_complete: 3` comes
 * from when a navigation starts. The configuration is patched after the reset so that the reset
 * can't discard it. A `battery_reports` in `state` would replace the default one.
 */
function resetBackendWithTasksNavigation(backend: DevControls, state: object, pollingIntervalSeconds = 4) {
  const battery_reports = {10: {pickup_report: {initiator_id: 101, charged_batteries: 3, image_urls: []}}};
  backend.reset({scenario: 'vehicles-0', state: {battery_reports, ...state}});
  const tasks_navigation = {enabled: true, client_navigation_polling_interval_seconds: pollingIntervalSeconds};
  backend.patchState({configuration: {tasks_navigation}});
}

/**
 * Needs pickup report 10 in the backend, since it opens the entry by its number. It returns right
 * after the tap, so callers have to wait for the heading or the vehicle themselves.
 */
async function startTasksNavigation(page: Page) {
  await openMenu(page);
  await page.getByTestId(MenuView.items.batteryInventory).click();
  await page.getByText('Pickup (10)').click();
  await page.getByRole('button', {name: 'Begin battery swap'}).click();
}

/**
 * Screens beneath the current one can remain in the page, so this locator and the next two keep
 * visible elements only. Locators are evaluated anew at each use and can be stored before the
 * element exists.
 */
const getScreenHeading = (page: Page, title: 'Navigation' | 'Collection') =>
  page.getByTestId(AppBar.view).getByText(title, {exact: true}).filter({visible: true});
const getVehicleCardTitle = (page: Page) => page.getByTestId(VehicleDetailsView.uuidTitle).filter({visible: true});
const getBanner = (page: Page, text: string) =>
  page.getByTestId(TopOverlayNotification.text).filter({hasText: text, visible: true});

test('after a battery pickup, the worker is guided from one swap to the next', async ({page, backend, openAs}) => {
  resetBackendWithTasksNavigation(backend, {vehicles: createVehiclesInLine(1, 2, 3, 4, 5)});
  await openAs('contractor');
  // Two slow polls hold back the vehicles for at least six seconds, which is why the first title
  // gets 20 seconds.
  backend.scriptResponse({path: `${tasksNavigationApiPath}/getRevealedVehicles`, delayMs: 6000, times: 2});
  await startTasksNavigation(page);
  await expect(getScreenHeading(page, 'Navigation')).toBeVisible();
  await expect(getVehicleCardTitle(page)).toHaveText('V1', {timeout: 20_000});
  await expect(getBanner(page, 'New vehicle V1 available')).toBeVisible();
  await expectRequestBodies(backend, `${tasksNavigationApiPath}/start`, [{tasks_to_complete: 3}]);
  await expectAccessible(page);

  // During a navigation, the back button is disabled, even on screens on top of the map, such as a safety check.
  await selectVehicleByCode(page, '100001');
  await page.getByTestId(VehicleDetailsView.safetyCheckButton).filter({visible: true}).click();
  await expect(page.getByTestId($tid.screens.SafetyCheckScreen.buttonSafetyCheck)).toBeVisible();
  // The result is true here because the app holds back the press. The end of the test expects
  // false from the same call once the navigation is over.
  expect(await pressBackButton(page)).toBe(true);
  await page.getByTestId($tid.components.AppBarButton.actionButtonContainer).filter({visible: true}).click();

  // The "Battery hatch is open" screen blocks the app until the battery compartment is closed. The worker must then
  // return to the same map.
  await page.getByTestId(VehicleActionButton.batterySwapButton).filter({visible: true}).click();
  await expect(page.getByText('Battery hatch is open')).toBeVisible();
  // Hold the next poll, because its response announces the next vehicles. Otherwise, the banner could close before the
  // worker has returned to the map.
  const poll = await holdNextRequest(page, `${tasksNavigationApiPath}/getRevealedVehicles`);
  const closed = {
    is_battery_compartment_open: false,
    vehicle_tasks: [{task_type: 'battery_swap', state: 'closed'}],
  } as const;
  // The closed hatch unblocks the app, and the closed task marks the swap as done, so that the
  // held poll can reveal more vehicles.
  backend.patchState({vehicles: {11: closed}});
  await expect(page.getByText('Battery hatch is closed')).toBeVisible();
  await expect(getScreenHeading(page, 'Navigation')).toBeVisible();
  await pressBackButton(page);
  await expect(getScreenHeading(page, 'Navigation')).toBeVisible();

  // V2 is already known to the app, so the worker can move on while the poll is held.
  await page.getByText('Go to next vehicle').click();
  await expect(getVehicleCardTitle(page)).toHaveText('V2');
  await poll.continue();
  await expect(getBanner(page, 'New vehicle V3 available')).toBeVisible();
  expect(backend.liveState.navigations[1]!.revealed_vehicle_ids).toHaveLength(4);
  await page.getByText('Go to next vehicle').click();
  await expect(getVehicleCardTitle(page)).toHaveText('V3');
  // On this map, the back button doesn't even close the card.
  await pressBackButton(page);

  // The double click must lead to a single request to end the navigation, as checked below.
  await page.getByRole('button', {name: 'End navigation'}).dblclick();
  await expect(page.getByText('Navigation ended')).toBeVisible();
  await expectAccessible(page);
  await expectRequestBodies(backend, `${tasksNavigationApiPath}/end`, [{navigation_id: 1}]);
  await pressBackButton(page);
  await expect(getScreenHeading(page, 'Collection')).toBeVisible();
  await expect(getScreenHeading(page, 'Navigation')).toHaveCount(0);
  await expect(getVehicleCardTitle(page)).toBeInViewport();
  await waitForSheetToSettle(page);
  await page.getByTestId($tid.components.BottomSheet.close).filter({visible: true}).first().click();
  await expect(page.getByTestId($tid.components.BottomSheet.handle).first()).not.toBeInViewport();
  await page.getByTestId(VehicleActionButton.scanButton).click();
  await expect(page.getByTestId(VehicleActionButton.scanButton).filter({visible: true})).toHaveCount(0);
  // With the navigation over, the back button works again.
  expect(await pressBackButton(page)).toBe(false);
});

test('the worker is led to every vehicle that still needs a battery, whatever the order', async ({
  page,
  backend,
  openAs,
}) => {
  resetBackendWithTasksNavigation(backend, {vehicles: createVehiclesInLine(1, 2, 3, 4, 5, 6)}, 1);
  await openAs('contractor');
  await startTasksNavigation(page);
  const title = getVehicleCardTitle(page);
  await expect(title).toHaveText('V1');
  // Marks a swap as done directly on the backend, without the hatch screen. The ID is ten more
  // than the number in the name, so 12 is V2.
  const swapBattery = (id: number) =>
    backend.patchState({vehicles: {[id]: {vehicle_tasks: [{task_type: 'battery_swap', state: 'closed'}]}}});

  // A customer takes the first vehicle while the worker checks the second one. The safety check must continue.
  await selectVehicleByCode(page, '100002');
  await page.getByTestId(VehicleDetailsView.safetyCheckButton).filter({visible: true}).click();
  const submitCheckButton = page.getByTestId($tid.screens.SafetyCheckScreen.buttonSafetyCheck);
  await expect(submitCheckButton).toBeVisible();
  // `null` removes the vehicle. The recorded requests are cleared afterwards so that the count
  // below covers later polls.
  backend.patchState({vehicles: {11: null}});
  backend.clearRequests();
  const countPolls = () => backend.getRequests(`${tasksNavigationApiPath}/getRevealedVehicles`).length;
  // More than one poll must have come in since the removal, so the app has had the chance to learn
  // of it before the safety check is looked at again.
  await expect.poll(countPolls, {timeout: 20_000}).toBeGreaterThan(1);
  await expect(submitCheckButton).toBeVisible();
  await page.getByTestId($tid.components.AppBarButton.actionButtonContainer).filter({visible: true}).click();
  await expect(page.getByTestId(VehicleActionButton.batterySwapButton).filter({visible: true})).toBeVisible();
  await expect(title).toHaveText('V2');

  swapBattery(12);
  await expect(getBanner(page, 'New vehicle V4 available')).toBeVisible();
  await page.getByText('Go to next vehicle').click();
  await expect(title).toHaveText('V3');

  // V4 is swapped out of turn. The next stop has to be V3, which was skipped, and after it V5,
  // since V4 needs nothing any more.
  await selectVehicleByCode(page, '100004');
  await expect(title).toHaveText('V4');
  swapBattery(14);
  await expect(getBanner(page, 'New vehicle V6 available')).toBeVisible();
  // If both clicks counted, the app would already have moved past V3 to V5.
  await page.getByText('Go to next vehicle').dblclick();
  await expect(title).toHaveText('V3');
  await page.getByText('Go to next vehicle').click();
  await expect(title).toHaveText('V5');
});

test('a rejected start can be retried, and vehicles can be added later', async ({page, backend, openAs}) => {
  // Without vehicles, the second start succeeds but finds nothing to do until V1 is added below.
  resetBackendWithTasksNavigation(backend, {});
  await openAs('contractor');
  backend.scriptResponse({path: `${tasksNavigationApiPath}/start`, reply: {code: 500, message: 'DOWN'}});
  await startTasksNavigation(page);
  await expect(getScreenHeading(page, 'Navigation')).toBeVisible();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(1);
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(getScreenHeading(page, 'Collection')).toBeVisible();

  await startTasksNavigation(page);
  await expect(getBanner(page, 'No tasks have been found in the current area')).toBeVisible();
  // No new start is needed, because a later poll picks up the vehicle. Ten seconds leave room for
  // two polls at the default interval of four seconds.
  backend.patchState({vehicles: createVehiclesInLine(1)});
  await expect(getVehicleCardTitle(page)).toHaveText('V1', {timeout: 10_000});
  await expect(page.getByText('Go to next vehicle')).toHaveCount(0);
});

test('a navigation starts and ends even if responses are lost, and the worker can leave if ending it fails', async ({
  page,
  backend,
  openAs,
}) => {
  resetBackendWithTasksNavigation(backend, {vehicles: createVehiclesInLine(1, 2)});
  await openAs('contractor');
  const dismiss = page.getByTestId(Dialog.secondaryButton);
  const end = page.getByRole('button', {name: 'End navigation'});
  // The backend starts navigation 1, but its answer is lost. Once the dialog is dismissed, the app
  // has to find the running navigation instead of returning to the collection.
  backend.scriptResponse({path: `${tasksNavigationApiPath}/start`, drop: 'answer'});
  await startTasksNavigation(page);
  await dismiss.click();
  await expect(getVehicleCardTitle(page)).toHaveText('V1');
  await expect(getScreenHeading(page, 'Navigation')).toBeVisible();

  // The response to ending the navigation is lost, and the app can't check whether the navigation is still running. It
  // must treat the navigation as ended.
  backend.scriptResponse({path: `${tasksNavigationApiPath}/end`, drop: 'answer'});
  backend.scriptResponse({path: `${tasksNavigationApiPath}/configuration`, drop: true});
  await end.click();
  await dismiss.click();
  await expect(getScreenHeading(page, 'Collection')).toBeVisible();
  await startTasksNavigation(page);
  await expect(getScreenHeading(page, 'Navigation')).toBeVisible();
  // The second start must create navigation 2. If the app had taken up navigation 1 again, the
  // list would still be `['1']`.
  await expect.poll(() => Object.keys(backend.liveState.navigations)).toEqual(['1', '2']);

  // The app tries to end the navigation twice, and both attempts are refused. With the request
  // from before, that makes 1 + 2 = 3.
  backend.scriptResponse({path: `${tasksNavigationApiPath}/end`, reply: {code: 400, message: 'REFUSED'}, times: 2});
  await expect(getVehicleCardTitle(page)).toHaveText('V1');
  await end.click();
  await dismiss.click();
  await expect.poll(() => backend.getRequests(`${tasksNavigationApiPath}/end`)).toHaveLength(3);
  await expect(getScreenHeading(page, 'Collection')).toBeVisible();
  await expect(dismiss).toHaveCount(0);
  // Navigation 2 is still running on the backend because ending it was refused. Starting again
  // therefore resumes it, and the number of start requests stays at two.
  await startTasksNavigation(page);
  await expect(getScreenHeading(page, 'Navigation')).toBeVisible();
  await expect(getVehicleCardTitle(page)).toHaveText('V1');
  expect(backend.getRequests(`${tasksNavigationApiPath}/start`)).toHaveLength(2);
});

test('a navigation that is canceled while starting is ended before the next one starts, even after a restart', async ({
  page,
  backend,
  openAs,
}) => {
  resetBackendWithTasksNavigation(backend, {vehicles: createVehiclesInLine(1)});
  await openAs('contractor');
  // The request to end a navigation carries its ID, which the app gets from the answer to the
  // start. That answer takes ten seconds, hence the timeout of 20 seconds for the first request to
  // end it.
  backend.scriptResponse({path: `${tasksNavigationApiPath}/start`, delayMs: 10_000});
  backend.scriptResponse({path: `${tasksNavigationApiPath}/end`, drop: true});
  await startTasksNavigation(page);
  await page.getByRole('button', {name: 'End navigation'}).click();
  await expect.poll(() => backend.getRequests(`${tasksNavigationApiPath}/end`), {timeout: 20_000}).toHaveLength(1);
  await expect(getScreenHeading(page, 'Collection')).toBeVisible();

  backend.scriptResponse({path: `${tasksNavigationApiPath}/end`, delayMs: 10_000});
  // The first attempt to end navigation 1 was lost, and a reload clears the memory of the page.
  // The app must still know about the open cancellation and send the request again.
  await page.reload();
  await expect.poll(() => backend.getRequests(`${tasksNavigationApiPath}/end`)).toHaveLength(2);
  // This start happens while the second request to end navigation 1 is still delayed. The new
  // navigation has to wait for it, so V1 can take more than ten seconds to appear.
  await startTasksNavigation(page);
  await expect(getScreenHeading(page, 'Navigation')).toBeVisible();
  await expect(getVehicleCardTitle(page)).toHaveText('V1', {timeout: 20_000});
  // Integer keys are listed in ascending order, so the values belong to navigations 1 and 2: the
  // canceled one has ended and the new one is running.
  expect(Object.values(backend.liveState.navigations).map(({is_ended}) => is_ended)).toEqual([true, false]);
});

test('a navigation continues after a restart and ends when all tasks are completed', async ({
  page,
  backend,
  openAs,
}) => {
  const navigation = {id: 7, user_id: 101, tasks_to_complete: 1, revealed_vehicle_ids: [], is_ended: false};
  // Navigation 7 already runs on the backend, so the app has to resume it on opening, without a
  // call to `startTasksNavigation`.
  resetBackendWithTasksNavigation(backend, {vehicles: createVehiclesInLine(1), navigations: {7: navigation}});
  await openAs('contractor');
  await expect(getVehicleCardTitle(page)).toHaveText('V1');
  await selectVehicleByCode(page, '100001');
  await page.getByTestId(VehicleActionButton.batterySwapButton).filter({visible: true}).click();
  await expect(page.getByText('Battery hatch is open')).toBeVisible();
  backend.patchState({vehicles: {11: {is_battery_compartment_open: false}}});
  await expect(getScreenHeading(page, 'Navigation')).toBeVisible();

  // Close the app. If it kept running, its next poll would use up the response that is meant for the restarted app.
  await page.goto('about:blank');
  // Navigation 7 ends and a copy with ID 8 takes its place. The spread comes first so that the new
  // `id` overrides the 7.
  backend.patchState({navigations: {7: {is_ended: true}, 8: {...navigation, id: 8}}});
  backend.scriptResponse({
    path: `${tasksNavigationApiPath}/getRevealedVehicles`,
    reply: {code: 0, data: {vehicles: [], is_navigation_complete: true}},
  });
  await page.goto('/');
  await expect(page.getByText('All tasks completed')).toBeVisible();
  // The app ends navigation 8 by itself once it is complete. The button is tapped only afterwards.
  await expectRequestBodies(backend, `${tasksNavigationApiPath}/end`, [{navigation_id: 8}]);
  await page.getByRole('button', {name: 'End session'}).click();
  await expect(getScreenHeading(page, 'Collection')).toBeVisible();
  await expect(getScreenHeading(page, 'Navigation')).toHaveCount(0);
});

test('an area can be selected on the map or in the list', async ({page}) => {
  await page.goto('/kit-gallery/area-choice');
  const rows = page.getByRole('radio');
  const chosen = page.getByRole('radio', {checked: true});
  await expect(chosen).toHaveText('Whole city');
  // Wait until the row is fully visible. Otherwise, a click would make the browser scroll the whole sheet to reach it.
  await expect(rows.nth(1)).toBeInViewport({ratio: 1});
  await rows.nth(1).click();
  await expect(chosen).toHaveText('7charger_responsibility 1');
  await rows.first().click();
  await expect(chosen).toHaveText('Whole city');
  await expect(async () => {
    // The map doesn't react to clicks until its areas are drawn, so retry.
    await page.mouse.click(page.viewportSize()!.width / 2, page.viewportSize()!.height / 2);
    // The limit of one second makes a failed try end early, so that `toPass` can click again.
    await expect(chosen).not.toHaveText('Whole city', {timeout: 1000});
  }).toPass();
});
