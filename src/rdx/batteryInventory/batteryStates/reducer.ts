import difference from 'lodash/difference';
import mapValues from 'lodash/mapValues';
import omit from 'lodash/omit';
import {combineReducers, type Reducer} from 'redux';

import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import type {
  BatteryIssueListItem,
  BatteryOption,
  BatterySummaryRecord,
  FailedBattery,
} from '../../../gen/didodoVazaz/records/Battery';
import {isResponseLost} from '../../../http/isResponseLost';
import {errorDismissedAction} from '../../failures/actions';
import type {ActionCreator, AsyncActionCreators} from '../../helpers/actions';
import {createReducer, createRequestHandlers, keepPreviousIfEqual, on} from '../../helpers/reducers';
import {initialRequestState, NetworkRequestState, type RequestSlice} from '../../helpers/requestState';
import {batteryLoadDetailsForServiceAsyncAction} from '../maintenance/actions';
import {
  addBatteryToChangeAction,
  clearBatteriesToChangeAction,
  clearBatterySummaryAction,
  dismissLoadBatteryDetailsErrorAction,
  dismissLoadBatteryRecycleReasonsErrorAction,
  dismissLoadBatteryRepairTypesErrorAction,
  dismissLoadBatterySummaryErrorAction,
  loadBatteryIssueListAsyncAction,
  loadBatteryRecycleReasonsAsyncAction,
  loadBatteryRepairTypesAsyncAction,
  loadBatterySummaryAsyncAction,
  putBatteriesOnHoldAsyncAction,
  reloadBatteryDetailsAsyncAction,
  removeBatteryToChangeAction,
  sendBatteriesToChargeAsyncAction,
  sendBatteriesToRecycleAsyncAction,
  sendBatteriesToServiceAsyncAction,
  sendBatteriesToServicedAsyncAction,
  startBatteryTriageAsyncAction,
} from './actions';
import type {BatteryDetails, BatterySummary, ChangeBatteryStatesRequest, ChangeBatteryStatesResult} from './types';

interface RequestStatus {
  requestError: Error | null;
  requestState: NetworkRequestState;
}

interface BatteryLookupSlice<Battery> extends RequestStatus {
  data: Battery | null;
  scannedCode: string | null;
}

export interface ChangeBatteryStatesSlice<Battery> extends RequestStatus {
  /** Batteries in the last request. */
  batteries: Battery[];
  failedBatteries: FailedBattery[];
  /**
   * True once the worker has dismissed the error. Don't use a reset action for this: the next attempt needs the
   * previous request to detect batteries that have already been processed.
   */
  isFailureDismissed: boolean;
}

interface BatteryOptionsSlice extends RequestStatus {
  data: BatteryOption[] | null;
}

const notRequestedStatus: RequestStatus = {requestError: null, requestState: NetworkRequestState.NOT_REQUESTED};
const startedStatus: RequestStatus = {requestError: null, requestState: NetworkRequestState.STARTED};
const succeededStatus: RequestStatus = {requestError: null, requestState: NetworkRequestState.SUCCESS};
const failed = (requestError: Error): RequestStatus => ({requestError, requestState: NetworkRequestState.ERROR});

function createBatteryLookupReducer<Result, Record extends BatterySummaryRecord>(
  asyncAction: AsyncActionCreators<{scannedCode: string}, Result>,
  getRecord: (response: Result) => Record,
  dismissErrorAction: ActionCreator<void>,
  {resetOn = [], updateOn = []}: {resetOn?: ActionCreator<void>[]; updateOn?: ActionCreator<Result>[]},
): Reducer<BatteryLookupSlice<Record & {scanned_code: string}>> {
  type State = BatteryLookupSlice<Record & {scanned_code: string}>;
  const initialState: State = {data: null, scannedCode: null, ...notRequestedStatus};
  return createReducer<State>(initialState, [
    on(asyncAction.request, ({data, scannedCode: previousCode}, {scannedCode}) => ({
      ...startedStatus,
      data: scannedCode === previousCode ? data : null,
      scannedCode,
    })),
    on(asyncAction.success, ({scannedCode}, response) => ({
      ...succeededStatus,
      data: {...getRecord(response), scanned_code: scannedCode!},
      scannedCode,
    })),
    on(asyncAction.failure, (state, error) => ({...state, ...failed(error)})),
    on(dismissErrorAction, state => ({...state, requestError: null})),
    on(resetOn, () => initialState),
    on(updateOn, (state, response) => {
      const record = getRecord(response);
      return state.data?.battery_state.battery_id === record.battery_state.battery_id
        ? {...state, data: keepPreviousIfEqual(state.data, {...record, scanned_code: state.data.scanned_code})}
        : state;
    }),
  ]);
}

function createChangeBatteryStatesReducer<Battery extends ChangeBatteryStatesRequest['batteries'][number]>(
  asyncAction: AsyncActionCreators<ChangeBatteryStatesRequest<Battery>, ChangeBatteryStatesResult<Battery>>,
): Reducer<ChangeBatteryStatesSlice<Battery>> {
  const initialState: ChangeBatteryStatesSlice<Battery> = {
    batteries: [],
    ...notRequestedStatus,
    failedBatteries: [],
    isFailureDismissed: false,
  };
  return createReducer<ChangeBatteryStatesSlice<Battery>>(initialState, [
    on(asyncAction.request, (_, {batteries}) => ({...initialState, ...startedStatus, batteries})),
    on(asyncAction.success, (state, {failed_batteries: failedBatteries}) => ({
      ...state,
      ...succeededStatus,
      failedBatteries,
    })),
    on(asyncAction.failure, (state, error) => ({...state, ...failed(error)})),
    on(asyncAction.resetOn, () => initialState),
    // If the server has rejected some of the batteries, the dismissed error is the list of these batteries.
    on(errorDismissedAction, (state, dismissedError) =>
      dismissedError === state.requestError || dismissedError === state.failedBatteries
        ? {...state, isFailureDismissed: true}
        : state,
    ),
  ]);
}

/** Once loaded, the options are kept, even if a later request fails. */
const createBatteryOptionsReducer = <Result>(
  asyncAction: AsyncActionCreators<void, Result>,
  getOptions: (response: Result) => BatteryOption[],
  dismissErrorAction: ActionCreator<void>,
): Reducer<BatteryOptionsSlice> =>
  createReducer<BatteryOptionsSlice>({data: null, ...notRequestedStatus}, [
    on(asyncAction.request, state => ({...state, requestState: NetworkRequestState.STARTED})),
    on(asyncAction.success, (_, response) => ({...succeededStatus, data: getOptions(response)})),
    on(asyncAction.failure, (state, error) => ({...state, ...failed(error)})),
    on(dismissErrorAction, state => ({...state, requestError: null})),
  ]);

/**
 * Keyed by battery ID. Objects iterate integer keys first, in ascending order, then all other keys in insertion order.
 * Battery lists on the screen and in requests rely on this order.
 */
type BatteriesToChangeById = Record<string, BatterySummary | BatteryDetails>;

const getBatteryIds = (batteries: {battery_id: string}[]) => batteries.map(({battery_id}) => battery_id);

const createSetBatteryStatesHandler =
  (state: BatteryState) =>
  (map: BatteriesToChangeById, {batteries, failed_batteries}: ChangeBatteryStatesResult): BatteriesToChangeById => {
    const changedIds = difference(getBatteryIds(batteries), getBatteryIds(failed_batteries));
    if (!changedIds.some(id => id in map)) return map;
    return mapValues(map, (battery, id) =>
      changedIds.includes(id) ? {...battery, battery_state: {...battery.battery_state, state}} : battery,
    );
  };

/** Requests that change batteries, each with the new state of these batteries. */
const batteryStateChanges = [
  [sendBatteriesToChargeAsyncAction, BatteryState.BEING_CHARGED],
  [putBatteriesOnHoldAsyncAction, BatteryState.BEING_ON_HOLD],
  [sendBatteriesToServiceAsyncAction, BatteryState.SENT_TO_SERVICE],
  [sendBatteriesToServicedAsyncAction, BatteryState.SERVICED],
  [sendBatteriesToRecycleAsyncAction, BatteryState.RECYCLED],
] as const;

const batteriesToChangeReducer = createReducer<BatteriesToChangeById>({}, [
  on(addBatteryToChangeAction, (map, battery) => ({...map, [battery.battery_state.battery_id]: battery})),
  on(removeBatteryToChangeAction, (map, {batteryId}) => (batteryId in map ? omit(map, [batteryId]) : map)),
  on(clearBatteriesToChangeAction, () => ({})),
  ...batteryStateChanges.map(([{success}, state]) => on(success, createSetBatteryStatesHandler(state))),
]);

type SentBatteryStates = Partial<Record<string, BatteryState>>;

/**
 * New states of the batteries that the worker has sent to another state and not scanned again since, by battery ID.
 * Contains them as soon as the request is sent and keeps them after a lost response, because the server may have
 * processed the request.
 */
const sentBatteryStatesReducer = createReducer<SentBatteryStates>({}, [
  ...batteryStateChanges.map(([{request}, newState]) =>
    on(request, (states: SentBatteryStates, {batteries}) => ({
      ...states,
      ...Object.fromEntries(batteries.map(({battery_id}) => [battery_id, newState])),
    })),
  ),
  on(
    batteryStateChanges.map(([{success}]) => success),
    (states, {failed_batteries}) => omit(states, getBatteryIds(failed_batteries)),
  ),
  on(
    batteryStateChanges.map(([{failure}]) => failure),
    (states, error) => (isResponseLost(error) ? states : {}),
  ),
  on(
    [startBatteryTriageAsyncAction.success, batteryLoadDetailsForServiceAsyncAction.success],
    (states, {battery_details}) => omit(states, battery_details.battery_state.battery_id),
  ),
  on(loadBatterySummaryAsyncAction.success, (states, {battery_state: {battery_state}}) =>
    omit(states, battery_state.battery_id),
  ),
  // The response doesn't tell which battery was scanned. Reset all states, so that the worker can try again at once.
  on([startBatteryTriageAsyncAction.failure, loadBatterySummaryAsyncAction.failure], () => ({})),
]);

type BatteryIssueListSlice = RequestSlice<{issues: BatteryIssueListItem[]}, {battery_id: string}>;

const batteryIssueListReducer = createReducer<BatteryIssueListSlice>(initialRequestState, [
  on([loadBatteryIssueListAsyncAction.request, loadBatteryIssueListAsyncAction.cancel], () => initialRequestState),
  ...createRequestHandlers(loadBatteryIssueListAsyncAction),
]);

export const batteryInventoryBatteryStatesReducer = combineReducers({
  batterySummary: createBatteryLookupReducer(
    loadBatterySummaryAsyncAction,
    ({battery_state}) => battery_state,
    dismissLoadBatterySummaryErrorAction,
    {resetOn: [clearBatterySummaryAction]},
  ),
  batteryDetails: createBatteryLookupReducer(
    startBatteryTriageAsyncAction,
    ({battery_details}) => battery_details,
    dismissLoadBatteryDetailsErrorAction,
    {updateOn: [reloadBatteryDetailsAsyncAction.success]},
  ),
  batteriesToChange: batteriesToChangeReducer,
  sentBatteryStates: sentBatteryStatesReducer,
  sendBatteriesToCharge: createChangeBatteryStatesReducer(sendBatteriesToChargeAsyncAction),
  putBatteriesOnHold: createChangeBatteryStatesReducer(putBatteriesOnHoldAsyncAction),
  sendBatteriesToService: createChangeBatteryStatesReducer(sendBatteriesToServiceAsyncAction),
  sendBatteriesToServiced: createChangeBatteryStatesReducer(sendBatteriesToServicedAsyncAction),
  sendBatteriesToRecycle: createChangeBatteryStatesReducer(sendBatteriesToRecycleAsyncAction),
  repairTypes: createBatteryOptionsReducer(
    loadBatteryRepairTypesAsyncAction,
    ({types}) => types,
    dismissLoadBatteryRepairTypesErrorAction,
  ),
  recycleReasons: createBatteryOptionsReducer(
    loadBatteryRecycleReasonsAsyncAction,
    ({reasons}) => reasons,
    dismissLoadBatteryRecycleReasonsErrorAction,
  ),
  batteryIssueList: batteryIssueListReducer,
});
