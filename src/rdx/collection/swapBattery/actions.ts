import type {BatteryCompartmentOpening} from '../../../gen/didodoVazaz/records/BatteryCompartmentOpening';
import type {UserId} from '../../../session/sessionState';
import {createAction, createAsyncAction} from '../../helpers/actions';

/** Opens the vehicle's battery compartment. Does nothing if the app is already trying to open it. */
export const openBatteryCompartmentAction = createAction<{vehicle_uuid: string}>(
  '@collection/OPEN_BATTERY_COMPARTMENT',
);
export const openBatteryCompartmentAsyncActions = createAsyncAction<
  {vehicle_uuid: string},
  BatteryCompartmentOpening & {opened_by?: UserId}
>('@collection/OPEN_BATTERY_COMPARTMENT_START', {
  failureTitle: $tk.views.SwappableBattery.unlockBattery,
  perVehicle: true,
});
/** Clears the last opened compartment and the state of the request that opened it. */
export const dismissOpenBatteryCompartmentStateAction = createAction(
  '@collection/DISMISS_OPEN_BATTERY_COMPARTMENT_STATE',
);

export const failBatterySwapAsyncActions = createAsyncAction<{
  vehicle_uuid: string;
  /** True to close the screen after a successful request. Defaults to true. */
  shouldNavigateBack?: boolean;
}>('@collection/FAIL_BATTERY_SWAP_START', {
  failureTitle: $tk.views.VehicleTaskActions.battery_swap_cancel,
  perVehicle: true,
});
export const dismissFailBatterySwapStateAction = createAction('@collection/DISMISS_FAIL_BATTERY_SWAP_STATE');

export type BatterySwapNotification = NonNullable<BatteryCompartmentOpening['notification']>;

export const triggerBatterySwapSessionCompletedAction = createAction<BatterySwapNotification>(
  '@collection/TRIGGER_BATTERY_SWAP_SESSION_COMPLETED',
);
export const dismissBatterySwapSessionCompletedAction = createAction(
  '@collection/DISMISS_BATTERY_SWAP_SESSION_COMPLETED',
);
