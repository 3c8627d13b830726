import difference from 'lodash/difference';
import intersection from 'lodash/intersection';
import omit from 'lodash/omit';
import reject from 'lodash/reject';
import unionBy from 'lodash/unionBy';
import {combineReducers} from 'redux';

import type {VehicleModel} from '../../../gen/didodoVazaz/enums/VehicleModel';
import type {
  OpenMissingSparePartsReport,
  OpenUsedSparePartsReport,
  SparePart,
  TrackableSparePartParsedData,
} from '../../../gen/didodoVazaz/records/SparePart';
import type {SparePartReportItem} from '../../../gen/didodoVazaz/records/SparePartReportItem';
import {isResponseLost} from '../../../http/isResponseLost';
import type {ActionCreator, AsyncActionCreators, PayloadAction} from '../../helpers/actions';
import {createReducer, createRequestFieldHandlers, keepPreviousIfEqual, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {vehicleStateAsyncActions, vehicleStateForRepairAsyncActions} from '../vehicleAndReports/actions';
import {
  clearTrackableSparePartState,
  logTrackableSparePartUsage,
  type MissingSparePartsReportsUpdateRequest,
  parseTrackableSparePartScannedData,
  type ScannedVehicle,
  type SparePartCountChange,
  type SparePartCountMap,
  sparePartsActions as actions,
  type SparePartsLogRequest,
} from './actions';
import {mergeMissingSparePartItems} from './mergeMissingSparePartItems';

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;
const MAX_ACTIONS_LOG_LENGTH = 10;

export interface LoadState {
  isRequesting?: boolean;
  isSuccessful?: boolean;
  error?: Error;
}

interface ReportedCountsStatus {
  /** True if the counts have loaded since the last reset. */
  areCountsLoaded: boolean;
  /**
   * True if other workers may have changed the counts since they were loaded. Counts are sent as totals, so sending one
   * now would overwrite those changes.
   */
  areCountsStale: boolean;
}
const initialReportedCountsStatus: ReportedCountsStatus = {areCountsLoaded: false, areCountsStale: true};
const upToDateCountsStatus: ReportedCountsStatus = {areCountsLoaded: true, areCountsStale: false};

/** Fields shared by the lists of used and missing parts. */
interface SparePartListSlice extends LoadState {
  result: SparePart[];
  /** Most recent changes, newest last. */
  actionsLog: PayloadAction<SparePartCountChange>[];
  logSparePartNetworkState: NetworkRequestState;
  logSparePartError: Error | null;
}

type VehicleModelRequest = {vehicle_model: VehicleModel};
type SparePartCountField = 'usageCount' | 'missingCount';
type CountedSparePartListSlice<Key extends SparePartCountField> = SparePartListSlice & Record<Key, SparePartCountMap>;

const initialSparePartListState: SparePartListSlice = {
  result: [],
  actionsLog: [],
  logSparePartNetworkState: NOT_REQUESTED,
  logSparePartError: null,
};

const logRequestFieldNames = {requestState: 'logSparePartNetworkState', error: 'logSparePartError'} as const;

interface SparePartListActions {
  load: AsyncActionCreators<VehicleModelRequest, {list: SparePart[]}>;
  dismissLoadError: ActionCreator<void>;
  increase: ActionCreator<SparePartCountChange>;
  decrease: ActionCreator<SparePartCountChange>;
  set: ActionCreator<SparePartCountMap>;
  log: AsyncActionCreators<SparePartsLogRequest, SparePartsLogRequest>;
}

function createSparePartListHandlers<Key extends SparePartCountField, State extends CountedSparePartListSlice<Key>>(
  key: Key,
  {load, dismissLoadError, increase, decrease, set, log}: SparePartListActions,
) {
  const addCounts = (state: State, counts: SparePartCountMap): State => ({...state, [key]: {...state[key], ...counts}});
  const change =
    ({type}: {type: string}, difference: number) =>
    (state: State, payload: SparePartCountChange) => ({
      ...(payload.isCountStale
        ? state
        : addCounts(state, {[payload.id]: Math.max(0, (state[key][payload.id] ?? 0) + difference)})),
      actionsLog: [...state.actionsLog, {type, payload}].slice(-MAX_ACTIONS_LOG_LENGTH),
    });
  return [
    // Show a loading state only for the first load. During a reload, it would shift the list while the worker is
    // tapping on it.
    on(load.request, (state: State) => ({
      ...state,
      error: undefined,
      isRequesting: !state.isSuccessful,
    })),
    on(load.success, (state: State, {list}) => ({
      ...state,
      isRequesting: false,
      isSuccessful: true,
      result: keepPreviousIfEqual(state.result, list),
    })),
    // If a reload fails, the worker can keep using the existing list, so don't show an error.
    on(load.failure, (state: State, error) => ({
      ...state,
      isRequesting: false,
      error: state.isSuccessful ? undefined : error,
    })),
    on(dismissLoadError, (state: State) => ({...state, error: undefined})),
    on(increase, change(increase, 1)),
    on(decrease, change(decrease, -1)),
    on(set, (state: State, counts) => ({
      ...state,
      [key]: keepPreviousIfEqual<SparePartCountMap>(state[key], counts),
    })),
    on(log.success, (state: State, {items}) =>
      addCounts(state, Object.fromEntries(items.map(({item_id, quantity}) => [item_id, quantity]))),
    ),
    on(actions.clearAvailableSparePartsActionsLogAction, (state: State) => ({...state, actionsLog: []})),
  ];
}

type AvailableSparePartListSlice = CountedSparePartListSlice<'usageCount'>;
export const initialAvailableSparePartListState: AvailableSparePartListSlice = {
  ...initialSparePartListState,
  usageCount: {},
};

export const availableSparePartListReducer = createReducer(initialAvailableSparePartListState, [
  ...createSparePartListHandlers<'usageCount', AvailableSparePartListSlice>('usageCount', {
    load: actions.loadAvailableSpareParts,
    dismissLoadError: actions.dismissAvailableSparePartsErrorAction,
    increase: actions.increaseUsage,
    decrease: actions.decreaseUsage,
    set: actions.setUsageCount,
    log: actions.logAvailableSparePart,
  }),
  ...createRequestFieldHandlers(initialAvailableSparePartListState, actions.logAvailableSparePart, {
    ...logRequestFieldNames,
    dismissErrorOn: [actions.dismissLogAvailableSparePartError, actions.dismissLogAvailableSparePartState],
  }),
  on(actions.clearUsageCount, state => ({...state, usageCount: {}})),
]);

/**
 * The counts of missing parts are loaded with the vehicle's record, while the counts of used parts have their own
 * request.
 */
interface MissingSparePartListSlice extends CountedSparePartListSlice<'missingCount'>, ReportedCountsStatus {
  /** Error from the last attempt to reload the counts. */
  countsError?: Error;
  validationState: NetworkRequestState;
  validationError: Error | null;
}
export const initialMissingSparePartListState: MissingSparePartListSlice = {
  ...initialSparePartListState,
  missingCount: {},
  ...initialReportedCountsStatus,
  validationState: NOT_REQUESTED,
  validationError: null,
};

export const missingSparePartListReducer = createReducer(initialMissingSparePartListState, [
  ...createSparePartListHandlers<'missingCount', MissingSparePartListSlice>('missingCount', {
    load: actions.getMissingSparePartsList,
    dismissLoadError: actions.dismissMissingSparePartsErrorAction,
    increase: actions.increaseMissingCount,
    decrease: actions.decreaseMissingCount,
    set: actions.setMissingCount,
    log: actions.logMissingSparePart,
  }),
  ...createRequestFieldHandlers(initialMissingSparePartListState, actions.logMissingSparePart, {
    ...logRequestFieldNames,
    dismissErrorOn: [actions.dismissLogMissingSparePartError, actions.dismissLogMissingSparePartState],
  }),
  ...createRequestFieldHandlers(initialMissingSparePartListState, actions.logMissingSparePartValidation, {
    requestState: 'validationState',
    error: 'validationError',
    dismissErrorOn: actions.dismissMissingSparePartValidation,
    hasCustomReset: true,
  }),
  on(getVehicleDetailsAsyncAction.request, (state, {isVehicleStateRequired}) =>
    isVehicleStateRequired ? {...state, areCountsStale: true, countsError: undefined} : state,
  ),
  on(vehicleStateAsyncActions.request, state => ({...state, areCountsStale: true, countsError: undefined})),
  // The counts are part of the vehicle's record, which is requested only after the vehicle's details have loaded. If
  // the details fail to load, the counts stay stale, so store the error.
  on(getVehicleDetailsAsyncAction.failure, (state, {error}) =>
    state.areCountsStale && !state.countsError ? {...state, countsError: error} : state,
  ),
  on(vehicleStateAsyncActions.failure, (state, countsError) => ({...state, countsError})),
  on([vehicleStateAsyncActions.success, vehicleStateForRepairAsyncActions.success], state => ({
    ...state,
    ...upToDateCountsStatus,
  })),
]);

interface OpenUsedSparePartsReportSlice extends Omit<LoadState, 'isSuccessful'>, ReportedCountsStatus {
  result: OpenUsedSparePartsReport | null;
}
export const initialOpenUsedReportListState: OpenUsedSparePartsReportSlice = {
  result: null,
  ...initialReportedCountsStatus,
};

export const openUsedReportListReducer = createReducer(initialOpenUsedReportListState, [
  on(actions.loadOpenUsedReportList.request, (state, {isAfterLog}) => ({
    ...omit(state, 'error'),
    isRequesting: true,
    areCountsStale: state.areCountsStale || !isAfterLog,
  })),
  on(actions.loadOpenUsedReportList.success, (_, {report}) => ({
    result: report ?? null,
    isRequesting: false,
    ...upToDateCountsStatus,
  })),
  on(actions.loadOpenUsedReportList.failure, (state, error) => ({...state, isRequesting: false, error})),
  on(actions.dismissAvailableSparePartsErrorAction, state => ({...state, error: undefined})),
  on(actions.clearState, () => initialOpenUsedReportListState),
]);

interface OpenMissingSparePartsReportsSlice extends LoadState {
  result: OpenMissingSparePartsReport[];
  /** IDs of the spare parts that the worker has selected for removal. */
  itemsToRemove: string[];
  vehicleList: ScannedVehicle[];
  isUpdateRequesting?: boolean;
  isUpdateSuccessful?: boolean;
  updateError?: Error;
  addValidationState: NetworkRequestState;
  addValidationError: Error | null;
  /** Reports in the last validation request. They are submitted unchanged after the validation. */
  reportsToAdd: MissingSparePartsReportsUpdateRequest['reports'];
  /** Missing parts that had already been reported for the scanned vehicles before `reportsToAdd` was sent. */
  reportsBefore: OpenMissingSparePartsReport[];
  /** IDs of the parts that the backend may already have added, but hasn't confirmed. */
  unconfirmedParts: string[];
}
export const initialOpenMissingSparePartsReportsState: OpenMissingSparePartsReportsSlice = {
  result: [],
  itemsToRemove: [],
  vehicleList: [],
  addValidationState: NOT_REQUESTED,
  addValidationError: null,
  reportsToAdd: [],
  reportsBefore: [],
  unconfirmedParts: [],
};

const {
  loadOpenMissingReportList: loadReports,
  updateOpenMissingReportList: update,
  addOpenMissingReportsValidation: addValidation,
} = actions;
const getMissingPartIds = (reports: OpenMissingSparePartsReport[]) =>
  mergeMissingSparePartItems(reports).map(({item_id}) => item_id);

/**
 * Restores the previous counts of unconfirmed parts. A retry adds the new parts to these counts, so it sends the same
 * totals as the first attempt.
 */
function withPreviousCountsOfUnconfirmedParts(
  {reportsBefore, unconfirmedParts}: OpenMissingSparePartsReportsSlice,
  reports: OpenMissingSparePartsReport[],
): OpenMissingSparePartsReport[] {
  const isUnconfirmed = ({item_id}: SparePartReportItem) => unconfirmedParts.includes(item_id);
  const known = reportsBefore.map(({entity_id, items}) => {
    const others = reject(reports.find(report => report.entity_id === entity_id)?.items, isUnconfirmed);
    return {entity_id, items: [...others, ...items.filter(isUnconfirmed)]};
  });
  return [...known, ...reports.filter(report => !known.some(({entity_id}) => entity_id === report.entity_id))];
}

function withAddedPartsUnconfirmed(state: OpenMissingSparePartsReportsSlice): OpenMissingSparePartsReportsSlice {
  // Unchanged items are the same objects in both lists, so comparing references finds the added ones.
  const [sent, before] = [state.reportsToAdd, state.reportsBefore].map(reports => reports.flatMap(({items}) => items));
  const added = difference(sent, before!).map(({item_id}) => item_id);
  const next = {...state, unconfirmedParts: [...state.unconfirmedParts, ...added]};
  return {...next, result: withPreviousCountsOfUnconfirmedParts(next, state.result)};
}
const withAddedPartsUnconfirmedIfResponseLost = (state: OpenMissingSparePartsReportsSlice, error: Error) =>
  isResponseLost(error) ? withAddedPartsUnconfirmed(state) : state;

export const openMissingReportListReducer = createReducer(initialOpenMissingSparePartsReportsState, [
  on(loadReports.request, state => ({
    ...state,
    result: [],
    isRequesting: true,
    isSuccessful: false,
    error: undefined,
  })),
  on(loadReports.success, (state, {reports}) => ({
    ...state,
    result: withPreviousCountsOfUnconfirmedParts(state, reports),
    // Keep the worker's selection when they return to the screen or scan another vehicle.
    itemsToRemove: intersection(state.itemsToRemove, getMissingPartIds(reports)),
    isRequesting: false,
    isSuccessful: true,
  })),
  on(loadReports.failure, (state, error) => ({
    ...state,
    result: [],
    isRequesting: false,
    isSuccessful: false,
    error,
  })),
  on(actions.dismissOpenListSparePartsState, state => ({
    ...state,
    result: [],
    itemsToRemove: [],
    isSuccessful: false,
  })),
  on(actions.addVehicle, (state, vehicle) => ({
    ...state,
    vehicleList: [...state.vehicleList.filter(({vehicle_id}) => vehicle_id !== vehicle.vehicle_id), vehicle],
  })),
  on([actions.addOpenMissingReportsStart, actions.removeOpenMissingReports], state => ({
    ...state,
    isUpdateRequesting: true,
    isUpdateSuccessful: false,
    updateError: undefined,
  })),
  on(update.success, state => ({
    ...state,
    isUpdateRequesting: false,
    isUpdateSuccessful: true,
    unconfirmedParts: [],
  })),
  on(update.failure, (state, updateError) => ({
    ...state,
    isUpdateRequesting: false,
    isUpdateSuccessful: false,
    updateError,
  })),
  on(actions.dismissUpdateOpenMissingReportList, state => ({
    ...state,
    isUpdateRequesting: false,
    isUpdateSuccessful: false,
    updateError: undefined,
  })),
  on(actions.toggleSparePartItemToRemove, (state, id) => ({
    ...state,
    itemsToRemove: state.itemsToRemove.includes(id)
      ? state.itemsToRemove.filter(other => other !== id)
      : [...state.itemsToRemove, id],
  })),
  on(actions.selectAllSparePartItemToRemove, state => ({
    ...state,
    itemsToRemove: getMissingPartIds(state.result),
  })),
  on(actions.resetAllSparePartItemToRemove, state => ({...state, itemsToRemove: []})),
  ...createRequestFieldHandlers(initialOpenMissingSparePartsReportsState, addValidation, {
    requestState: 'addValidationState',
    error: 'addValidationError',
    dismissErrorOn: actions.dismissAddOpenMissingReportsValidation,
  }),
  on(addValidation.request, (state, {reports}) => ({
    ...state,
    reportsToAdd: reports,
    reportsBefore: unionBy(
      state.result,
      state.vehicleList.map(({vehicle_id}) => ({entity_id: String(vehicle_id), items: []})),
      'entity_id',
    ),
  })),
  // If none of the parts are in stock, the validation request itself may already have stored the reports. Treat the
  // added parts as unconfirmed, so that a retry doesn't count them twice.
  on(addValidation.success, withAddedPartsUnconfirmed),
  on([addValidation.failure, update.failure], withAddedPartsUnconfirmedIfResponseLost),
]);

interface SparePartTrackingSlice {
  parseScannedDataState: {networkState: NetworkRequestState; data?: TrackableSparePartParsedData; error?: Error};
  logScannedSparePartState: {networkState: NetworkRequestState; error?: Error};
}
export const initialSparePartTrackingState: SparePartTrackingSlice = {
  parseScannedDataState: {networkState: NOT_REQUESTED},
  logScannedSparePartState: {networkState: NOT_REQUESTED},
};

export const sparePartTrackingReducer = createReducer(initialSparePartTrackingState, [
  on(parseTrackableSparePartScannedData.request, state => ({
    ...state,
    parseScannedDataState: {networkState: STARTED},
  })),
  on(parseTrackableSparePartScannedData.success, (state, data) => ({
    ...state,
    parseScannedDataState: {networkState: SUCCESS, data},
  })),
  on(parseTrackableSparePartScannedData.failure, (state, error) => ({
    ...state,
    parseScannedDataState: {networkState: ERROR, error},
  })),
  on(logTrackableSparePartUsage.request, state => ({...state, logScannedSparePartState: {networkState: STARTED}})),
  on(logTrackableSparePartUsage.success, state => ({...state, logScannedSparePartState: {networkState: SUCCESS}})),
  on(logTrackableSparePartUsage.failure, (state, error) => ({
    ...state,
    logScannedSparePartState: {networkState: ERROR, error},
  })),
  on(clearTrackableSparePartState, () => initialSparePartTrackingState),
]);

export const sparePartsReducer = combineReducers({
  availableSparePartList: availableSparePartListReducer,
  missingSparePartList: missingSparePartListReducer,
  openMissingReportList: openMissingReportListReducer,
  openUsedReportList: openUsedReportListReducer,
  sparePartTracking: sparePartTrackingReducer,
});
