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
import type {CountChange, CountMap, MissingReports} from './actions';
import {mergeMissingItems} from './mergeMissingItems';
import type {LoadState} from './reducer';
import {type CountedSparePart, toReportItem} from './toReportItem';

const {STARTED, SUCCESS, ERROR} = NetworkRequestState;

const withCounts = (parts: SparePart[], counts: CountMap): CountedSparePart[] =>
  parts.map(part => ({...part, count: counts[part.id] ?? 0}));
const sumCounts = (parts: CountedSparePart[]) => sumBy(parts, 'count');
const findLatest = (log: PayloadAction<CountChange>[], parts: SparePart[]) => {
  const action = log.at(-1);
  return action ? {action, item: parts.find(({id}) => id === action.payload.id) ?? null} : null;
};

// Used parts
const selectAvailableList = (state: RootState) => state.service.spareParts.availableSparePartList;
export const selectAvailableSpareParts = (state: RootState) => selectAvailableList(state).result;
export const selectAvailableSparePartsStatus = createSelector(
  selectAvailableList,
  ({isSuccessful, isRequesting, error}) => ({
    isAvailableSparePartsSuccessful: Boolean(isSuccessful),
    isAvailableSparePartsLoading: Boolean(isRequesting),
    availableSparePartsError: error,
  }),
);
export const selectSparePartUsage = (state: RootState) => selectAvailableList(state).usageCount;
export const selectSparePartsWithUsage = createSelector([selectAvailableSpareParts, selectSparePartUsage], withCounts);
export const selectSparePartsUsageTotalCount = createSelector(selectSparePartsWithUsage, sumCounts);
export const selectLogAvailableSparePartError = (state: RootState) => selectAvailableList(state).logSparePartError;
export const selectIsLogAvailableSparePartInProgress = (state: RootState) =>
  selectAvailableList(state).logSparePartNetworkState === STARTED;
export const selectIsLogAvailableSparePartSuccessful = (state: RootState) =>
  selectAvailableList(state).logSparePartNetworkState === SUCCESS;
export const selectSparePartsUsedActionsLog = (state: RootState) => selectAvailableList(state).actionsLog;
export const selectLatestUsedSparePartAction = createSelector(
  [selectSparePartsUsedActionsLog, selectAvailableSpareParts],
  findLatest,
);

/** The backend keeps no parts for some models. */
export const areNoPartsKept = (error: unknown) => isWorkdayVehicleModelInvalidCode(getErrorCode(error));
const isListKnown = ({isSuccessful, error}: LoadState) => Boolean(isSuccessful) || areNoPartsKept(error);

/** How far the card is with what it must know of its parts. Before, nobody can say that none are counted. */
export interface PartsLoad {
  isKnown: boolean;
  isLoading: boolean;
  error?: Error;
}

/** A failed reload takes nothing away. */
function toPartsLoad(...loads: (LoadState & {isKnown: boolean})[]): PartsLoad {
  const unknown = loads.filter(({isKnown}) => !isKnown);
  return {
    isKnown: unknown.length === 0,
    isLoading: unknown.some(({isRequesting}) => isRequesting),
    error: unknown.find(({error}) => error)?.error,
  };
}

const selectOpenUsedReport = (state: RootState) => state.service.spareParts.openUsedReportList;
export const selectUsedPartsLoad = createSelector([selectAvailableList, selectOpenUsedReport], (list, report) =>
  toPartsLoad({...list, isKnown: isListKnown(list)}, {...report, isKnown: report.areCountsKnown}),
);
export const selectOpenUsedSparePartsReportList = (state: RootState) => selectOpenUsedReport(state).result;
export const selectOpenUsedSparePartsReportMap = createSelector(selectOpenUsedSparePartsReportList, report =>
  keyBy(report?.items ?? [], 'item_id'),
);
export const selectIsOpenUsedSparePartsReportLoading = (state: RootState) =>
  Boolean(selectOpenUsedReport(state).isRequesting);
export const selectOpenUsedSparePartsReportError = (state: RootState) => selectOpenUsedReport(state).error;
export const selectAreUsedCountsKnown = (state: RootState) => selectOpenUsedReport(state).areCountsKnown;
export const selectAreUsedCountsOld = (state: RootState) => selectOpenUsedReport(state).areCountsOld;

// Missing parts
export const selectMissingSparePartList = (state: RootState) => state.service.spareParts.missingSparePartList;
export const selectMissingPartsLoad = createSelector(selectMissingSparePartList, list =>
  toPartsLoad({...list, isKnown: isListKnown(list)}),
);
export const selectAreMissingCountsKnown = (state: RootState) => selectMissingSparePartList(state).areCountsKnown;
export const selectAreMissingCountsOld = (state: RootState) => selectMissingSparePartList(state).areCountsOld;
export const selectMissingCountsError = (state: RootState) => selectMissingSparePartList(state).countsError;
export const selectMissingSparePartsList = (state: RootState) => selectMissingSparePartList(state).result;
export const selectMissingSparePartsError = (state: RootState) => selectMissingSparePartList(state).error;
export const selectMissingSparePartsStatus = createSelector(selectMissingSparePartList, ({isRequesting, error}) => ({
  isMissingSparePartsLoading: Boolean(isRequesting),
  missingSparePartsError: error,
}));
export const selectSparePartMissingCount = (state: RootState) => selectMissingSparePartList(state).missingCount;
export const selectMissingSparePartsWithMissingCount = createSelector(
  [selectMissingSparePartsList, selectSparePartMissingCount],
  withCounts,
);
export const selectSparePartsMissingTotalCount = createSelector(selectMissingSparePartsWithMissingCount, sumCounts);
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
  findLatest,
);

// Missing parts of many vehicles
const selectOpenReports = (state: RootState) => state.service.spareParts.openMissingReportList;
export const selectOpenMissingSparePartsReportList = (state: RootState) => selectOpenReports(state).result;
export const selectOpenMissingSparePartsReportListStatus = createSelector(
  selectOpenReports,
  ({isRequesting = false, isSuccessful = false, error}) => ({isRequesting, isSuccessful, error}),
);
export const selectUpdateMissingSparePartsReportListStatus = createSelector(
  selectOpenReports,
  ({isUpdateRequesting = false, isUpdateSuccessful = false, updateError}) => ({
    isRequesting: isUpdateRequesting,
    isSuccessful: isUpdateSuccessful,
    error: updateError,
  }),
);
export const selectMissingSparePartsItemsToRemove = createSelector(
  selectOpenMissingSparePartsReportList,
  mergeMissingItems,
);
export const selectMissingSparePartsItemsMarkedToRemoved = (state: RootState) => selectOpenReports(state).itemsToRemove;
export const selectAllMissingSparePartsItemsMarkedToRemoved = (state: RootState) =>
  selectMissingSparePartsItemsToRemove(state).length === selectMissingSparePartsItemsMarkedToRemoved(state).length;
export const selectSparePartsVehicleList = (state: RootState) => selectOpenReports(state).vehicleList;
export const selectReportsToAdd = (state: RootState) => selectOpenReports(state).reportsToAdd;
export const selectAddOpenMissingReportsValidationError = (state: RootState) =>
  selectOpenReports(state).addValidationError;
export const selectIsAddOpenMissingReportsValidationInProgress = (state: RootState) =>
  selectOpenReports(state).addValidationState === STARTED;

/** Every scanned vehicle with all that it lacks from now on. */
export const selectSparePartsReportListForBulkAddition = createSelector(
  [selectOpenMissingSparePartsReportList, selectSparePartsVehicleList, selectMissingSparePartsWithMissingCountToLog],
  (reports, vehicles, picked): MissingReports['reports'] => {
    const pickedById = keyBy(picked, 'id');
    return vehicles.map(({vehicle_id, vehicle_handle}) => {
      const existing = reports.find(({entity_id}) => entity_id === String(vehicle_id))?.items ?? [];
      const isExisting = ({id}: CountedSparePart) => existing.some(({item_id}) => item_id === id);
      return {
        items: [
          ...existing.filter(({item_id}) => !pickedById[item_id]),
          ...existing.flatMap(item => {
            const part = pickedById[item.item_id];
            return part ? [{...item, quantity: item.quantity + part.count}] : [];
          }),
          ...picked.filter(part => !isExisting(part)).map(toReportItem),
        ],
        vehicle_handle,
      };
    });
  },
);

export const selectSparePartsReportListForBulkRemove = createSelector(
  [selectOpenMissingSparePartsReportList, selectMissingSparePartsItemsMarkedToRemoved],
  (reports, marked): MissingReports['reports'] =>
    reports.map(({entity_id, items}) => ({
      items: items.filter(({item_id}: SparePartReportItem) => !marked.includes(item_id)),
      vehicle_handle: makeVehicleHandleForId(Number(entity_id)),
    })),
);

// Pieces that are followed one by one
const selectTracking = (state: RootState) => state.service.spareParts.sparePartTracking;
export const selectTrackableSparePartParseState = (state: RootState) => selectTracking(state).parseScannedDataState;
export const selectTrackableSparePartParsedData = (state: RootState) => {
  const {networkState, data} = selectTrackableSparePartParseState(state);
  return networkState === SUCCESS ? data : undefined;
};
export const selectTrackableSparePartParseError = (state: RootState) => {
  const {networkState, error} = selectTrackableSparePartParseState(state);
  return networkState === ERROR ? error : undefined;
};
export const selectTrackableSparePartLogState = (state: RootState) => selectTracking(state).logScannedSparePartState;
export const selectTrackableSparePartLogError = (state: RootState) => {
  const {networkState, error} = selectTrackableSparePartLogState(state);
  return networkState === ERROR ? error : undefined;
};
export const selectIsTrackableSparePartLogSuccessful = (state: RootState) =>
  selectTrackableSparePartLogState(state).networkState === SUCCESS;
