import keyBy from 'lodash/keyBy';
import sumBy from 'lodash/sumBy';
import {createSelector} from 'reselect';

import type {SparePart} from '../../../gen/didodoVazaz/records/SparePart';
import type {SparePartReportItem} from '../../../gen/didodoVazaz/records/SparePartReportItem';
import {getErrorCode, isWorkdayVehicleModelInvalidCode} from '../../api/ErrorResponse';
import type {PayloadAction} from '../../helpers/actions';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {makeVehicleHandleForId} from '../../vehicle/vehicleHandles';
import type {MissingSparePartsReportsUpdateRequest, SparePartCountChange, SparePartCountMap} from './actions';
import {mergeMissingSparePartItems} from './mergeMissingSparePartItems';
import type {LoadState} from './reducer';
import {type CountedSparePart, toSparePartReportItem} from './toSparePartReportItem';

const {STARTED, SUCCESS, ERROR} = NetworkRequestState;

const toCountedSpareParts = (parts: SparePart[], counts: SparePartCountMap): CountedSparePart[] =>
  parts.map(part => ({...part, count: counts[part.id] ?? 0}));
const sumSparePartCounts = (parts: CountedSparePart[]) => sumBy(parts, 'count');
const getLatestSparePartChange = (log: PayloadAction<SparePartCountChange>[], parts: SparePart[]) => {
  const action = log.at(-1);
  return action ? {action, item: parts.find(({id}) => id === action.payload.id) ?? null} : null;
};

// Used parts
const selectAvailableSparePartListSlice = (state: RootState) => state.service.spareParts.availableSparePartList;
export const selectAvailableSpareParts = (state: RootState) => selectAvailableSparePartListSlice(state).result;
export const selectAvailableSparePartsStatus = createSelector(
  selectAvailableSparePartListSlice,
  ({isSuccessful, isRequesting, error}) => ({
    isAvailableSparePartsSuccessful: Boolean(isSuccessful),
    isAvailableSparePartsLoading: Boolean(isRequesting),
    availableSparePartsError: error,
  }),
);
export const selectSparePartUsage = (state: RootState) => selectAvailableSparePartListSlice(state).usageCount;
export const selectSparePartsWithUsage = createSelector(
  [selectAvailableSpareParts, selectSparePartUsage],
  toCountedSpareParts,
);
export const selectSparePartsUsageTotalCount = createSelector(selectSparePartsWithUsage, sumSparePartCounts);
export const selectLogAvailableSparePartError = (state: RootState) =>
  selectAvailableSparePartListSlice(state).logSparePartError;
export const selectIsLogAvailableSparePartInProgress = (state: RootState) =>
  selectAvailableSparePartListSlice(state).logSparePartNetworkState === STARTED;
export const selectIsLogAvailableSparePartSuccessful = (state: RootState) =>
  selectAvailableSparePartListSlice(state).logSparePartNetworkState === SUCCESS;
export const selectSparePartsUsedActionsLog = (state: RootState) => selectAvailableSparePartListSlice(state).actionsLog;
export const selectLatestUsedSparePartAction = createSelector(
  [selectSparePartsUsedActionsLog, selectAvailableSpareParts],
  getLatestSparePartChange,
);

/** True if a request failed because the backend has no spare parts for the vehicle's model. */
export const isModelWithoutSparePartsError = (error: unknown) => isWorkdayVehicleModelInvalidCode(getErrorCode(error));
const isSparePartListLoaded = ({isSuccessful, error}: LoadState) =>
  Boolean(isSuccessful) || isModelWithoutSparePartsError(error);

/**
 * Combined load state of all the data that the card needs to show a vehicle's spare parts. Until this data has loaded,
 * the card can't tell whether any parts were counted.
 */
export interface SparePartsLoadState {
  isLoaded: boolean;
  isLoading: boolean;
  error?: Error;
}

/** Considers only data that hasn't loaded yet, so that a failed reload doesn't hide existing data. */
function combineLoadStates(...loads: (LoadState & {isLoaded: boolean})[]): SparePartsLoadState {
  const unknown = loads.filter(({isLoaded}) => !isLoaded);
  return {
    isLoaded: unknown.length === 0,
    isLoading: unknown.some(({isRequesting}) => isRequesting),
    error: unknown.find(({error}) => error)?.error,
  };
}

const selectOpenUsedSparePartsReportSlice = (state: RootState) => state.service.spareParts.openUsedReportList;
export const selectUsedSparePartsLoadState = createSelector(
  [selectAvailableSparePartListSlice, selectOpenUsedSparePartsReportSlice],
  (list, report) =>
    combineLoadStates({...list, isLoaded: isSparePartListLoaded(list)}, {...report, isLoaded: report.areCountsLoaded}),
);
export const selectOpenUsedSparePartsReportList = (state: RootState) =>
  selectOpenUsedSparePartsReportSlice(state).result;
export const selectOpenUsedSparePartsReportMap = createSelector(selectOpenUsedSparePartsReportList, report =>
  keyBy(report?.items ?? [], 'item_id'),
);
export const selectIsOpenUsedSparePartsReportLoading = (state: RootState) =>
  Boolean(selectOpenUsedSparePartsReportSlice(state).isRequesting);
export const selectOpenUsedSparePartsReportError = (state: RootState) =>
  selectOpenUsedSparePartsReportSlice(state).error;
export const selectAreUsedSparePartCountsLoaded = (state: RootState) =>
  selectOpenUsedSparePartsReportSlice(state).areCountsLoaded;
export const selectAreUsedSparePartCountsStale = (state: RootState) =>
  selectOpenUsedSparePartsReportSlice(state).areCountsStale;

// Missing parts
export const selectMissingSparePartList = (state: RootState) => state.service.spareParts.missingSparePartList;
export const selectMissingSparePartsLoadState = createSelector(selectMissingSparePartList, list =>
  combineLoadStates({...list, isLoaded: isSparePartListLoaded(list)}),
);
export const selectAreMissingSparePartCountsLoaded = (state: RootState) =>
  selectMissingSparePartList(state).areCountsLoaded;
export const selectAreMissingSparePartCountsStale = (state: RootState) =>
  selectMissingSparePartList(state).areCountsStale;
export const selectMissingSparePartCountsError = (state: RootState) => selectMissingSparePartList(state).countsError;
export const selectMissingSparePartsList = (state: RootState) => selectMissingSparePartList(state).result;
export const selectMissingSparePartsError = (state: RootState) => selectMissingSparePartList(state).error;
export const selectMissingSparePartsStatus = createSelector(selectMissingSparePartList, ({isRequesting, error}) => ({
  isMissingSparePartsLoading: Boolean(isRequesting),
  missingSparePartsError: error,
}));
export const selectSparePartMissingCount = (state: RootState) => selectMissingSparePartList(state).missingCount;
export const selectMissingSparePartsWithMissingCount = createSelector(
  [selectMissingSparePartsList, selectSparePartMissingCount],
  toCountedSpareParts,
);
export const selectSparePartsMissingTotalCount = createSelector(
  selectMissingSparePartsWithMissingCount,
  sumSparePartCounts,
);
export const selectMissingSparePartsWithMissingCountToLog = createSelector(
  selectMissingSparePartsWithMissingCount,
  parts => parts.filter(({count}) => count > 0),
);
export const selectHasMissingSpareParts = (state: RootState) =>
  selectMissingSparePartsWithMissingCountToLog(state).length > 0;
export const selectLogMissingSparePartError = (state: RootState) => selectMissingSparePartList(state).logSparePartError;
export const selectIsLogMissingSparePartInProgress = (state: RootState) =>
  selectMissingSparePartList(state).logSparePartNetworkState === STARTED;
export const selectIsLogMissingSparePartSuccessful = (state: RootState) =>
  selectMissingSparePartList(state).logSparePartNetworkState === SUCCESS;
export const selectMissingSparePartValidationError = (state: RootState) =>
  selectMissingSparePartList(state).validationError;
export const selectIsLogMissingSparePartValidationInProgress = (state: RootState) =>
  selectMissingSparePartList(state).validationState === STARTED;
export const selectSparePartsMissingActionsLog = (state: RootState) => selectMissingSparePartList(state).actionsLog;
export const selectLatestMissingSparePartAction = createSelector(
  [selectSparePartsMissingActionsLog, selectMissingSparePartsList],
  getLatestSparePartChange,
);

// Missing parts of several vehicles
const selectOpenMissingSparePartsReportsSlice = (state: RootState) => state.service.spareParts.openMissingReportList;
export const selectOpenMissingSparePartsReportList = (state: RootState) =>
  selectOpenMissingSparePartsReportsSlice(state).result;
export const selectOpenMissingSparePartsReportListStatus = createSelector(
  selectOpenMissingSparePartsReportsSlice,
  ({isRequesting = false, isSuccessful = false, error}) => ({isRequesting, isSuccessful, error}),
);
export const selectUpdateMissingSparePartsReportListStatus = createSelector(
  selectOpenMissingSparePartsReportsSlice,
  ({isUpdateRequesting = false, isUpdateSuccessful = false, updateError}) => ({
    isRequesting: isUpdateRequesting,
    isSuccessful: isUpdateSuccessful,
    error: updateError,
  }),
);
export const selectMissingSparePartsItemsToRemove = createSelector(
  selectOpenMissingSparePartsReportList,
  mergeMissingSparePartItems,
);
export const selectMissingSparePartsItemsMarkedToRemoved = (state: RootState) =>
  selectOpenMissingSparePartsReportsSlice(state).itemsToRemove;
export const selectAllMissingSparePartsItemsMarkedToRemoved = (state: RootState) =>
  selectMissingSparePartsItemsToRemove(state).length === selectMissingSparePartsItemsMarkedToRemoved(state).length;
export const selectSparePartsVehicleList = (state: RootState) =>
  selectOpenMissingSparePartsReportsSlice(state).vehicleList;
export const selectMissingSparePartsReportsToAdd = (state: RootState) =>
  selectOpenMissingSparePartsReportsSlice(state).reportsToAdd;
export const selectAddOpenMissingReportsValidationError = (state: RootState) =>
  selectOpenMissingSparePartsReportsSlice(state).addValidationError;
export const selectIsAddOpenMissingReportsValidationInProgress = (state: RootState) =>
  selectOpenMissingSparePartsReportsSlice(state).addValidationState === STARTED;

/**
 * Reports for all scanned vehicles. Each one contains the parts that are already missing and those that the worker is
 * adding.
 */
export const selectSparePartsReportListForBulkAddition = createSelector(
  [selectOpenMissingSparePartsReportList, selectSparePartsVehicleList, selectMissingSparePartsWithMissingCountToLog],
  (reports, vehicles, picked): MissingSparePartsReportsUpdateRequest['reports'] => {
    const pickedById = keyBy(picked, 'id');
    return vehicles.map(({vehicle_id, vehicle_handle}) => {
      const existing = reports.find(({entity_id}) => entity_id === String(vehicle_id))?.items ?? [];
      const unchanged = existing.filter(({item_id}) => !pickedById[item_id]);
      const increased = existing.flatMap(item => {
        const part = pickedById[item.item_id];
        return part ? [{...item, quantity: item.quantity + part.count}] : [];
      });
      const added = picked.filter(({id}) => !existing.some(({item_id}) => item_id === id)).map(toSparePartReportItem);
      return {items: [...unchanged, ...increased, ...added], vehicle_handle};
    });
  },
);

export const selectSparePartsReportListForBulkRemove = createSelector(
  [selectOpenMissingSparePartsReportList, selectMissingSparePartsItemsMarkedToRemoved],
  (reports, marked): MissingSparePartsReportsUpdateRequest['reports'] =>
    reports.map(({entity_id, items}) => ({
      items: items.filter(({item_id}: SparePartReportItem) => !marked.includes(item_id)),
      vehicle_handle: makeVehicleHandleForId(Number(entity_id)),
    })),
);

// Individually tracked parts
const selectSparePartTrackingSlice = (state: RootState) => state.service.spareParts.sparePartTracking;
export const selectTrackableSparePartParseState = (state: RootState) =>
  selectSparePartTrackingSlice(state).parseScannedDataState;
export const selectTrackableSparePartParsedData = (state: RootState) => {
  const {networkState, data} = selectTrackableSparePartParseState(state);
  return networkState === SUCCESS ? data : undefined;
};
export const selectTrackableSparePartParseError = (state: RootState) => {
  const {networkState, error} = selectTrackableSparePartParseState(state);
  return networkState === ERROR ? error : undefined;
};
export const selectTrackableSparePartLogState = (state: RootState) =>
  selectSparePartTrackingSlice(state).logScannedSparePartState;
export const selectTrackableSparePartLogError = (state: RootState) => {
  const {networkState, error} = selectTrackableSparePartLogState(state);
  return networkState === ERROR ? error : undefined;
};
export const selectIsTrackableSparePartLogSuccessful = (state: RootState) =>
  selectTrackableSparePartLogState(state).networkState === SUCCESS;
