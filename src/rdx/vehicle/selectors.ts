import {VehicleFeatureEnum} from '../../gen/didodoVazaz/enums/VehicleFeatureEnum';
import {VehicleState} from '../../gen/didodoVazaz/enums/VehicleState';
import type {RootState} from '../rootState';
import {selectVehicleDetailsByIdentifier} from './details/selectors';
import {isSameScooterId} from './parseScooterId';
import {vehicleHasFeature} from './vehicleRecords';

export const selectSelectedVehicleId = (state: RootState) => state.vehicle.selectedVehicle.id;
export const selectSelectedVehicleDetails = (state: RootState) =>
  selectVehicleDetailsByIdentifier(state, selectSelectedVehicleId(state));
export const selectSelectedVehicleUuid = (state: RootState) => selectSelectedVehicleDetails(state)?.uuid ?? null;

export function selectIsUUIDTheSameAsSelected(state: RootState, uuid: string): boolean {
  const selected = selectSelectedVehicleUuid(state);
  return selected !== null && isSameScooterId(selected, uuid);
}

/** Vehicles in these states won't be used again. `LOST` isn't listed, because a lost vehicle may still be found. */
const outOfUseVehicleStates: (VehicleState | undefined)[] = [
  VehicleState.LOST_FOREVER,
  VehicleState.DEAD,
  VehicleState.DISASSEMBLED,
  VehicleState.SOLD,
  VehicleState.MOVED_TO_ANOTHER_SHARD,
];
export const selectIsSelectedVehicleDead = (state: RootState) =>
  outOfUseVehicleStates.includes(selectSelectedVehicleDetails(state)?.state);

export const selectIsSelectedVehicleBatteryFaulty = (state: RootState) =>
  Boolean(selectSelectedVehicleDetails(state)?.is_battery_faulty);
export const selectIsSelectedVehicleBatteryUnderRiskOfFire = (state: RootState) =>
  Boolean(selectSelectedVehicleDetails(state)?.is_battery_under_risk_of_fire);

const selectDoesSelectedVehicleHaveFeature = (state: RootState, feature: VehicleFeatureEnum) => {
  const details = selectSelectedVehicleDetails(state);
  return details !== null && vehicleHasFeature(details, feature);
};
export const selectIsVehicleEquippedWithHelmet = (state: RootState) =>
  selectDoesSelectedVehicleHaveFeature(state, VehicleFeatureEnum.HELMET);
export const selectIsVehicleEquippedWithCableLock = (state: RootState) =>
  selectDoesSelectedVehicleHaveFeature(state, VehicleFeatureEnum.CABLE_LOCK);

export const selectSelectedVehicleRecentTrack = (state: RootState) =>
  state.vehicle.recentTracksById[selectSelectedVehicleId(state) ?? ''] ?? null;
export const getVehiclePhotoById = (state: RootState, id?: number | null) => state.vehicle.photosById[id ?? ''] ?? null;
export const getSelectedVehiclePhoto = (state: RootState) => getVehiclePhotoById(state, selectSelectedVehicleId(state));
