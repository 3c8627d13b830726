import {startTestBackend} from '../startTestBackend';

const backend = startTestBackend();
const {callApi} = backend;
const now = Math.floor(Date.now() / 1000);
const allTasksFilter = {start_ts: 0, end_ts: now, task_statuses: ['COMPLETED', 'IN_PROGRESS', 'FAILED']};

it('returns the same statistics to the worker and to a manager', async () => {
  const own = (await callApi('contractor', '/statistics/getPersonalStatistic', allTasksFilter)).data;
  const {start_ts, end_ts} = allTasksFilter;
  const team = (await callApi('admin', '/statistics/getCityStatistic/v2', {start_ts, end_ts})).data;
  expect(
    (await callApi('admin', '/statistics/getChargerStatistic', {...allTasksFilter, charger_id: 101})).data,
  ).toEqual(own);
  expect(team.chargers_performance.find(({id}: {id: number}) => id === 101)).toMatchObject(own.summary);

  const history = Object.values(own.session_history).flat() as {task_status: string}[];
  const completed = history.filter(({task_status}) => task_status === 'COMPLETED');
  expect(completed).toHaveLength(own.summary.total_completed_tasks);
  const sum = team.chargers_performance.reduce(
    (total: number, {total_completed_tasks}: {total_completed_tasks: number}) => total + total_completed_tasks,
    0,
  );
  expect(team.summary.total_completed_tasks).toBe(sum);
});

it('shows the statistics of other workers only to managers', async () => {
  const {start_ts, end_ts} = allTasksFilter;
  expect(await callApi('contractor', '/statistics/getCityStatistic/v2', {start_ts, end_ts})).toMatchObject({
    code: 1006,
  });
  expect(
    await callApi('contractor', '/statistics/getChargerStatistic', {...allTasksFilter, charger_id: 102}),
  ).toMatchObject({
    code: 1006,
  });
  expect(await callApi('contractor', '/statistics/getSessionDetail', {task_id: 1e9})).toMatchObject({
    message: 'TASK_NOT_FOUND',
  });
});

it('counts a task on the day it was resolved, and hours from the first to the last task of a day', async () => {
  const noon = new Date(2026, 2, 3, 12).getTime() / 1000;
  const task = (resolved_at: number, rest: object = {}) => ({charger_id: 101, resolved_at, ...rest});
  backend.controls.reset({
    state: {
      task_sessions: {
        90001: task(noon, {task_type: 'deploy', created_at: noon - 90_000}),
        90002: task(noon + 5400, {task_type: 'deploy'}),
        90003: task(noon + 86_400, {task_type: 'search', task_status: 'FAILED'}),
        90004: task(noon + 100 * 86_400, {started_at: noon}),
      },
    },
  });
  const period = {start_ts: noon - 60, end_ts: noon + 90_000};
  const {data} = await callApi('contractor', '/statistics/getPersonalStatistic', {...allTasksFilter, ...period});
  expect(data.summary).toEqual({total_completed_tasks: 2, average_task_per_hour: 1.3, hours_worked: 1.5});
  expect(Object.keys(data.session_history)).toEqual(['03-04-2026', '03-03-2026']);
  expect((await callApi('admin', '/statistics/getCityStatistic/v2', period)).data.per_task).toEqual({
    search: expect.objectContaining({total_tasks: 1, total_tasks_failed_in_period: 1}),
    deploy: expect.objectContaining({
      total_tasks: 2,
      total_tasks_completed_in_period: 2,
      total_tasks_opened_before_period: 1,
      total_tasks_created_in_period: 1,
    }),
  });
});
