import {createSelector} from 'reselect';

import type {RootState} from '../rootState';

export const selectBluetoothState = (state: RootState): string => state.bluetooth.state.state;

export const selectBeaconMap = (state: RootState) => state.bluetooth.beacons.beaconMap;

/** Sorted by IoT ID, because objects list their integer keys in ascending order. */
export const selectBeaconList = createSelector([selectBeaconMap], beaconMap =>
  Object.values(beaconMap).map(({beacon}) => beacon),
);

export const selectBeaconDetails = (state: RootState, iotId: number) => selectBeaconMap(state)[iotId]?.beacon;

export const selectBeaconsRegion = () => 'VEHICLES';
export const selectBeaconsUUID = () => 'b9407f30-f5f8-466e-aff9-25556b57fe6b';
