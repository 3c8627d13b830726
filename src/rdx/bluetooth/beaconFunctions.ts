import {appConfig} from '../../app/config/appConfig';
import {Proximity} from '../../gen/didodoVazaz/enums/Proximity';
import {BeaconProximity, getProximityFromDistance} from '../../platform/beacons/BeaconProximity';
import type {BeaconDetails} from '../../platform/beacons/beacons.types';

/** Returns the `iot_id` of the vehicle that has this beacon. */
export const getIotIdFromBeacon = ({major, minor}: BeaconDetails): number => 65536 * major + minor;

/** Returns the distance in meters, or -1 if it is unknown. */
export const getBeaconDistance = ({distance, accuracy}: BeaconDetails): number => distance ?? accuracy ?? -1;

export const getBeaconProximity = (beacon?: BeaconDetails | null): BeaconProximity =>
  beacon && beacon.rssi !== 0 ? getProximityFromDistance(getBeaconDistance(beacon)) : BeaconProximity.Unknown;

/** Returns the distance as a fraction of `scaleDistance`, at most 1. If the distance is unknown, returns 1. */
export function getBeaconDistanceRatio(beacon: BeaconDetails): number {
  const {scaleDistance} = appConfig.lostVehicleSearch;
  const distance = getBeaconDistance(beacon);
  return distance < 0 ? 1 : Math.min(scaleDistance, distance) / scaleDistance;
}

const apiProximityByBeaconProximity: Record<BeaconProximity, Proximity> = {
  [BeaconProximity.Immediate]: Proximity.VERY_CLOSE,
  [BeaconProximity.Near]: Proximity.CLOSE,
  [BeaconProximity.Far]: Proximity.FAR,
  [BeaconProximity.Unknown]: Proximity.SIGNAL_LOST,
};

export const getBeaconProximityForLog = (beacon: BeaconDetails): Proximity =>
  apiProximityByBeaconProximity[getBeaconProximity(beacon)];
