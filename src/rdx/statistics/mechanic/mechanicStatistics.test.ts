/*
 * Checks mechanic statistics from action to selector, without a real server. The first tests
 * replay actions through the statistics reducer and read the result with the selectors; the last
 * one also runs the epics on a marble timeline with a fake serverApi. Together they pin down which
 * data survives an error, which is dropped by a new request, and that a logout wipes the state and
 * stops a pending request.
 */
import {SessionActions} from '../../../session/SessionActions';
import {runEpicMarbles} from '../../helpers/runEpicMarbles';
import type {RootState} from '../../rootState';
import {resetOnWorkerChange, restartOnWorkerChange} from '../../store/resetOnWorkerChange';
import {statisticsReducer} from '../reducer';
import {
  dismissMechanicStatisticsError,
  getBacklogAction,
  getMechanicStatistics,
  getMechanicStatisticsFrozenRepairsAction,
  getMechanicStatisticsUsedSparePartsAction,
} from './actions';
import {mechanicStatisticsEpic} from './epics';
import {
  selectBacklog,
  selectBacklogError,
  selectFrozenRepairs,
  selectMechanicStatistics,
  selectMechanicStatisticsData,
  selectMechanicStatisticsFixedIssuesItems,
  selectMechanicStatisticsFixedIssuesTotal,
  selectMechanicStatisticsIsLoading,
  selectUsedSparePartsError,
  selectUsedSparePartsList,
} from './selectors';

/**
 * Folds the actions over the real reducer, wrapped so that a logout resets it. The undefined start
 * makes the reducers fall back to their initial state. Only the statistics part of RootState is
 * filled in, which is all that these selectors read.
 */
const getStateAfterActions = (...actions: {type: string}[]) => {
  const statistics = actions.reduce(
    resetOnWorkerChange({reducer: statisticsReducer}).reducer,
    undefined as unknown as ReturnType<typeof statisticsReducer>,
  );
  return {statistics} as RootState;
};
const error = new Error('NO');
const period = {start_ts: 1, end_ts: 2};
const statisticsRequestAction = getMechanicStatistics.request({mechanic_id: 7, ...period});
const statisticsSuccessAction = getMechanicStatistics.success({mechanic_id: 7, statistics: {summary: {}} as never});
const logout = SessionActions.logoutAsync.success();

it('keeps the statistics of a mechanic and the backlog after an error', () => {
  const failure = getMechanicStatistics.failure({mechanic_id: 7, error});
  expect(
    selectMechanicStatisticsIsLoading(getStateAfterActions(statisticsSuccessAction, statisticsRequestAction), 7),
  ).toBe(true);
  expect(
    selectMechanicStatisticsData(
      getStateAfterActions(statisticsRequestAction, statisticsSuccessAction, statisticsRequestAction, failure),
      7,
    ),
  ).toMatchObject({
    error,
    statistics: {summary: {}},
  });
  const dismissed = getStateAfterActions(
    statisticsSuccessAction,
    failure,
    dismissMechanicStatisticsError({mechanic_id: 7}),
  );
  expect(selectMechanicStatisticsData(dismissed, 7)).toMatchObject({error: null, statistics: {summary: {}}});

  // The backlog has one slot instead of an entry per id, so its failure is the bare error, and the
  // old backlog stays beside it.
  const backlog = getStateAfterActions(getBacklogAction.success({}), getBacklogAction.failure(error));
  expect([selectBacklog(backlog), selectBacklogError(backlog)]).toEqual([{}, error]);
});

it('clears a list and its error on the next request', () => {
  const {request, success, failure} = getMechanicStatisticsUsedSparePartsAction;
  const part = {item_id: '1', item_name: 'Bell', item_code: 'B', quantity: 1};
  const loaded = success({used_spare_parts: [part]});
  expect(selectUsedSparePartsList(getStateAfterActions(loaded))).toEqual([part]);
  expect(selectUsedSparePartsList(getStateAfterActions(loaded, request(period)))).toEqual([]);
  expect(selectUsedSparePartsError(getStateAfterActions(request(period), failure(error), request(period)))).toBeNull();
  // The reply to one request lacks its list, which is read as an empty array, while the fixed
  // issues, never requested, give null items and a total of 0.
  const empty = getStateAfterActions(getMechanicStatisticsFrozenRepairsAction.success({}));
  expect(selectFrozenRepairs(empty)).toEqual([]);
  expect(selectMechanicStatisticsFixedIssuesItems(empty)).toBeNull();
  expect(selectMechanicStatisticsFixedIssuesTotal(empty)).toBe(0);
});

it('uses only the latest response, and none after a logout', () => {
  expect(selectMechanicStatistics(getStateAfterActions(statisticsSuccessAction, logout), 7)).toBeNull();
  runEpicMarbles(({hot, cold, run, expectObservable}) => {
    const serverApi = {
      rentalOrderCharger: {
        // Each fake call answers two frames after its request and echoes mechanic_id, which shows
        // whose response came through.
        mechanicStatisticV2UsedParts: ({mechanic_id}: {mechanic_id?: number}) =>
          cold('--(a|)', {a: {mechanic: {id: mechanic_id}}}),
      },
    };
    const {request, success} = getMechanicStatisticsUsedSparePartsAction;
    const actions = {a: request({...period, mechanic_id: 7}), b: request(period), x: logout};
    // Request a at frame 0 would be answered at 2, but b replaces it at 1 and is answered at 3,
    // with an undefined id. The second a starts at 5 and would be answered at 7; the logout at 6
    // stops it.
    expectObservable(
      run(restartOnWorkerChange([mechanicStatisticsEpic]), hot('ab---ax', actions), {}, {serverApi}),
    ).toBe('---s', {
      s: success({mechanic: {id: undefined}} as never),
    });
  });
});
