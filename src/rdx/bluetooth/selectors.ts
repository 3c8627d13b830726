import {createSelector} from 'reselect';

import type {RootState} from '../rootState';

export const selectBluetoothState = (state: RootState): string => state.bluetooth.state.state;

export const selectBeaconMap = (state: RootState) => state.bluetooth.beacons.beaconMap;

/** In ascending order of the IoT ids, as an object keeps its whole-number keys. */
export const selectBeaconList = createSelector([selectBeaconMap], beaconMap =>
  Object.values(beaconMap).map(({beacon}) => beacon),
);

export const selectBeaconDetails = (state: RootState, iotId: number) => selectBeaconMap(state)[iotId]?.beacon;

export const selectBeaconsRegion = () => 'VEHICLES';
export const selectBeaconsUUID = () => 'b9407f30-f5f8-466e-aff9-25556b57fe6b';
