import {createSelector} from 'reselect';

import type {BatteryToChange} from '../../../gen/didodoVazaz/records/Battery';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';

const selectBatteryStatesSlice = (state: RootState) => state.batteryInventory.batteryStates;

const getBatteryLookupForCode = <Lookup extends {scannedCode: string | null}>(
  lookup: Lookup,
  scannedCode: string | null,
) => (scannedCode !== null && lookup.scannedCode === scannedCode ? lookup : null);

type ScannedCodeSelectorArguments = [state: RootState, scannedCode: string | null];
const selectBatterySummaryLookup = (...[state, scannedCode]: ScannedCodeSelectorArguments) =>
  getBatteryLookupForCode(selectBatteryStatesSlice(state).batterySummary, scannedCode);
const selectBatteryDetailsLookup = (...[state, scannedCode]: ScannedCodeSelectorArguments) =>
  getBatteryLookupForCode(selectBatteryStatesSlice(state).batteryDetails, scannedCode);

export const selectBatterySummary = (...args: ScannedCodeSelectorArguments) =>
  selectBatterySummaryLookup(...args)?.data;
export const selectBatterySummaryLoading = (...args: ScannedCodeSelectorArguments) =>
  selectBatterySummaryLookup(...args)?.requestState === NetworkRequestState.STARTED;
export const selectBatterySummaryLoadError = (...args: ScannedCodeSelectorArguments) =>
  selectBatterySummaryLookup(...args)?.requestError;

export const selectTriagedBattery = (state: RootState) => selectBatteryStatesSlice(state).batteryDetails.data;
export const selectBatteryDetails = (...args: ScannedCodeSelectorArguments) =>
  selectBatteryDetailsLookup(...args)?.data;
export const selectBatteryDetailsLoading = (...args: ScannedCodeSelectorArguments) =>
  selectBatteryDetailsLookup(...args)?.requestState === NetworkRequestState.STARTED;
export const selectBatteryDetailsLoadError = (...args: ScannedCodeSelectorArguments) =>
  selectBatteryDetailsLookup(...args)?.requestError;

const selectBatteriesToChangeMap = (state: RootState) => selectBatteryStatesSlice(state).batteriesToChange;
export const selectBatteriesToChangeIds = createSelector(selectBatteriesToChangeMap, map => Object.keys(map));
export const selectBatteriesToChange = createSelector(selectBatteriesToChangeMap, map => Object.values(map));
export const selectBatteriesToChangeApiPayload = createSelector(selectBatteriesToChange, batteries =>
  batteries.map(({battery_state: {battery_id, version}}): BatteryToChange => ({battery_id, state_version: version})),
);

export const selectSentBatteryIds = (state: RootState) => selectBatteryStatesSlice(state).sentBatteryIds;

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
