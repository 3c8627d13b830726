import {HttpClientError} from '../../http/HttpClientError';
import {renderHookInApp} from '../../testing/renderInApp';
import {collectVehicleAsyncAction} from '../collection/collectVehicle/actions';
import {
  onStreetRepairCancelAsyncAction,
  onStreetRepairSetVehicleUuidAction,
} from '../collection/onStreetRepair/actions';
import {
  selectOnStreetRepairCancelError,
  selectOnStreetRepairCancelInProgress,
  selectOnStreetRepairCancelSuccessful,
} from '../collection/onStreetRepair/selectors';
import {
  confirmIssuesReportAction,
  reportIssuesAsyncActions,
  setIssueReportsAction,
  setVehicleToReportIssuesAction,
} from './actions';
import {
  selectIsVehicleIssuesReportInProgress,
  selectIsVehicleIssuesReportSucceed,
  selectVehicleIssues,
  selectVehicleIssuesReportError,
} from './selectors';

const vehicle_uuid = '123-456';
const vehicle_issues = [{vehicle_issue_category_id: 'motor' as const}];
const issueSelectionActions = [
  setVehicleToReportIssuesAction({vehicle_uuid}),
  setIssueReportsAction({vehicle_uuid, vehicle_issues}),
];

function start(rentalOrderCharger: object) {
  const {store, dispatch, dispatched} = renderHookInApp(() => null, {
    actions: issueSelectionActions,
    serverApi: {rentalOrderCharger},
  });
  const flushPromises = () => new Promise(resolve => setTimeout(resolve));
  return {
    store,
    dispatch,
    settle: flushPromises,
    typesAfter: (from: number) => dispatched.slice(from).map(({type}) => type),
  };
}

it.each([
  [true, 'success', [collectVehicleAsyncAction.success.type]],
  [false, 'success', []],
  [true, 'failure', [collectVehicleAsyncAction.failure.type]],
  [false, 'failure', []],
] as const)('with to_collect %s, a %s dispatches the right collect action', async (to_collect, end, followers) => {
  const serviceReportIssues = jest.fn(async () => {
    if (end === 'failure') throw new Error('NO');
  });
  const {dispatch, settle: flushPromises, typesAfter} = start({serviceReportIssues});
  dispatch(confirmIssuesReportAction({vehicle_uuid, to_collect}));
  await flushPromises();
  expect(serviceReportIssues.mock.calls).toEqual([[{vehicle_uuid, to_collect, vehicle_issues}]]);
  expect(typesAfter(2).slice(0, 1 + followers.length)).toEqual([reportIssuesAsyncActions[end].type, ...followers]);
});

it('resets when issues are selected again, and ignores results for other vehicles', () => {
  const {store, dispatch} = start({serviceReportIssues: () => new Promise(() => {})});
  const error = new Error('NO');
  dispatch(confirmIssuesReportAction({vehicle_uuid, to_collect: false}));
  dispatch(reportIssuesAsyncActions.success({vehicle_uuid: 'other'}));
  dispatch(reportIssuesAsyncActions.failure({vehicle_uuid: 'other', error}));
  expect(selectIsVehicleIssuesReportInProgress(store.getState())).toBe(true);
  dispatch(reportIssuesAsyncActions.failure({vehicle_uuid, error}));
  dispatch(reportIssuesAsyncActions.success({vehicle_uuid}));
  dispatch(setIssueReportsAction({vehicle_uuid, vehicle_issues}));
  expect(selectIsVehicleIssuesReportSucceed(store.getState())).toBe(false);
  expect(selectVehicleIssuesReportError(store.getState())).toBeUndefined();
  expect(selectVehicleIssues(store.getState(), vehicle_uuid)).toEqual(vehicle_issues);
  expect(selectVehicleIssues(store.getState(), 'other')).toEqual([]);
});

it('cancels the repair instead if the vehicle is being repaired, and ignores the response after a cancellation', async () => {
  const rejectCalls: ((error: Error) => void)[] = [];
  const onStreetRepairCancel = jest.fn(() => new Promise((_, reject) => rejectCalls.push(reject)));
  const {store, dispatch, settle: flushPromises} = start({onStreetRepairCancel});
  dispatch(onStreetRepairSetVehicleUuidAction(vehicle_uuid));
  dispatch(confirmIssuesReportAction({vehicle_uuid, to_collect: true}));
  expect(onStreetRepairCancel).toHaveBeenCalledWith({vehicle_uuid, to_collect: true, vehicle_issues});
  expect(selectOnStreetRepairCancelInProgress(store.getState())).toBe(true);
  dispatch(onStreetRepairCancelAsyncAction.cancel());
  rejectCalls[0]!(new Error('LATE'));
  await flushPromises();
  expect(selectOnStreetRepairCancelError(store.getState())).toBeUndefined();
});

it('ends the repair successfully if the server has processed a report with a lost response', async () => {
  const onStreetRepairCancel = jest
    .fn()
    .mockRejectedValueOnce(new HttpClientError.RequestError('LOST'))
    .mockRejectedValue(new Error('ACTION_IN_WRONG_STATE_FOR_THIS_ACTION'));
  const {store, dispatch, settle: flushPromises} = start({onStreetRepairCancel});
  dispatch(onStreetRepairSetVehicleUuidAction(vehicle_uuid));
  for (const [to_collect, isSuccessful] of [
    [true, false],
    [false, false],
    [true, true],
  ] as const) {
    dispatch(confirmIssuesReportAction({vehicle_uuid, to_collect}));
    await flushPromises();
    expect(selectOnStreetRepairCancelSuccessful(store.getState())).toBe(isSuccessful);
  }
});
