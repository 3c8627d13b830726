/*
 * Runs the statistics screens in a browser against a simulated backend. The tests usually shape
 * the backend first, with patched state or scripted replies, then sign in and walk through the
 * screens. Scripted replies for a path are used up in the order in which they were added, and
 * after that the backend answers by itself. A reply must therefore be registered before the action
 * that triggers its request. The checks cover both what the page shows and which requests the
 * backend has recorded.
 */
import type {Page} from '@playwright/test';

import {expectAccessible} from './expectAccessible';
import {expect, test} from './fixtures';
import {login} from './login';
import {openMenu} from './openMenu';
import {openSettings} from './openSettings';
import {selectVehicleByCode} from './typeVehicleCode';

const {
  ChargerStatisticsSummary,
  ChargerStatisticsTaskHistory,
  CityStatisticsChargerPerformance,
  CityStatisticsSummary,
  Dialog,
  FilterChips,
  MenuView,
  StatisticsFilters,
} = $tid.components;
const ownStatisticsApiPath = '/statistics/getPersonalStatistic';
const teamStatisticsApiPath = '/statistics/getCityStatistic/v2';
const taskDetailApiPath = '/statistics/getSessionDetail';

const getFilterChip = (page: Page, name: string) => page.getByTestId(`${FilterChips.item}.${name}`);

async function openStatistics(page: Page) {
  await openMenu(page);
  await page.getByTestId(MenuView.items.statistics).click();
}

test.describe('in a time zone other than that of the backend', () => {
  // Tokyo is nine hours ahead of UTC, so a day computed in UTC would begin at another moment than
  // the local day.
  test.use({timezoneId: 'Asia/Tokyo'});

  test('statistics are requested for the current local day and the selected filters', async ({
    page,
    backend,
    openAs,
  }) => {
    // Only the date is frozen. Timers keep running, so the app still works as usual.
    await page.clock.setFixedTime(new Date('2025-05-20T10:00:00.400+09:00'));
    await openAs('contractor');
    await openStatistics(page);
    // Takes the latest two matching requests, because earlier filter states have left requests of
    // their own. Their order counts: the personal statistics come first.
    const lastTwo = () =>
      backend
        .getRequests()
        .filter(({path}) => /get(Personal|Charger)Statistic$/.test(path))
        .slice(-2)
        .map(({path, body}) => [path, body]);
    const expectRequests = async (filters: object) => {
      // The period starts at local midnight, 1747666800, which is 15:00 UTC on the day before. It
      // ends at 10:00:00.400 local time, rounded up to a whole second: 1747666800 + 36000 + 1 =
      // 1747702801.
      const body = {
        start_ts: 1747666800,
        end_ts: 1747702801,
        task_statuses: ['COMPLETED', 'IN_PROGRESS', 'FAILED'],
        ...filters,
      };
      await expect.poll(lastTwo).toEqual([
        [ownStatisticsApiPath, body],
        ['/statistics/getChargerStatistic', {...body, charger_id: 101}],
      ]);
    };
    await expectRequests({});

    // Two clicks can cause a request with `battery_swap` alone. Polling for the latest pair passes
    // over it and waits for both types.
    await getFilterChip(page, 'battery_swap').click();
    await getFilterChip(page, 'safety_check').click();
    await expectRequests({task_types: ['battery_swap', 'safety_check']});
    await expect(page.getByTestId(StatisticsFilters.view)).toContainText('2 applied');
    await expectAccessible(page);
    await page.getByTestId(StatisticsFilters.resetButton).click();
    await expectRequests({});
    await expect(getFilterChip(page, 'battery_swap')).toBeVisible();
  });
});

test('a manager opens the team statistics, then one worker, then one task on the map', async ({
  page,
  backend,
  openAs,
}) => {
  const summary = {
    total_completed_tasks: 1,
    average_task_per_hour: 1,
    total_in_progress_tasks: 0,
    total_failed_tasks: 0,
  };
  const task = {
    total_tasks: 0,
    total_tasks_completed_in_period: 2,
    total_tasks_failed_in_period: 0,
    total_tasks_in_progress_in_period: 0,
    total_tasks_created_in_period: 0,
    total_tasks_opened_before_period: 0,
  };
  const team = (completed: number) => ({
    code: 0,
    data: {
      summary: {...summary, total_completed_tasks: completed},
      per_task: {collect: task},
      chargers_performance: [],
    },
  });
  backend.patchState({task_sessions: {90001: {charger_id: 101}}});
  // The first request gets 111 after two seconds and the second gets 222 at once, so the answers
  // arrive in reverse order.
  backend.scriptResponse({path: teamStatisticsApiPath, delayMs: 2000, reply: team(111)});
  backend.scriptResponse({path: teamStatisticsApiPath, reply: team(222)});
  await openAs('admin');
  await openStatistics(page);
  await page.getByTestId($tid.screens.StatisticsStartScreen.chargerStatisticsButton).click();
  // The slow request must have reached the backend before the filter changes. Otherwise, the
  // filtered request could take the delayed reply.
  await expect.poll(() => backend.getRequests(teamStatisticsApiPath).length).toBe(1);
  await getFilterChip(page, 'collect').click();
  const completed = page.getByTestId(CityStatisticsSummary.completed);
  await expect(completed).toHaveText('222');
  // `task` has 2 completed and 0 failed tasks, which makes 2 / (2 + 0) = 100%.
  await expect(page.getByText('2 / 0 (100%)')).toBeVisible();
  // Outlasts the delay of 2000 ms, so the outdated 111 has had time to arrive. It must not replace
  // the 222 of the current filter.
  await page.waitForTimeout(2500);
  await expect(completed).toHaveText('222');

  // The filters are unchanged, so the old figures still apply after a failed refresh. They stay
  // both behind the dialog and after it is closed.
  backend.scriptResponse({path: teamStatisticsApiPath, reply: {code: 500, message: 'DOWN'}});
  await page.getByLabel('Refresh').click();
  await expect(page.getByTestId(Dialog.view)).toBeVisible();
  await expect(completed).toHaveText('222');
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await expect(completed).toHaveText('222');

  // The same figures must not appear below other filters.
  backend.scriptResponse({path: teamStatisticsApiPath, reply: {code: 500, message: 'DOWN'}});
  await getFilterChip(page, 'safety_check').click();
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await expect(completed).toHaveCount(0);

  await page.getByTestId(StatisticsFilters.resetButton).click();
  const worker = (name: string) => page.getByTestId(`${CityStatisticsChargerPerformance.item}.${name}`);
  await expect(worker('Nora Dahl')).toContainText('Last action 2 months ago');
  await expect(worker('User #109')).toBeVisible();
  await expectAccessible(page);
  await worker('Milda Rask').click();
  const historyRow = page.getByTestId(new RegExp(`^${ChargerStatisticsTaskHistory.historyItem}`)).first();
  // Without `reply`, the backend gives its usual answer, only 20 seconds late. That lets the test
  // go back while the details are still loading.
  backend.scriptResponse({path: taskDetailApiPath, delayMs: 20_000});
  await historyRow.click();
  await expect.poll(() => backend.getRequests(taskDetailApiPath).length).toBe(1);
  // Screens below the current one can stay in the page with back buttons of their own, so the last
  // visible one is used. The short timeout makes the test fail soon if loading blocks the way
  // back.
  await page.getByLabel('Back').filter({visible: true}).last().click({timeout: 5000});
  // The delayed reply is used up, so this second visit loads without the delay, even though the
  // first one was broken off.
  await historyRow.click();
  await expect(page.getByTestId($tid.screens.SessionItemDetailScreen.charger)).toContainText('Milda Rask');
  await expect(page.getByTestId($tid.screens.SessionItemDetailScreen.map).locator('canvas')).toBeVisible();
  await expectAccessible(page);
});

test('a task appears in the history of the worker immediately and is not shown to the next worker', async ({
  page,
  backend,
  openAs,
}) => {
  backend.reset({scenario: 'vehicles-0'});
  backend.patchState({vehicles: {11: {vehicle_id: 11, uuid: '123-456', name: 'V1'}}});
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await page.getByTestId($tid.components.VehicleActionButton.collectButton).click();
  await expect(page.getByText('123-456 collected')).toBeVisible();
  await openStatistics(page);
  const row = page.getByTestId(new RegExp(`^${ChargerStatisticsTaskHistory.historyItem}`)).filter({hasText: '123-456'});
  await expect(row).toContainText('In progress');
  await expect(page.getByTestId(ChargerStatisticsTaskHistory.date).first()).toHaveText('Today');

  // Undo the collection with a direct request to the backend, because the banner with the undo button is no longer
  // visible.
  const undone = await page.request.post('/__virtual/didodovazaz/collect/cancel', {
    headers: {authorization: `Bearer ${backend.accessTokens.issue(101)}`},
    data: {vehicle_uuid: '123-456'},
  });
  expect(await undone.json()).toMatchObject({code: 0});
  await page.getByLabel('Refresh').click();
  await expect(row).toHaveCount(0);

  await openMenu(page);
  await page.getByTestId(MenuView.items.logout).click();
  // Registered before the login so that the next worker gets no statistics. Any figures on the
  // screen would then be left over from the previous worker. Five uses cover repeated requests.
  backend.scriptResponse({path: ownStatisticsApiPath, times: 5, reply: {code: 500, message: 'DOWN'}});
  await login(page, 'advanced_contractor');
  await openStatistics(page);
  await expect(page.getByTestId(Dialog.view)).toBeVisible();
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId($tid.components.AppBarButton.title)).toHaveText('Nora Dahl');
  await expect(page.getByTestId(ChargerStatisticsSummary.view)).toHaveCount(0);
});

test('the model filter contains the vehicle models of the current city', async ({page, backend, openAs}) => {
  // The first opening of the statistics takes `old_city` and the next one `new_city`. The old chip
  // must go, so the app has to replace the list rather than extend it.
  for (const model of ['old_city', 'new_city']) {
    backend.scriptResponse({path: '/statistics/getVehicleModels', reply: {code: 0, data: {models: [model]}}});
  }
  await openAs('contractor');
  await openStatistics(page);
  await expect(getFilterChip(page, 'old_city')).toBeVisible();
  await openSettings(page);
  await openStatistics(page);
  await expect(getFilterChip(page, 'new_city')).toBeVisible();
  await expect(getFilterChip(page, 'old_city')).toHaveCount(0);
});

test('a long history only renders rows near the visible area and can be scrolled to the end', async ({
  page,
  backend,
  openAs,
}) => {
  const toTask = (task_id: number) => ({
    task_id,
    task_type: 'collect',
    task_status: 'COMPLETED',
    vehicle_uuid: '123-456',
    vehicle_model: 'es_max',
  });
  // The IDs run from 1 to 500. The first date gets 1 to 300 and the second gets 301 to 500, so the
  // row with ID 500 is the last one.
  const tasks = Array.from({length: 500}, (_, index) => toTask(index + 1));
  const statistics = {
    summary: {total_completed_tasks: 500, average_task_per_hour: 1, hours_worked: 1},
    per_task: {},
    per_task_breakdown: {},
    session_history: {'03-02-2024': tasks.slice(0, 300), '03-01-2024': tasks.slice(300)},
  };
  backend.scriptResponse({path: ownStatisticsApiPath, times: 5, reply: {code: 0, data: statistics}});
  await openAs('contractor');
  await openStatistics(page);
  const rows = page.getByTestId(new RegExp(`^${ChargerStatisticsTaskHistory.historyItem}`));
  await expect(rows.first()).toBeAttached();
  const last = page.getByTestId(`${ChargerStatisticsTaskHistory.historyItem}.500`);
  // Rows are rendered while scrolling, so the height can change after a jump to the end. The jump
  // is repeated until the last row is in view, with 200 ms per try.
  await expect(async () => {
    await page
      .getByTestId($tid.components.ChargerStatisticsData.scrollView)
      .evaluate(element => void (element.scrollTop = element.scrollHeight));
    await expect(last).toBeInViewport({timeout: 200});
  }).toPass();
  expect(await rows.count()).toBeLessThan(300);
  await expectAccessible(page);
});
