import {StateObservable} from 'redux-observable';
import {from, lastValueFrom, NEVER, toArray} from 'rxjs';

import {VehicleTaskStatus} from '../../../gen/didodoVazaz/enums/VehicleTaskStatus';
import {SessionActions} from '../../../session/SessionActions';
import {NetworkRequestState} from '../../helpers/requestState';
import {runEpicMarbles} from '../../helpers/runEpicMarbles';
import type {RootState} from '../../rootState';
import {resetOnWorkerChange, restartOnWorkerChange} from '../../store/resetOnWorkerChange';
import {statisticsEpic} from '../epics';
import {
  getBacklogAction,
  getMechanicCityStatistics,
  getMechanicRepairSession,
  getMechanicStatistics,
} from '../mechanic/actions';
import {statisticsReducer} from '../reducer';
import {
  dismissChargerStatisticsError,
  getChargerCityStatisticsAsync,
  getChargerPersonalStatisticsAsync,
  getChargerSessionDetailAsync,
  getChargerStatisticsAsync,
  getStatisticsVehicleModelsAsync,
  setChargerStatisticsTimeRange,
} from './actions';
import {chargerStatisticsEpic} from './epics';
import {toCityStatisticsRequest, WorkerType} from './filters';
import {
  selectChargerSessionDetailData,
  selectChargerSessionDetailIsLoading,
  selectChargerStatistics,
  selectChargerStatisticsData,
  selectChargerStatisticsError,
  selectChargerStatisticsIsLoading,
  selectVehicleModels,
} from './selectors';

const getStateAfterActions = (...actions: {type: string}[]) => {
  const statistics = actions.reduce(
    resetOnWorkerChange({reducer: statisticsReducer}).reducer,
    undefined as unknown as ReturnType<typeof statisticsReducer>,
  );
  return {statistics} as RootState;
};
const error = new Error('NO');
const createStatisticsRequestAction = (charger_id: number) =>
  getChargerStatisticsAsync.request({
    charger_id,
    start_ts: 1,
    end_ts: 2,
    task_statuses: [VehicleTaskStatus.COMPLETED],
  });
const createStatisticsSuccessAction = (charger_id: number, figure = 1) =>
  getChargerStatisticsAsync.success({charger_id, statistics: {summary: {hours_worked: figure}} as never});

it('keeps the statistics of a worker during a reload and after a failure', () => {
  const loading = getStateAfterActions(
    createStatisticsRequestAction(7),
    createStatisticsSuccessAction(7),
    createStatisticsRequestAction(7),
  );
  expect(selectChargerStatisticsIsLoading(loading, 7)).toBe(true);
  expect(selectChargerStatistics(loading, 7)).toEqual({summary: {hours_worked: 1}});

  const failed = getStateAfterActions(
    createStatisticsRequestAction(7),
    createStatisticsSuccessAction(7),
    createStatisticsRequestAction(7),
    getChargerStatisticsAsync.failure({charger_id: 7, error}),
  );
  expect(selectChargerStatisticsData(failed, 7)).toEqual({
    networkState: NetworkRequestState.ERROR,
    error,
    statistics: {summary: {hours_worked: 1}},
  });
  const dismissed = getStateAfterActions(dismissChargerStatisticsError(8));
  expect(selectChargerStatisticsData(dismissed, 8)).toEqual({
    networkState: NetworkRequestState.NOT_REQUESTED,
    error: null,
  });
  expect([selectChargerStatistics(dismissed, 8), selectChargerStatisticsError(dismissed, 9)]).toEqual([null, null]);
});

it('clears the task details and the vehicle models on the next request', () => {
  const state = getStateAfterActions(
    getChargerSessionDetailAsync.success({task_id: 7, detail: {vehicle_uuid: '1'} as never}),
    getChargerSessionDetailAsync.request({task_id: 7}),
    getStatisticsVehicleModelsAsync.success({models: ['cobra']}),
    getStatisticsVehicleModelsAsync.request(),
  );
  expect(selectChargerSessionDetailData(state, 7)).toEqual({
    networkState: NetworkRequestState.NOT_REQUESTED,
    error: null,
    detail: null,
  });
  expect(selectChargerSessionDetailIsLoading(state, 7)).toBe(false);
  expect(selectVehicleModels(state)).toBeUndefined();
});

it('resets everything on logout, and ignores pending responses', () => {
  const logout = SessionActions.logoutAsync.success();
  expect(getStateAfterActions(createStatisticsSuccessAction(7), setChargerStatisticsTimeRange([1, 2]), logout)).toEqual(
    getStateAfterActions(logout),
  );
  runEpicMarbles(({hot, cold, run, expectObservable}) => {
    const serverApi = {rentalOrderCharger: {statisticsGetCityStatisticV2: () => cold('--(a|)', {a: {}})}};
    const request = getChargerCityStatisticsAsync.request({start_ts: 1, end_ts: 2});
    expectObservable(
      run(restartOnWorkerChange([chargerStatisticsEpic]), hot('rx', {r: request, x: logout}), {}, {serverApi}),
    ).toBe('');
  });
});

it.each([
  [undefined, {}],
  [[], {}],
  [[WorkerType.IN_HOUSE], {is_in_house_worker: true}],
  [[WorkerType.THREE_PL], {is_in_house_worker: false}],
  [[WorkerType.THREE_PL, WorkerType.IN_HOUSE], {}],
])('rounds the period to full seconds, and converts the worker types %j to %j', (worker_type, expected) => {
  const filters = {task_types: [], vehicle_models: [], worker_type};
  expect(toCityStatisticsRequest(12_700, 20_300, filters)).toEqual({start_ts: 12, end_ts: 21, ...expected});
  expect(toCityStatisticsRequest(12_000, 20_000, filters)).toMatchObject({start_ts: 12, end_ts: 20});
});

const invalidResponses = [{}, {summary: {}, per_task: {}, session_history: []}, undefined];

it.each(invalidResponses)('fails if the response is %j, because screens could not render it', async response => {
  const period = {start_ts: 1, end_ts: 2};
  const requests = [
    getChargerCityStatisticsAsync.request(period),
    createStatisticsRequestAction(7),
    getChargerPersonalStatisticsAsync.request({...period, task_statuses: []}),
    getChargerSessionDetailAsync.request({task_id: 7}),
    getMechanicCityStatistics.request(period),
    getMechanicStatistics.request({mechanic_id: 7, ...period}),
    getMechanicRepairSession.request({service_action_id: 7}),
    // An empty backlog is valid for past periods, so this request fails only if there's no response at all.
    ...(response ? [] : [getBacklogAction.request({end_ts: 2})]),
  ];
  const rentalOrderCharger = new Proxy({}, {get: () => async () => response});
  const state$ = new StateObservable(NEVER, {} as RootState);
  const outcome$ = statisticsEpic(from(requests), state$, {serverApi: {rentalOrderCharger}} as never);
  const types = (await lastValueFrom(outcome$.pipe(toArray()))).map(({type}) => type);
  expect(types.filter(type => type.endsWith('_SUCCESS'))).toEqual([]);
  expect(types).toHaveLength(requests.length);
});
