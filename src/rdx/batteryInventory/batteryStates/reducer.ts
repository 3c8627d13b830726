import omit from 'lodash/omit';
import {combineReducers, type Reducer} from 'redux';

import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import type {
  BatteryIssueListItem,
  BatteryOption,
  BatterySummaryRecord,
  FailedBattery,
} from '../../../gen/didodoVazaz/records/Battery';
import {errorDismissedAction} from '../../failures/actions';
import type {ActionCreator, AsyncActionCreators} from '../../helpers/actions';
import {createReducer, keepIfEqual, on, requestHandlers} from '../../helpers/reducers';
import {initialRequestState, NetworkRequestState, type RequestSlice} from '../../helpers/requestState';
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
import type {BatteriesAnswer, BatteriesRequest, BatteryDetails, BatterySummary} from './types';

interface TrackedRequest {
  requestError: Error | null;
  requestState: NetworkRequestState;
}

interface Lookup<Battery> extends TrackedRequest {
  data: Battery | null;
  scannedCode: string | null;
}

export interface SendState<Battery> extends TrackedRequest {
  /** What the last request was about. */
  batteries: Battery[];
  failedBatteries: FailedBattery[];
  /** The worker has read what has failed. Not a clear, so that the next try still knows what this one may have done. */
  isTold: boolean;
}

interface OptionsState extends TrackedRequest {
  data: BatteryOption[] | null;
}

const notRequested: TrackedRequest = {requestError: null, requestState: NetworkRequestState.NOT_REQUESTED};
const started: TrackedRequest = {requestError: null, requestState: NetworkRequestState.STARTED};
const succeeded: TrackedRequest = {requestError: null, requestState: NetworkRequestState.SUCCESS};
const failed = (requestError: Error): TrackedRequest => ({requestError, requestState: NetworkRequestState.ERROR});

function createLookupReducer<Answer, Record extends BatterySummaryRecord>(
  asyncAction: AsyncActionCreators<{scannedCode: string}, Answer>,
  getRecord: (answer: Answer) => Record,
  dismissErrorAction: ActionCreator<void>,
  {clear = [], reload = []}: {clear?: ActionCreator<void>[]; reload?: ActionCreator<Answer>[]},
): Reducer<Lookup<Record & {scanned_code: string}>> {
  type State = Lookup<Record & {scanned_code: string}>;
  const initialState: State = {data: null, scannedCode: null, ...notRequested};
  return createReducer<State>(initialState, [
    on(asyncAction.request, ({data, scannedCode: previousCode}, {scannedCode}) => ({
      ...started,
      data: scannedCode === previousCode ? data : null,
      scannedCode,
    })),
    on(asyncAction.success, ({scannedCode}, answer) => ({
      ...succeeded,
      data: {...getRecord(answer), scanned_code: scannedCode!},
      scannedCode,
    })),
    on(asyncAction.failure, (state, error) => ({...state, ...failed(error)})),
    on(dismissErrorAction, state => ({...state, requestError: null})),
    on(clear, () => initialState),
    on(reload, (state, answer) => {
      const record = getRecord(answer);
      return state.data?.battery_state.battery_id === record.battery_state.battery_id
        ? {...state, data: keepIfEqual(state.data, {...record, scanned_code: state.data.scanned_code})}
        : state;
    }),
  ]);
}

function createSendReducer<Battery extends BatteriesRequest['batteries'][number]>(
  asyncAction: AsyncActionCreators<BatteriesRequest<Battery>, BatteriesAnswer<Battery>>,
): Reducer<SendState<Battery>> {
  const initialState: SendState<Battery> = {batteries: [], ...notRequested, failedBatteries: [], isTold: false};
  return createReducer<SendState<Battery>>(initialState, [
    on(asyncAction.request, (_, {batteries}) => ({...initialState, ...started, batteries})),
    on(asyncAction.success, (state, {failed_batteries: failedBatteries}) => ({
      ...state,
      ...succeeded,
      failedBatteries,
    })),
    on(asyncAction.failure, (state, error) => ({...state, ...failed(error)})),
    on(asyncAction.clearOn as ActionCreator<void>[], () => initialState),
    on(errorDismissedAction, (state, told) =>
      told === state.requestError || told === state.failedBatteries ? {...state, isTold: true} : state,
    ),
  ]);
}

/** The options stay for good once they are known. */
const createOptionsReducer = <Answer>(
  asyncAction: AsyncActionCreators<void, Answer>,
  getOptions: (answer: Answer) => BatteryOption[],
  dismissErrorAction: ActionCreator<void>,
): Reducer<OptionsState> =>
  createReducer<OptionsState>({data: null, ...notRequested}, [
    on(asyncAction.request, state => ({...state, requestState: NetworkRequestState.STARTED})),
    on(asyncAction.success, (_, answer) => ({...succeeded, data: getOptions(answer)})),
    on(asyncAction.failure, (state, error) => ({...state, ...failed(error)})),
    on(dismissErrorAction, state => ({...state, requestError: null})),
  ]);

/**
 * Keyed by battery id. Whole numbers come first in such an object, in their own order, then the other ids as they were
 * added: the order of every list and every request.
 */
type BatteriesToChange = Record<string, BatterySummary | BatteryDetails>;

const moveTo =
  (state: BatteryState) =>
  (map: BatteriesToChange, {batteries, failed_batteries}: BatteriesAnswer): BatteriesToChange => {
    const failedIds = new Set(failed_batteries.map(({battery_id}) => battery_id));
    const moved = batteries.flatMap(({battery_id: id}) => {
      const battery = map[id];
      return battery && !failedIds.has(id)
        ? [[id, {...battery, battery_state: {...battery.battery_state, state}}] as const]
        : [];
    });
    return moved.length ? {...map, ...Object.fromEntries(moved)} : map;
  };

const batteriesToChangeReducer = createReducer<BatteriesToChange>({}, [
  on(addBatteryToChangeAction, (map, battery) => ({...map, [battery.battery_state.battery_id]: battery})),
  on(removeBatteryToChangeAction, (map, {batteryId}) => (batteryId in map ? omit(map, [batteryId]) : map)),
  on(clearBatteriesToChangeAction, () => ({})),
  on(sendBatteriesToChargeAsyncAction.success, moveTo(BatteryState.BEING_CHARGED)),
  on(putBatteriesOnHoldAsyncAction.success, moveTo(BatteryState.BEING_ON_HOLD)),
  on(sendBatteriesToServiceAsyncAction.success, moveTo(BatteryState.SENT_TO_SERVICE)),
  on(sendBatteriesToServicedAsyncAction.success, moveTo(BatteryState.SERVICED)),
  on(sendBatteriesToRecycleAsyncAction.success, moveTo(BatteryState.RECYCLED)),
]);

type IssueListState = RequestSlice<{issues: BatteryIssueListItem[]}, {battery_id: string}>;

const batteryIssueListReducer = createReducer<IssueListState>(initialRequestState, [
  on([loadBatteryIssueListAsyncAction.request], () => initialRequestState),
  on(loadBatteryIssueListAsyncAction.cancel, () => initialRequestState),
  ...requestHandlers(loadBatteryIssueListAsyncAction),
]);

export const batteryInventoryBatteryStatesReducer = combineReducers({
  batterySummary: createLookupReducer(
    loadBatterySummaryAsyncAction,
    ({battery_state}) => battery_state,
    dismissLoadBatterySummaryErrorAction,
    {clear: [clearBatterySummaryAction]},
  ),
  batteryDetails: createLookupReducer(
    startBatteryTriageAsyncAction,
    ({battery_details}) => battery_details,
    dismissLoadBatteryDetailsErrorAction,
    {reload: [reloadBatteryDetailsAsyncAction.success]},
  ),
  batteriesToChange: batteriesToChangeReducer,
  sendBatteriesToCharge: createSendReducer(sendBatteriesToChargeAsyncAction),
  putBatteriesOnHold: createSendReducer(putBatteriesOnHoldAsyncAction),
  sendBatteriesToService: createSendReducer(sendBatteriesToServiceAsyncAction),
  sendBatteriesToServiced: createSendReducer(sendBatteriesToServicedAsyncAction),
  sendBatteriesToRecycle: createSendReducer(sendBatteriesToRecycleAsyncAction),
  repairTypes: createOptionsReducer(
    loadBatteryRepairTypesAsyncAction,
    ({types}) => types,
    dismissLoadBatteryRepairTypesErrorAction,
  ),
  recycleReasons: createOptionsReducer(
    loadBatteryRecycleReasonsAsyncAction,
    ({reasons}) => reasons,
    dismissLoadBatteryRecycleReasonsErrorAction,
  ),
  batteryIssueList: batteryIssueListReducer,
});
