import {createSelector} from 'reselect';

import type {BatteryToChange} from '../../../gen/didodoVazaz/records/Battery';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectBatteryStatesSlice = (state: RootState) => state.batteryInventory.batteryStates;

/** Returns the lookup if it was made for the given code, otherwise null. */
const getLookupForCode = <Lookup extends {scannedCode: string | null}>(lookup: Lookup, scannedCode: string | null) =>
  scannedCode !== null && lookup.scannedCode === scannedCode ? lookup : null;

type ScannedCodeArguments = [state: RootState, scannedCode: string | null];
const selectBatterySummaryLookup = (...[state, scannedCode]: ScannedCodeArguments) =>
  getLookupForCode(selectBatteryStatesSlice(state).batterySummary, scannedCode);
const selectBatteryDetailsLookup = (...[state, scannedCode]: ScannedCodeArguments) =>
  getLookupForCode(selectBatteryStatesSlice(state).batteryDetails, scannedCode);

export const selectBatterySummary = (...args: ScannedCodeArguments) => selectBatterySummaryLookup(...args)?.data;
export const selectBatterySummaryLoading = (...args: ScannedCodeArguments) =>
  selectBatterySummaryLookup(...args)?.requestState === NetworkRequestState.STARTED;
export const selectBatterySummaryLoadError = (...args: ScannedCodeArguments) =>
  selectBatterySummaryLookup(...args)?.requestError;

export const selectTriagedBattery = (state: RootState) => selectBatteryStatesSlice(state).batteryDetails.data;
export const selectBatteryDetails = (...args: ScannedCodeArguments) => selectBatteryDetailsLookup(...args)?.data;
export const selectBatteryDetailsLoading = (...args: ScannedCodeArguments) =>
  selectBatteryDetailsLookup(...args)?.requestState === NetworkRequestState.STARTED;
export const selectBatteryDetailsLoadError = (...args: ScannedCodeArguments) =>
  selectBatteryDetailsLookup(...args)?.requestError;

const selectBatteriesToChangeMap = (state: RootState) => selectBatteryStatesSlice(state).batteriesToChange;
export const selectBatteriesToChangeIds = createSelector(selectBatteriesToChangeMap, map => Object.keys(map));
export const selectBatteriesToChange = createSelector(selectBatteriesToChangeMap, map => Object.values(map));
export const selectBatteriesToChangeApiPayload = createSelector(selectBatteriesToChange, batteries =>
  batteries.map(({battery_state: {battery_id, version}}): BatteryToChange => ({battery_id, state_version: version})),
);

export type SendOperationName =
  | 'sendBatteriesToCharge'
  | 'putBatteriesOnHold'
  | 'sendBatteriesToService'
  | 'sendBatteriesToServiced'
  | 'sendBatteriesToRecycle';

export const selectSendBatteriesState = (state: RootState, name: SendOperationName) =>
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
