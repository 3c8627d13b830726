/*
 * Covers how workers view, confirm and report issues of a vehicle, from its card through the
 * inspection and report screens and back. Every test starts from a reset backend, adds its own
 * vehicle before opening the app, and then opens the card by code or from the map. Results are
 * checked twice where it matters: on the screen, and in the request bodies or vehicle state held
 * by the backend. Scripted responses stand in for refused or lost requests, and apply to the next
 * matching calls, so they are set up right before the step they should affect.
 */
import type {Page} from '@playwright/test';

import {sampleIssues} from '../devBackend/vehicleIssues/sampleIssues';
import {expandSheet, waitForSheetToSettle} from './expandSheet';
import {expectAccessible} from './expectAccessible';
import {expectRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {getScreenColorAt} from './getScreenColorAt';
import {openMenu} from './openMenu';
import {pressBackButton} from './pressBackButton';
import {selectVehicleByCode} from './typeVehicleCode';
import {upsertTestVehicle} from './upsertTestVehicle';

const {VehicleActionButton, VehicleDetailsView, VehicleTaskList, RadioGroup, TopOverlayNotification, Dialog} =
  $tid.components;
const inspectionTestIds = $tid.screens.RepairVehicleInspectionReportScreen;

/**
 * Waiting for the title ensures that the details have loaded before a test presses anything on the
 * card. The name must belong to the code, or the check fails: '222333' goes with 'V2'.
 */
async function openVehicleCard(page: Page, code = '123456', name = 'V1') {
  await selectVehicleByCode(page, code);
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText(name);
}

/**
 * Triggers the click directly. `click()` would try to scroll to the row, but the card can't scroll until it's expanded.
 */
const showReportedIssues = (page: Page) => page.getByText('Show reported issues').dispatchEvent('click');

test.beforeEach(({backend}) => backend.reset({scenario: 'vehicles-0'}));

test('a mechanic confirms a reported issue, and the vehicle shows it under its category', async ({
  page,
  backend,
  openAs,
}) => {
  // Takes just the first sample issue, which is why the screen below speaks of 1 report in the
  // singular.
  const [brakes] = sampleIssues.toInspect.vehicle_issues_to_inspect!;
  upsertTestVehicle(backend, {vehicle_issues_to_inspect: [brakes]});
  await openAs('mechanic');
  await openVehicleCard(page);
  await showReportedIssues(page);
  await page.getByText('Add Issue').click();
  const submit = page.getByTestId(inspectionTestIds.submitButton);
  await expect(page.getByText('There is 1 issue report to inspect')).toBeVisible();
  await expectAccessible(page);
  // The submit button exists only while there is something to submit. It appears after "Reported"
  // is pressed and is gone again after "Rejected", so the locator is checked by count instead of
  // by its enabled state.
  await expect(submit).toHaveCount(0);
  await page.getByText('Reported', {exact: true}).click();
  await expect(submit).toBeVisible();
  await page.getByText('Rejected', {exact: true}).click();
  await expect(submit).toHaveCount(0);

  await page.getByLabel('Info').click();
  await expect(page.getByText('User #4711')).toBeVisible();
  await page.getByText('OK', {exact: true}).click();

  await page.getByTestId($tid.components.AppBarButton.actionButtonSecondary).click();
  const search = page.getByTestId(inspectionTestIds.root).getByRole('textbox');
  // A lone parenthesis is an invalid regular expression. The search must treat it as plain text
  // and report no results, where building a pattern from the raw input would throw.
  await search.fill('(');
  await expect(page.getByText('No issue subcategories found for "("')).toBeVisible();
  await search.fill('lever');
  // An exact match needs an element whose entire text is "lever", so this counts the matched parts
  // of the names, not the full names such as "Brake lever left".
  await expect(page.getByText('lever', {exact: true})).toHaveCount(2);
  await expectAccessible(page);
  const root = page.getByTestId(inspectionTestIds.root);
  await expect(root.getByText('Brakes system')).toBeVisible();
  await expect(page.getByText('Motor')).toHaveCount(0);
  await page.getByText('Cancel').click();

  await root.getByText('Brakes system').click();
  // `nth` counts from zero, so this is the second "Add" button in the category. The request body
  // at the end confirms that it belongs to `brake_lever_left`.
  const leverLeft = page.getByTestId(inspectionTestIds.addButton).nth(1);
  await expect(leverLeft).toHaveText('Add');
  await leverLeft.click();
  await expect(page.getByText('Did it get vandalised?')).toBeVisible();
  await page.getByTestId(`${RadioGroup.rowItem}.true`).click();
  await page.getByTestId(inspectionTestIds.vandalisedSelected).click();
  await expect(page.getByText('Vandalism', {exact: true})).toBeVisible();
  await expect(submit).toHaveText('Submit (1)');
  await submit.click();

  await expect(root).toHaveCount(0);
  await expect(page.getByText('Brake lever left')).toBeVisible();
  await expect(page.getByText('Brakes system')).toBeVisible();
  // The rejected list must be empty, although "Rejected" was pressed earlier: only the part added
  // from the category is sent.
  await expectRequestBodies(backend, '/service/reportVehicleInspection', [
    {
      vehicle_uuid: '123-456',
      vehicle_issues: [
        {
          vehicle_issue_category_id: 'brakes_system',
          vehicle_issue_subcategory_id: 'brake_lever_left',
          is_vandalized: true,
        },
      ],
      rejected_vehicle_issues: [],
      put_to_service: true,
    },
  ]);
});

test('reported issues and issue categories that failed to load can be loaded again', async ({
  page,
  backend,
  openAs,
}) => {
  upsertTestVehicle(backend, {
    state: 'collected',
    vehicle_issues_to_inspect: sampleIssues.toInspect.vehicle_issues_to_inspect,
  });
  // Two drops for each path make the failure last beyond a single attempt, so the error comes up
  // at several steps before loading succeeds.
  backend.scriptResponse({path: '/service/getVehicleState', drop: true, times: 2});
  backend.scriptResponse({path: '/vehicle/getVehicleIssueCategoriesAndSubcategories', drop: true, times: 2});
  await openAs('mechanic');
  await openVehicleCard(page);
  // A locator is looked up again at each use, so this one serves for all three error dialogs in
  // the test.
  const dismiss = page.getByTestId(Dialog.secondaryButton);
  await dismiss.click();
  await showReportedIssues(page);
  await dismiss.click();
  // A failed load must not look like a vehicle without issues, so the text for an empty list may
  // not appear here.
  await expect(page.getByText('No issues added yet')).toHaveCount(0);
  await page.getByText('Try again').click();
  await expect(page.getByText('Brakes system')).toBeVisible();

  await page.getByText('Add Issue').click();
  await dismiss.click();
  await page.getByText('Try again').click();
  await expect(page.getByText('There are 2 issue reports to inspect')).toBeVisible();
});

test('the card lists the issues of its vehicle in order, and reporting a missing battery needs a confirmation', async ({
  page,
  backend,
  openAs,
}) => {
  upsertTestVehicle(backend, sampleIssues.all);
  backend.patchState({vehicles: {12: {uuid: '222-333', name: 'V2'}}});
  await openAs('contractor');
  await openVehicleCard(page);
  await showReportedIssues(page);
  const list = page.getByTestId($tid.components.AppScreen.view);
  // Joining the parts with `.*` makes the pattern depend on their order. "Brakes system" followed
  // by "Mudguards" matches, but the reverse order would not, even with all texts present.
  await expect(list).toContainText(
    new RegExp(
      [
        'Admin report: Check the frame',
        'Previous report: Throttle sticks',
        'Brakes system.*Mudguards',
        'Lights and reflectors.*Light rear',
        'Wheel and tires.*Tire front.*Tire rear.*Puncture',
      ].join('.*'),
    ),
  );
  await page.getByTestId($tid.components.AppBarButton.actionButtonContainer).click();
  // The close button moves along with the sheet, so it is pressed only once the sheet has come to
  // rest.
  await waitForSheetToSettle(page);
  await page.getByTestId($tid.components.BottomSheet.close).last().click();
  // V2 has no issues. If the list still held those of V1, the text for an empty list would be
  // missing.
  await openVehicleCard(page, '222333', 'V2');
  await showReportedIssues(page);
  await expect(page.getByText('No issues added yet')).toBeVisible();

  await page.getByTestId($tid.components.AppBarButton.actionButtonContainer).click();
  await page.getByText('Missing battery').click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Report missing battery');
  // Opening the dialog must not send anything yet. The report may only go out once the primary
  // button is pressed.
  expect(backend.getRequests('/service/reportIssues')).toEqual([]);
  await page.getByTestId(Dialog.primaryButton).click();
  await expectRequestBodies(backend, '/service/reportIssues', [
    {
      vehicle_uuid: '222-333',
      to_collect: false,
      vehicle_issues: [{vehicle_issue_category_id: 'battery_system', vehicle_issue_subcategory_id: 'battery_missing'}],
    },
  ]);
  await showReportedIssues(page);
  await expect(page.getByText('Battery system')).toBeVisible();
});

test('pressing "Confirm" twice before the next render reports a missing battery only once', async ({
  page,
  backend,
  openAs,
}) => {
  upsertTestVehicle(backend);
  await openAs('contractor');
  await openVehicleCard(page);
  await page.getByText('Missing battery').click();
  // Both clicks run within one script call, so the app can't render between them. Two separate
  // Playwright clicks would leave time for the dialog to close, and the second would never reach
  // the button.
  await page.getByTestId(Dialog.primaryButton).evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  // Collecting the vehicle first gives a second report time to reach the backend before the
  // requests are counted.
  await page.getByTestId(VehicleActionButton.collectButton).click();
  await expect(page.getByText('123-456 collected')).toBeVisible();
  expect(backend.getRequests('/service/reportIssues')).toHaveLength(1);
});

test('going back from the issues, a task or the photo of a vehicle returns to its card on the deployment map', async ({
  page,
  backend,
  openAs,
}) => {
  // The vehicle has to be held by the worker who is signed in, so the id is looked up by username
  // instead of being written down here.
  const {id} = Object.values(backend.liveState.users).find(({username}) => username === 'contractor')!;
  upsertTestVehicle(backend, {
    state: 'collected',
    held_by: id,
    vehicle_tasks: [{task_type: 'search'}],
    photo: {lat: 54.6882, lng: 25.2797, path: '/__photos/parked.png'},
  });
  await openAs('contractor');
  await openMenu(page);
  await page.getByTestId($tid.components.MenuView.items.deployment).click();
  await page.getByTestId($tid.screens.DeploySessionMapScreen.switchVehiclesButton).click();
  const pin = [206, 345] as const;
  // The pin's color shows that the map has been drawn. Pressing the point earlier would not open
  // the card.
  await expect.poll(() => getScreenColorAt(page, ...pin), {timeout: 30_000}).toBe('#17895a');
  await page.mouse.click(...pin);
  await showReportedIssues(page);
  await expect(page.getByText('No issues added yet')).toBeVisible();
  // The vehicle has already been collected, so the worker doesn't have to scan it first.
  await page.getByText('Add Issue').click();
  await page.getByTestId(inspectionTestIds.root).getByText('Brakes system').click();
  await page.getByTestId(inspectionTestIds.addButton).nth(1).click();
  await page.getByTestId(`${RadioGroup.rowItem}.true`).click();
  await page.getByTestId(inspectionTestIds.vandalisedSelected).click();
  // If the vehicle can't be refetched after the report, its card must still be complete.
  backend.scriptResponse({path: '/vehicle/getDetailsByIdentifier', drop: true});
  await page.getByTestId(inspectionTestIds.submitButton).click();
  await expect(page.getByText('Brake lever left')).toBeVisible();
  await page.getByTestId($tid.components.AppBarButton.actionButtonContainer).click();
  await expect(page.getByTestId($tid.screens.DeploySessionMapScreen.view)).toBeVisible();
  const title = page.getByTestId(VehicleDetailsView.uuidTitle);
  await expect(title).toBeInViewport();
  const card = page.getByTestId(VehicleDetailsView.view);
  // The links are found anew in each round, so they still work after the card has been left and
  // shown again. The sheet is expanded every time because a real click needs the link within
  // reach.
  for (const link of [card.getByTestId(`${VehicleTaskList.taskItem}.search`), card.getByLabel('Open photo')]) {
    await expandSheet(page);
    await link.click();
    await expect(title).toBeHidden();
    await page.goBack();
    await expect(title).toBeVisible();
  }
});

test('a worker who is blocked by a jammed hatch reports it and collects the vehicle', async ({
  page,
  backend,
  openAs,
}) => {
  // The hatch opens at once and stays open for 600 seconds, longer than the test needs, so it
  // never closes by itself. The timeout of 2 seconds keeps the countdown on the report button
  // short.
  upsertTestVehicle(backend, {
    vehicle_tasks: [{task_type: 'battery_swap'}],
    battery_compartment: {opens_after_seconds: 0, closes_after_seconds: 600, report_issue_timeout: 2},
  });
  await openAs('mechanic');
  await openVehicleCard(page);
  await page.getByTestId(VehicleActionButton.batterySwapButton).click();
  await expect(page.getByText(/^Report issue \(00:0\d\)$/)).toBeVisible();
  const report = async () => {
    // The exact text matches only after the countdown has gone from the label, so this click also
    // waits for the button to become ready.
    await page.getByText('Report issue', {exact: true}).click();
    await page.getByText('Cant close hatch').click();
    // The "Battery hatch is open" screen is still open behind this one, and it blocks the back button.
    expect(await pressBackButton(page)).toBe(true);
    await page.getByText('Cant insert battery').click();
    // The first choice survives the back button, so this second press removes it again. One issue
    // is left, which gives "Submit (1)" and a body with only `cant_insert_battery`.
    await page.getByText('Cant close hatch').click();
    await page.getByText('Submit (1)').click();
    await page.getByText('Yes', {exact: true}).click();
  };
  const path = '/service/reportIssues';
  backend.scriptResponse({path, reply: {code: 400, message: 'NO', error_data: {title: 'Refused', text: 'Not now'}}});
  await report();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Refused');
  await page.getByTestId(Dialog.secondaryButton).click();
  // The refused report must leave the vehicle untouched: neither collected nor marked with issues
  // to inspect.
  expect(backend.getState().vehicles[11]).toMatchObject({state: 'operational'});
  expect(backend.getState().vehicles[11]).not.toHaveProperty('vehicle_issues_to_inspect');

  // The battery compartment is still open, so the app returns to the "Battery hatch is open" screen. Report the issue
  // again from there.
  await report();
  await expect(page.getByTestId(TopOverlayNotification.text)).toHaveText('123-456 collected');
  // The refused attempt was recorded too, so the last request is the one to compare.
  await expect
    .poll(() => backend.getRequests(path).at(-1)?.body)
    .toEqual({
      vehicle_uuid: '123-456',
      to_collect: true,
      vehicle_issues: [
        {vehicle_issue_category_id: 'battery_system', vehicle_issue_subcategory_id: 'cant_insert_battery'},
      ],
    });
  await expect
    .poll(() => backend.getRequests('/service/getVehicleIssuesToReport')[0]?.body)
    .toMatchObject({
      report_context: 'vehicle_battery_swap',
    });
  // The button in the notification undoes the collection, which puts the vehicle back to
  // `operational`.
  await page.getByTestId(TopOverlayNotification.actionButton).click();
  await expect.poll(() => backend.getState().vehicles[11]!.state).toBe('operational');
});
