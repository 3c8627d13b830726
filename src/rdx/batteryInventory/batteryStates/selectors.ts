import {createSelector} from 'reselect';

import type {BatteryToChange} from '../../../gen/didodoVazaz/records/Battery';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectBatteryStatesSlice = (state: RootState) => state.batteryInventory.batteryStates;

const getBatteryLookupForCode = <Lookup extends {scannedCode: string | null}>(
  lookup: Lookup,
  scannedCode: string | null,
) => (scannedCode !== null && lookup.scannedCode === scannedCode ? lookup : null);

const selectBatterySummaryLookup = (state: RootState, scannedCode: string | null) =>
  getBatteryLookupForCode(selectBatteryStatesSlice(state).batterySummary, scannedCode);
const selectBatteryDetailsLookup = (state: RootState, scannedCode: string | null) =>
  getBatteryLookupForCode(selectBatteryStatesSlice(state).batteryDetails, scannedCode);

export const selectBatterySummary = (state: RootState, scannedCode: string | null) =>
  selectBatterySummaryLookup(state, scannedCode)?.data;
export const selectBatterySummaryLoading = (state: RootState, scannedCode: string | null) =>
  selectBatterySummaryLookup(state, scannedCode)?.requestState === NetworkRequestState.STARTED;
export const selectBatterySummaryLoadError = (state: RootState, scannedCode: string | null) =>
  selectBatterySummaryLookup(state, scannedCode)?.requestError;

export const selectTriagedBattery = (state: RootState) => selectBatteryStatesSlice(state).batteryDetails.data;
export const selectBatteryDetails = (state: RootState, scannedCode: string | null) =>
  selectBatteryDetailsLookup(state, scannedCode)?.data;
export const selectBatteryDetailsLoading = (state: RootState, scannedCode: string | null) =>
  selectBatteryDetailsLookup(state, scannedCode)?.requestState === NetworkRequestState.STARTED;
export const selectBatteryDetailsLoadError = (state: RootState, scannedCode: string | null) =>
  selectBatteryDetailsLookup(state, scannedCode)?.requestError;

const selectBatteriesToChangeMap = (state: RootState) => selectBatteryStatesSlice(state).batteriesToChange;
export const selectBatteriesToChangeIds = createSelector(selectBatteriesToChangeMap, map => Object.keys(map));
export const selectBatteriesToChange = createSelector(selectBatteriesToChangeMap, map => Object.values(map));
export const selectBatteriesToChangeApiPayload = createSelector(selectBatteriesToChange, batteries =>
  batteries.map(({battery_state: {battery_id, version}}): BatteryToChange => ({battery_id, state_version: version})),
);

export const selectSentBatteryStates = (state: RootState) => selectBatteryStatesSlice(state).sentBatteryStates;

export type ChangeBatteryStatesOperationName =
  | 'sendBatteriesToCharge'
  | 'putBatteriesOnHold'
  | 'sendBatteriesToService'
  | 'sendBatteriesToServiced'
  | 'sendBatteriesToRecycle';

export const selectChangeBatteryStatesSlice = (state: RootState, name: ChangeBatteryStatesOperationName) =>
  selectBatteryStatesSlice(state)[name];

export const selectBatteryRepairTypes = (state: RootState) => selectBatteryStatesSlice(state).repairTypes.data;
export const selectGetBatteryRepairTypesError = (state: RootState) =>
  selectBatteryStatesSlice(state).repairTypes.requestError;
export const selectBatteryRecycleReasons = (state: RootState) => selectBatteryStatesSlice(state).recycleReasons.data;
export const selectGetBatteryRecycleReasonsError = (state: RootState) =>
  selectBatteryStatesSlice(state).recycleReasons.requestError;

export const selectBatteryIssueListState = (state: RootState) => selectBatteryStatesSlice(state).batteryIssueList;
export const selectBatteryIssueList = (state: RootState) => selectBatteryIssueListState(state).data?.issues;
export const selectIsBatteryIssueListRequestInProgress = (state: RootState) =>
  selectBatteryIssueListState(state).requestState === NetworkRequestState.STARTED;
export const selectBatteryIssueListRequestError = (state: RootState) => selectBatteryIssueListState(state).requestError;
