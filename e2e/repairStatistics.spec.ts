/*
 * Drives the mechanic's statistics screens in a browser and checks both what they show and which
 * requests they send. The tests control the outcome through `backend`: they seed repair sessions,
 * script failing replies and read back the recorded requests. `openStatistics` leads from the menu
 * to the overview, and the locator helpers below ignore hidden elements. Steps within a test
 * depend on each other, because later request counts and totals include everything done before
 * them.
 */
import type {Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {expectAccessible} from './expectAccessible';
import {expectRequestBodies, getRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {openRepairCard} from './openRepairCard';
import {scanCode} from './scanCode';

/**
 * `$tid` is a global, not an import, so it must exist before this module is evaluated.
 */
const {AppBarButton, Dialog, MenuView, QrScannerBase, StatisticsDatePicker} = $tid.components;
const {RepairCardScreen, EndRepairSummaryScreen} = $tid.screens;

/**
 * Also used as a regular expression for the history entry, which works because it has no
 * characters with a special meaning there.
 */
const uuid = '123-456';
const mechanicStatisticsApiPath = '/mechanic/statistic';
/**
 * `P1` is also the id of the stocked part and the code scanned in the second test, so all three
 * must stay equal. The quantity of 2 is what the first test expects as "2 x Brake cable".
 */
const brakeCableReportItem = {
  item_id: 'P1',
  item_code: 'CABLE',
  item_name: 'Brake cable',
  item_tag: 'Brakes',
  quantity: 2,
};

const getStatisticsRequestBodies = (backend: DevControls, path: string) =>
  getRequestBodies(backend, mechanicStatisticsApiPath + path);
/**
 * With a string, the name matches any part of the label regardless of case, so callers pass an
 * anchored pattern where the whole label matters. Because of the filter, a count of 0 means "not
 * visible", not "absent from the page".
 */
const getVisibleButton = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name}).filter({visible: true});
const getVisibleText = (page: Page, value: string | RegExp) => page.getByText(value).filter({visible: true});
/**
 * The visibility filter must come before `last()`. The other way round, a hidden last title would
 * leave no match at all.
 */
const getScreenTitle = (page: Page) => page.getByTestId(AppBarButton.title).filter({visible: true}).last();
const goBack = (page: Page) =>
  page.getByTestId(AppBarButton.actionButtonContainer).filter({visible: true}).last().click();

async function openStatistics(page: Page) {
  await openMenu(page);
  await page.getByTestId(MenuView.items.statistics).click();
}

/** Resets the backend and replaces its sample repairs with the given ones. */
function resetBackendWithRepairSessions(backend: DevControls, repairs: object) {
  // Clear the sample sessions before adding the given ones, so that the totals expected by the
  // tests come from the given repairs alone.
  backend.reset({scenario: 'vehicles-0', state: {repair_sessions: null}});
  backend.patchState({repair_sessions: repairs});
}

test('a mechanic opens a repair from the overview, and all screens use the selected period', async ({
  page,
  backend,
  openAs,
}) => {
  const tire = {name: 'tire_front', display_name: 'Tire front', comment: 'Puncture'};
  // Session 1 is still being serviced and must be missing from the mechanic's history. Session 2
  // failed, and has neither an end time nor fixed issues. Session 3 supplies one fixed tire and
  // two brake cables.
  resetBackendWithRepairSessions(backend, {
    1: {vehicle_uuid: '100-001', repair_state: 'servicing'},
    2: {vehicle_uuid: '100-002', repair_state: 'failed', session_ended_ts: null},
    3: {vehicle_uuid: '100-003', fixed_issues: [tire], used_spare_parts: [brakeCableReportItem]},
  });
  await openAs('mechanic');
  await openStatistics(page);
  await expect(getVisibleText(page, 'No vehicles in backlog')).toBeVisible();
  await expectAccessible(page);

  // The numbers differ from the seeded data on purpose. The total of 7 is not the sum of the
  // quantities, so the heading has to come from `total`, and the "3 x" line from the item. The
  // reply is used once: the later request for one mechanic gets the seeded "1 x Tire front".
  const answer = {total: 7, fixed_issues: [{...tire, quantity: 3}]};
  backend.scriptResponse({path: `${mechanicStatisticsApiPath}/fixedIssues`, reply: {code: 0, data: answer}});
  await getVisibleButton(page, /^Fixed issues/).click();
  await expect(getVisibleText(page, 'Fixed issues (7)')).toBeVisible();
  await expect(getVisibleText(page, '3 x Tire front')).toBeVisible();
  await expect(getVisibleText(page, 'Puncture')).toBeVisible();
  await expectRequestBodies(backend, `${mechanicStatisticsApiPath}/fixedIssues`, [
    {start_ts: expect.any(Number), end_ts: expect.any(Number)},
  ]);
  await goBack(page);

  await getVisibleButton(page, 'Hours worked calculation').click();
  await getVisibleText(page, /^This number is the sum/).click();
  await page.getByTestId($tid.components.BottomSheet.close).filter({visible: true}).click();
  await getVisibleButton(page, 'Greta Moss').click();
  await expect(getScreenTitle(page)).toHaveText('Greta Moss');
  await expect(getVisibleText(page, 'Ongoing')).toBeVisible();
  await expect(getVisibleButton(page, /100-003/)).toBeVisible();
  // Check this only after 100-003 has appeared, because a count of 0 would also pass while the
  // list is still empty.
  await expect(getVisibleButton(page, /100-001/)).toHaveCount(0);
  await expectAccessible(page);
  await getVisibleButton(page, /100-002.*Failed repair/).click();
  await expect(getVisibleText(page, 'Fixed issues (0)')).toBeVisible();
  await expect(getVisibleText(page, 'Total: ')).toHaveCount(0);
  await goBack(page);
  await getVisibleButton(page, /^Fixed issues/).click();
  await expect(getVisibleText(page, '1 x Tire front')).toBeVisible();
  // Index 1 is the second request to this path; the overview sent the first one. Only this one has
  // to name the mechanic.
  await expect.poll(() => getStatisticsRequestBodies(backend, '/fixedIssues')[1]).toMatchObject({mechanic_id: 105});
  await expectAccessible(page);
  await goBack(page);

  backend.scriptResponse({path: `${mechanicStatisticsApiPath}/v2/usedParts`, reply: {code: 500, message: 'DOWN'}});
  await getVisibleButton(page, /^Used parts/).click();
  // The second click of the double click must not close another screen, so the mechanic's page
  // still has to be on top afterwards.
  await page.getByTestId(Dialog.secondaryButton).dblclick();
  await expect(getScreenTitle(page)).toHaveText('Greta Moss');
  // The scripted failure is used up, so this attempt gets the seeded parts.
  await getVisibleButton(page, /^Used parts/).click();
  await expect(getVisibleText(page, '2 x Brake cable')).toBeVisible();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await goBack(page);

  // A function instead of a value, so that each poll reads the requests recorded by then.
  const getRequests = () => [
    getStatisticsRequestBodies(backend, '/personal'),
    getStatisticsRequestBodies(backend, '/city'),
    getStatisticsRequestBodies(backend, '/city/backlog'),
  ];
  // One request each is the baseline: opening the detail screens and going back must not have
  // loaded these again.
  await expect.poll(() => getRequests().map(({length}) => length)).toEqual([1, 1, 1]);
  await page.getByTestId(StatisticsDatePicker.start).filter({visible: true}).last().click();
  const picker = page.getByTestId(StatisticsDatePicker.picker);
  await picker.locator('input').fill('2026-01-05T12:00');
  await picker.getByText('OK').click();
  // Computed in the page, so that it uses the browser's time zone, like the value typed into the
  // picker. Month 0 is January, and the division turns milliseconds into seconds.
  const start_ts = await page.evaluate(() => new Date(2026, 0, 5, 12).getTime() / 1000);
  // A new period reloads the personal and the city statistics, but not the backlog, which stays at
  // one request.
  await expect.poll(() => getRequests().map(({length}) => length)).toEqual([2, 2, 1]);
  await expect
    .poll(() => [getStatisticsRequestBodies(backend, '/personal')[1], getStatisticsRequestBodies(backend, '/city')[1]])
    .toMatchObject([{start_ts}, {start_ts}]);
  // The period was changed on the mechanic's page. The overview must show it too.
  await goBack(page);
  await expect(page.getByTestId(StatisticsDatePicker.start).filter({visible: true})).toContainText('Jan 5, 12:00');
});

test('a completed repair appears in the totals and in the history', async ({page, backend, openAs}) => {
  // This earlier repair gives the totals a starting point: one vehicle, three used parts and no
  // fixed issues.
  resetBackendWithRepairSessions(backend, {1: {used_spare_parts: [{...brakeCableReportItem, quantity: 3}]}});
  backend.patchState({
    spare_parts: {es_max_swappable: [{id: 'P1', code: 'CABLE', name: 'Brake cable', tag: 'Brakes', quantity: 9}]},
    vehicles: {
      11: {
        vehicle_id: 11,
        uuid,
        vehicle_tasks: [],
        state: 'waiting_for_service',
        vehicle_issues_to_resolve: [
          {
            vehicle_issue_category_id: 'mudguards',
            vehicle_issue_category_name: 'Mudguards',
            vehicle_issue_subcategory_id: 'mudguard_rear',
            vehicle_issue_subcategory_name: 'Mudguard rear',
          },
        ],
      },
    },
  });
  await openAs('mechanic');
  await openStatistics(page);
  await expect(getVisibleText(page, '1 vehicle repaired').first()).toBeVisible();
  await expect(getVisibleText(page, /^1 ES Max.* vehicle in backlog$/)).toBeVisible();
  await expect(getVisibleButton(page, /^Used parts\s*3$/)).toBeVisible();
  await expect(getVisibleButton(page, /^Fixed issues/)).toHaveCount(0);

  await openRepairCard(page);
  await page.getByTestId(RepairCardScreen.startRepairButton).click();
  await page.getByTestId($tid.components.ReportsListItem.checkbox).click();
  await expect(page.getByText('Mudguard rear')).toHaveCSS('text-decoration-line', 'line-through');
  await getVisibleButton(page, 'Scan a used part').click();
  await scanCode(page, 'P1');
  await expect(page.getByText('Used spare parts (1)')).toBeVisible();
  await getVisibleButton(page, 'Plus').click();
  // One scan adds one cable and "Plus" makes it two. Wait until the backend has stored this before
  // ending the repair, because the totals below count on it.
  await expect.poll(() => backend.liveState.vehicles[11]!.used_spare_part_report?.items[0]?.quantity).toBe(2);
  await page.getByTestId(RepairCardScreen.endRepairButton).click();
  await page.getByTestId(EndRepairSummaryScreen.continueButton).click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Repair ended');
  await page.getByTestId(Dialog.secondaryButton).click();

  await goBack(page);
  await expect(page.getByTestId(QrScannerBase.view)).toBeVisible();
  // This goes back in the browser history, unlike the helper `goBack`, which presses the button in
  // the app bar.
  await page.goBack();
  await openStatistics(page);
  await getVisibleButton(page, 'Refresh').click();
  // The totals now combine both repairs: 1 + 1 vehicles, 3 + 2 = 5 parts and 0 + 1 fixed issues.
  // The only waiting vehicle has left the backlog.
  await expect(getVisibleText(page, '2 vehicles repaired').first()).toBeVisible();
  await expect(getVisibleText(page, 'No vehicles in backlog')).toBeVisible();
  await expect(getVisibleButton(page, /^Used parts\s*5$/)).toBeVisible();
  await expect(getVisibleButton(page, /^Fixed issues\s*1$/)).toBeVisible();
  await getVisibleButton(page, 'Greta Moss').click();
  await getVisibleButton(page, new RegExp(uuid)).click();
  await expect(getScreenTitle(page)).toHaveText(uuid);
  await expect(getVisibleText(page, 'Mudguard rear')).toBeVisible();
  await expect(getVisibleText(page, '2 x Brake cable')).toBeVisible();
  await expectAccessible(page);
});

test('dismissing a failed list of frozen repairs returns to the overview', async ({page, backend, openAs}) => {
  await openAs('mechanic');
  await openStatistics(page);
  // Script the failure before the click, because the click sends the request.
  backend.scriptResponse({path: `${mechanicStatisticsApiPath}/frozenRepairs`, drop: true});
  await getVisibleText(page, 'Frozen repairs').click();
  await expect(page.getByTestId(Dialog.view)).toBeVisible();
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(getScreenTitle(page)).toHaveText('Statistics');
});
