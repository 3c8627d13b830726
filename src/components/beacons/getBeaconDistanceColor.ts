import {BeaconProximity} from '../../platform/beacons/BeaconProximity';
import type {BeaconDetails} from '../../platform/beacons/beacons.types';
import {getBeaconProximity} from '../../rdx/bluetooth/beaconFunctions';
import {Colors} from '../../uikit/colors/Colors';

const colorByProximity = {
  [BeaconProximity.Immediate]: Colors.green700,
  [BeaconProximity.Near]: Colors.green300,
  [BeaconProximity.Far]: Colors.yellow500,
  [BeaconProximity.Unknown]: Colors.content.secondary,
};

export const getBeaconDistanceColor = (beacon?: BeaconDetails | null): string =>
  colorByProximity[getBeaconProximity(beacon)];
