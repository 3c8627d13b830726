import {createSelector} from 'reselect';

import type {BatteryToChange} from '../../../gen/didodoVazaz/records/Battery';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectBatteryStates = (state: RootState) => state.batteryInventory.batteryStates;

/** The lookup, when it is about the given code. */
const ifAbout = <Lookup extends {scannedCode: string | null}>(lookup: Lookup, scannedCode: string | null) =>
  scannedCode !== null && lookup.scannedCode === scannedCode ? lookup : null;

type CodeArguments = [state: RootState, scannedCode: string | null];
const selectSummaryLookup = (...[state, scannedCode]: CodeArguments) =>
  ifAbout(selectBatteryStates(state).batterySummary, scannedCode);
const selectDetailsLookup = (...[state, scannedCode]: CodeArguments) =>
  ifAbout(selectBatteryStates(state).batteryDetails, scannedCode);

export const selectBatterySummary = (...args: CodeArguments) => selectSummaryLookup(...args)?.data;
export const selectBatterySummaryLoading = (...args: CodeArguments) =>
  selectSummaryLookup(...args)?.requestState === NetworkRequestState.STARTED;
export const selectBatterySummaryLoadError = (...args: CodeArguments) => selectSummaryLookup(...args)?.requestError;

export const selectTriagedBattery = (state: RootState) => selectBatteryStates(state).batteryDetails.data;
export const selectBatteryDetails = (...args: CodeArguments) => selectDetailsLookup(...args)?.data;
export const selectBatteryDetailsLoading = (...args: CodeArguments) =>
  selectDetailsLookup(...args)?.requestState === NetworkRequestState.STARTED;
export const selectBatteryDetailsLoadError = (...args: CodeArguments) => selectDetailsLookup(...args)?.requestError;

const selectBatteriesToChangeMap = (state: RootState) => selectBatteryStates(state).batteriesToChange;
export const selectBatteriesToChangeIds = createSelector(selectBatteriesToChangeMap, map => Object.keys(map));
export const selectBatteriesToChange = createSelector(selectBatteriesToChangeMap, map => Object.values(map));
export const selectBatteriesToChangeApiPayload = createSelector(selectBatteriesToChange, batteries =>
  batteries.map(({battery_state: {battery_id, version}}): BatteryToChange => ({battery_id, state_version: version})),
);

export type SendName =
  | 'sendBatteriesToCharge'
  | 'putBatteriesOnHold'
  | 'sendBatteriesToService'
  | 'sendBatteriesToServiced'
  | 'sendBatteriesToRecycle';

export const selectSendState = (state: RootState, name: SendName) => selectBatteryStates(state)[name];

export const selectBatteryRepairTypes = (state: RootState) => selectBatteryStates(state).repairTypes.data;
export const selectGetBatteryRepairTypesError = (state: RootState) =>
  selectBatteryStates(state).repairTypes.requestError;
export const selectBatteryRecycleReasons = (state: RootState) => selectBatteryStates(state).recycleReasons.data;
export const selectGetBatteryRecycleReasonsError = (state: RootState) =>
  selectBatteryStates(state).recycleReasons.requestError;

export const selectBatteryIssueListState = (state: RootState) => selectBatteryStates(state).batteryIssueList;
export const selectBatteryIssueList = (state: RootState) => selectBatteryIssueListState(state).data?.issues;
export const selectIsBatteryIssueListRequestInProgress = (state: RootState) =>
  selectBatteryIssueListState(state).requestState === NetworkRequestState.STARTED;
export const selectBatteryIssueListRequestError = (state: RootState) => selectBatteryIssueListState(state).requestError;
