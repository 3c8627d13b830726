import type {
  BatteryDetailsRecord,
  BatteryIssueListItem,
  BatteryOption,
  BatterySummaryRecord,
  BatteryToChange,
  BatteryToRecycle,
  BatteryToService,
  ServicedBattery,
} from '../../../gen/didodoVazaz/records/Battery';
import {createAction, createAsyncAction} from '../../helpers/actions';
import type {BatteryDetails, BatterySummary, ChangeBatteryStatesRequest, ChangeBatteryStatesResult} from './types';

export const clearBatterySummaryAction = createAction('@batteryInventory/CLEAR_BATTERY_SUMMARY');
export const loadBatterySummaryAsyncAction = createAsyncAction<
  {scannedCode: string},
  {battery_state: BatterySummaryRecord}
>('@batteryInventory/LOAD_BATTERY_SUMMARY_REQUEST', {resetOn: [clearBatterySummaryAction]});
export const dismissLoadBatterySummaryErrorAction = createAction(
  '@batteryInventory/DISMISS_LOAD_BATTERY_SUMMARY_ERROR',
);

export const startBatteryTriageAsyncAction = createAsyncAction<
  {scannedCode: string},
  {battery_details: BatteryDetailsRecord}
>('@batteryInventory/START_BATTERY_TRIAGE_REQUEST');
export const dismissLoadBatteryDetailsErrorAction = createAction(
  '@batteryInventory/DISMISS_LOAD_BATTERY_DETAILS_ERROR',
);

export const addBatteryToChangeAction = createAction<BatterySummary | BatteryDetails>(
  '@batteryInventory/ADD_TO_BATTERIES_TO_CHANGE',
);
export const removeBatteryToChangeAction = createAction<{batteryId: string}>(
  '@batteryInventory/REMOVE_FROM_BATTERIES_TO_CHANGE',
);
export const clearBatteriesToChangeAction = createAction('@batteryInventory/CLEAR_BATTERIES_TO_CHANGE');

/**
 * Reloads the battery that is being triaged. Don't use `startBatteryTriageAsyncAction` for this, because it would send
 * the battery to triage again.
 */
export const reloadBatteryDetailsAsyncAction = createAsyncAction<
  {scanned_code: string},
  {battery_details: BatteryDetailsRecord}
>('@batteryInventory/RELOAD_BATTERY_DETAILS_REQUEST');

const titles = $tk.global.batteryActions;

const createChangeBatteryStatesAsyncAction = <Battery extends BatteryToChange>(
  name: string,
  title: string,
  clearAction: {type: string},
) =>
  createAsyncAction<ChangeBatteryStatesRequest<Battery>, ChangeBatteryStatesResult<Battery>>(
    `@batteryInventory/${name}_REQUEST`,
    {
      resetOn: [clearAction],
      failureTitle: title,
    },
  );

export const clearSendBatteriesToChargeAction = createAction('@batteryInventory/CLEAR_SEND_BATTERIES_TO_CHARGE_STATE');
export const sendBatteriesToChargeAsyncAction = createChangeBatteryStatesAsyncAction(
  'SEND_BATTERIES_TO_CHARGE',
  titles.sendToCharge,
  clearSendBatteriesToChargeAction,
);
export const clearPutBatteriesOnHoldAction = createAction('@batteryInventory/CLEAR_PUT_BATTERIES_ON_HOLD_STATE');
export const putBatteriesOnHoldAsyncAction = createChangeBatteryStatesAsyncAction(
  'PUT_BATTERIES_ON_HOLD',
  titles.putOnHold,
  clearPutBatteriesOnHoldAction,
);
export const clearSendBatteriesToServiceAction = createAction(
  '@batteryInventory/CLEAR_SEND_BATTERIES_TO_SERVICE_STATE',
);
export const sendBatteriesToServiceAsyncAction = createChangeBatteryStatesAsyncAction<BatteryToService>(
  'SEND_BATTERIES_TO_SERVICE',
  titles.sendToService,
  clearSendBatteriesToServiceAction,
);
export const clearSendBatteriesToServicedAction = createAction(
  '@batteryInventory/CLEAR_SEND_BATTERIES_TO_SERVICED_STATE',
);
export const sendBatteriesToServicedAsyncAction = createChangeBatteryStatesAsyncAction<ServicedBattery>(
  'SEND_BATTERIES_TO_SERVICED',
  titles.completeService,
  clearSendBatteriesToServicedAction,
);
export const clearSendBatteriesToRecycleAction = createAction(
  '@batteryInventory/CLEAR_SEND_BATTERIES_TO_RECYCLE_STATE',
);
export const sendBatteriesToRecycleAsyncAction = createChangeBatteryStatesAsyncAction<BatteryToRecycle>(
  'SEND_BATTERIES_TO_RECYCLE',
  titles.sendToRecycle,
  clearSendBatteriesToRecycleAction,
);

export const loadBatteryRepairTypesAsyncAction = createAsyncAction<void, {types: BatteryOption[]}>(
  '@batteryInventory/LOAD_BATTERY_REPAIR_TYPES_REQUEST',
);
export const dismissLoadBatteryRepairTypesErrorAction = createAction(
  '@batteryInventory/DISMISS_LOAD_BATTERY_REPAIR_TYPES_ERROR',
);
export const loadBatteryRecycleReasonsAsyncAction = createAsyncAction<void, {reasons: BatteryOption[]}>(
  '@batteryInventory/LOAD_BATTERY_RECYCLE_REASONS_REQUEST',
);
export const dismissLoadBatteryRecycleReasonsErrorAction = createAction(
  '@batteryInventory/DISMISS_LOAD_BATTERY_RECYCLE_REASONS_ERROR',
);

/**
 * `cancel` doesn't abort the request, so a late response is still stored, unless it's a failure. The next request resets
 * the slice before it starts.
 */
export const loadBatteryIssueListAsyncAction = {
  ...createAsyncAction<{battery_id: string}, {issues: BatteryIssueListItem[]}>(
    '@batteryInventory/LOAD_BATTERY_ISSUE_LIST_REQUEST',
  ),
  cancel: createAction('@batteryInventory/LOAD_BATTERY_ISSUE_LIST_CANCEL'),
};
