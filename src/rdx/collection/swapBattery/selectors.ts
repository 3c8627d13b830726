import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {selectVehicleDetailsByUuid} from '../../vehicle/details/selectors';
import {isCompartmentCheckExpired, isOpeningUnconfirmed} from './reducer';

const selectSwapBatterySlice = (state: RootState) => state.collection.swapBattery;

export const selectIsOpenCompartmentStarted = (state: RootState) =>
  selectSwapBatterySlice(state).openBatteryCompartment.requestState === NetworkRequestState.STARTED;
export const selectOpenCompartmentError = (state: RootState) =>
  selectSwapBatterySlice(state).openBatteryCompartment.requestError;

export const selectLastOpenCompartment = (state: RootState) => selectSwapBatterySlice(state).lastOpenBatteryCompartment;
export const selectLastOpenCompartmentVehicleUuid = (state: RootState) => selectLastOpenCompartment(state).vehicleUuid;
export const selectLastOpenCompartmentShouldBlockScreen = (state: RootState) =>
  selectLastOpenCompartment(state).shouldBlockScreen;

/** True while the compartment is assumed to be open, but only until the worker is allowed to report an issue. */
export function selectLastOpenCompartmentShouldBlockScreenImmediately(state: RootState): boolean {
  const compartment = selectLastOpenCompartment(state);
  const {requestedOpenAt = 0, reportIssueTimeout = 0} = compartment;
  return isOpeningUnconfirmed(compartment) && requestedOpenAt + reportIssueTimeout * 1000 > Date.now();
}

export const selectIsLastOpenCompartmentExpired = (state: RootState) =>
  isCompartmentCheckExpired(selectLastOpenCompartment(state));

export const selectIsLastOpenCompartmentAssumedOpen = (state: RootState, vehicleUuid?: string) =>
  Boolean(selectVehicleDetailsByUuid(state, vehicleUuid)?.is_battery_compartment_open) ||
  isOpeningUnconfirmed(selectLastOpenCompartment(state));

/**
 * True while the worker must stay on the screen for the vehicle's open compartment. They can leave it when the
 * compartment is closed or after reporting an issue with the vehicle.
 */
export const selectIsBlockedByOpenCompartment = (state: RootState, vehicleUuid: string) =>
  selectLastOpenCompartmentVehicleUuid(state) === vehicleUuid &&
  selectIsLastOpenCompartmentAssumedOpen(state, vehicleUuid);

export const selectFailBatterySwapInProgress = (state: RootState) =>
  selectSwapBatterySlice(state).failBatterySwap.requestState === NetworkRequestState.STARTED;
export const selectFailBatterySwapSuccessful = (state: RootState) =>
  selectSwapBatterySlice(state).failBatterySwap.requestState === NetworkRequestState.SUCCESS;
/** Vehicle whose swap was canceled, until the next swap starts. */
export const selectCancelledSwapVehicleUuid = (state: RootState) =>
  selectFailBatterySwapSuccessful(state) ? selectSwapBatterySlice(state).failBatterySwap.vehicleUuid : undefined;
export const selectFailBatterySwapError = (state: RootState) =>
  selectSwapBatterySlice(state).failBatterySwapError.error;
export const selectBatterySwapCompletionNotification = (state: RootState) =>
  selectSwapBatterySlice(state).batterySwapSessionCompleted;
