import {startTestBackend} from '../startTestBackend';

const backend = startTestBackend();
const callApiAsGreta = (path: string, body: object) => backend.callApi('mechanic', path, body);
const callApiAsRosa = (path: string, body: object) => backend.callApi('all_rounder', path, body);

const vehicle_uuid = '123-456';
const vehicle_issue = {
  vehicle_issue_category_id: 'wheel_and_tires',
  vehicle_issue_subcategory_id: 'tire_front',
} as const;
const brakeCablePart = {item_id: '10102', item_code: 'BRK-CB', item_name: 'Brake cable', item_tag: 'Brakes'};
const getAllTimePeriod = () => ({start_ts: 0, end_ts: Math.ceil(Date.now() / 1000)});

it('reports the same totals in the overview, for each mechanic and in the lists', async () => {
  const period = getAllTimePeriod();
  const {summary, mechanic_performance_list: performance} = (await callApiAsGreta('/mechanic/statistic/city', period))
    .data;
  const sums: Record<string, number> = {};
  for (const {id, vehicles_repaired} of performance) {
    const {data} = await callApiAsGreta('/mechanic/statistic/personal', {...period, mechanic_id: id});
    expect(data.summary.vehicles_repaired).toBe(vehicles_repaired);
    for (const [key, count] of Object.entries(data.summary)) sums[key] = (sums[key] ?? 0) + (count as number);
  }
  expect(summary).toMatchObject(sums);
  expect(performance).toContainEqual(expect.objectContaining({id: 199, first_name: '', last_name: ''}));
  expect(performance.filter((one: object) => !('last_task_resolved_at' in one))).toMatchObject([{id: 103}]);

  const pieces = (items: {quantity: number}[]) => items.reduce((sum, {quantity}) => sum + quantity, 0);
  const load = async (list: string) => (await callApiAsGreta(`/mechanic/statistic/${list}`, period)).data;
  const issues = await load('fixedIssues');
  expect([issues.total, pieces(issues.fixed_issues)]).toEqual([summary.fixed_issues, summary.fixed_issues]);
  expect(pieces((await load('v2/usedParts')).used_spare_parts)).toBe(summary.used_spare_parts);
  expect(pieces((await load('missingParts')).missing_spare_parts)).toBe(summary.logged_missing_spare_parts);
  expect((await load('frozenRepairs')).session_history).toHaveLength(summary.vehicles_frozen_repairs);
});

it('credits each mechanic only with their own work on a repair that was paused', async () => {
  backend.controls.reset({
    scenario: 'vehicles-0',
    state: {
      repair_sessions: null,
      vehicles: {
        11: {
          vehicle_id: 11,
          uuid: vehicle_uuid,
          state: 'waiting_for_service',
          triage: {triage_complexity: 'easy'},
          vehicle_issues_to_resolve: [{...vehicle_issue, vehicle_issue_subcategory_name: 'Tire front'}],
        },
      },
    },
  });
  backend.controls.patchState({repair_sessions: {}});
  const logCables = (quantity: number) => ({vehicle_uuid, items: [{...brakeCablePart, quantity}]});
  const getCity = async () => (await callApiAsGreta('/mechanic/statistic/city', getAllTimePeriod())).data;
  const getBacklog = async (end_ts: number) =>
    (await callApiAsGreta('/mechanic/statistic/city/backlog', {end_ts})).data.vehicles_remain_in_service;

  await callApiAsGreta('/service/beingServiced', {vehicle_uuid});
  await callApiAsGreta('/service/usedSparePartReport/log', logCables(2));
  await callApiAsGreta('/service/pauseRepair', {vehicle_uuid});
  expect((await getCity()).summary).toMatchObject({vehicles_repaired: 0, vehicles_frozen_repairs: 1});
  expect(await getBacklog(Date.now() / 1000)).toMatchObject({total: 1, by_complexity: {easy: 1}});
  expect(await getBacklog(Date.now() / 1000 - 86_400)).toBeNull();

  await callApiAsRosa('/service/beingServiced', {vehicle_uuid});
  await callApiAsRosa('/service/usedSparePartReport/log', logCables(3));
  await callApiAsRosa('/service/missingSparePartReport/log', logCables(1));
  await callApiAsRosa('/service/resolveIssue', {vehicle_uuid, vehicle_issue});
  await callApiAsRosa('/service/toCollectedV2', {vehicle_uuid});

  expect((await getCity()).summary).toEqual({
    vehicles_repaired: 1,
    vehicles_repaired_success_sessions: 1,
    vehicles_repaired_fail_sessions: 0,
    vehicles_with_missing_spare_parts: 1,
    vehicles_frozen_repairs: 0,
    fixed_issues: 1,
    used_spare_parts: 3,
    logged_missing_spare_parts: 1,
  });
  const getSummary = async (mechanic_id: number) =>
    (await callApiAsGreta('/mechanic/statistic/personal', {...getAllTimePeriod(), mechanic_id})).data.summary;
  expect(await getSummary(105)).toMatchObject({vehicles_repaired: 0, used_spare_parts: 2, fixed_issues: 0});
  expect(await getSummary(110)).toMatchObject({vehicles_repaired: 1, used_spare_parts: 1, fixed_issues: 1});
});

it('rejects other roles, unknown mechanics and unknown repairs', async () => {
  const period = getAllTimePeriod();
  expect(await backend.callApi('contractor', '/mechanic/statistic/city', period)).toMatchObject({code: 1006});
  expect(await callApiAsGreta('/mechanic/statistic/personal', {...period, mechanic_id: 101})).toMatchObject({
    message: 'MECHANIC_NOT_FOUND',
  });
  expect(await callApiAsGreta('/mechanic/statistic/frozenRepairs', {...period, mechanic_id: 9999})).toMatchObject({
    message: 'MECHANIC_NOT_FOUND',
  });
  expect(await callApiAsGreta('/mechanic/statistic/repairSession', {service_action_id: 1e9})).toMatchObject({
    message: 'REPAIR_SESSION_NOT_FOUND',
  });
});
