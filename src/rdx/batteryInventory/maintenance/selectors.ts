import {createSelector} from 'reselect';

import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import type {BatteryDetails} from '../batteryStates/types';
import type {CloseBatteryIssueRequest} from './actions';
import {getBatteryIssueKey} from './getBatteryIssueKey';

const selectBatteryMaintenanceSlice = (state: RootState) => state.batteryInventory.maintenance;

export const selectBatteryDetailsForServiceRequestState = (state: RootState) =>
  selectBatteryMaintenanceSlice(state).batteryDetails;

const selectBatteryDetailsRequestForScannedCode = (state: RootState, code: string | null) => {
  const slice = selectBatteryDetailsForServiceRequestState(state);
  return code !== null && slice.requestPayload?.scanned_code === code ? slice : undefined;
};

export const selectBatteryDetailsForService = createSelector(
  (state: RootState, code: string | null) =>
    selectBatteryDetailsRequestForScannedCode(state, code)?.data?.battery_details,
  (_state: RootState, code: string | null) => code,
  (details, code): BatteryDetails | undefined => details && {...details, scanned_code: code!},
);
export const selectIsBatteryDetailsForServiceRequestInProgress = (state: RootState, code: string | null) =>
  selectBatteryDetailsRequestForScannedCode(state, code)?.requestState === NetworkRequestState.STARTED;
export const selectIsBatteryDetailsForServiceError = (state: RootState, code: string | null) =>
  selectBatteryDetailsRequestForScannedCode(state, code)?.requestError;

export const selectBatterySendToBeingServicedState = (state: RootState) =>
  selectBatteryMaintenanceSlice(state).sendToBeingServiced;
export const selectBatterySendToCollectedState = (state: RootState) =>
  selectBatteryMaintenanceSlice(state).sendToCollected;
export const selectIsBatterySendToBeingServicedInProgress = (state: RootState) =>
  selectBatterySendToBeingServicedState(state).requestState === NetworkRequestState.STARTED;
export const selectIsBatterySendToCollectedInProgress = (state: RootState) =>
  selectBatterySendToCollectedState(state).requestState === NetworkRequestState.STARTED;
export const selectIsBatterySendToCollectedSuccessful = (state: RootState) =>
  selectBatterySendToCollectedState(state).requestState === NetworkRequestState.SUCCESS;

/** Change made to the issue since the battery card was last loaded, if any. */
export const selectBatteryIssueChange = (state: RootState, issue: CloseBatteryIssueRequest) =>
  selectBatteryMaintenanceSlice(state).issues.changes[getBatteryIssueKey(issue)];
export const selectBatteryInspectIssueRequestState = (state: RootState) =>
  selectBatteryMaintenanceSlice(state).issues.inspectIssue;
export const selectIsBatteryIssueInspectInProgress = (state: RootState) =>
  selectBatteryInspectIssueRequestState(state).requestState === NetworkRequestState.STARTED;
export const selectIsBatteryIssueInspectSuccessful = (state: RootState) =>
  selectBatteryInspectIssueRequestState(state).requestState === NetworkRequestState.SUCCESS;

export const selectBatteryGetAvailableSparePartListState = (state: RootState) =>
  selectBatteryMaintenanceSlice(state).spareParts.getAvailableSparePartList;
export const selectBatteryGetAvailableSparePartList = (state: RootState) =>
  selectBatteryGetAvailableSparePartListState(state).data?.list;
export const selectIsBatteryGetAvailableSparePartListInProgress = (state: RootState) =>
  selectBatteryGetAvailableSparePartListState(state).requestState === NetworkRequestState.STARTED;

export const selectBatteryGetOpenUsedSparePartsState = (state: RootState) =>
  selectBatteryMaintenanceSlice(state).spareParts.getOpenUsedSpareParts;
/** Stays true while the spare parts are being reloaded. */
export const selectAreBatterySparePartsLoaded = (state: RootState) =>
  Boolean(selectBatteryGetAvailableSparePartList(state) && selectBatteryGetOpenUsedSparePartsState(state).data);
/**
 * False while the counts are being reloaded. Counts are sent as totals, so sending one based on old data would
 * overwrite other workers' counts.
 */
export const selectIsBatteryUsedPartsReportLoaded = (state: RootState) =>
  selectBatteryGetOpenUsedSparePartsState(state).requestState === NetworkRequestState.SUCCESS;
export const selectIsBatteryUsedPartsReportLoading = (state: RootState) =>
  selectBatteryGetOpenUsedSparePartsState(state).requestState === NetworkRequestState.STARTED;

export const selectBatteryLogUsedSparePartsState = (state: RootState) =>
  selectBatteryMaintenanceSlice(state).spareParts.logUsedSpareParts;
export const selectIsBatteryLogUsedSparePartsInProgress = (state: RootState) =>
  selectBatteryLogUsedSparePartsState(state).requestState === NetworkRequestState.STARTED;
export const selectBatterySparePartsUsageCount = (state: RootState) =>
  selectBatteryMaintenanceSlice(state).spareParts.usageCountMap;
