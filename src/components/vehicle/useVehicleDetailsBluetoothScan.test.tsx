import type {UnknownAction} from 'redux';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {BeaconDetails} from '../../platform/beacons/beacons.types';
import {foundBeaconsAction} from '../../rdx/bluetooth/actions';
import {getChargerConfigurationAsync} from '../../rdx/charger/actions';
import {collectVehicleAsyncAction, shouldScanBeforeCollectAction} from '../../rdx/collection/collectVehicle/actions';
import {scannedVehicleSetUuidAction} from '../../rdx/collection/scanner/actions';
import {doCollectionScannerVehicleOperationAction} from '../../rdx/collection/scanner/doCollectionScannerVehicleOperationAction';
import {renderHookInApp} from '../../testing/renderInApp';
import {useVehicleDetailsBluetoothScan} from './useVehicleDetailsBluetoothScan';

jest.mock('../../rdx/collection/scanner/doCollectionScannerVehicleOperationAction', () => ({
  doCollectionScannerVehicleOperationAction: jest.fn(() => ({type: 'operation'})),
}));

const vehicle = {vehicle_id: 11, uuid: '123-456', iot_id: 131075} as VehicleDetailsRecord;
const createBeaconFoundAction = (distance?: number) =>
  foundBeaconsAction({
    beacons: [{major: 2, minor: 3, rssi: -60, distance} as BeaconDetails],
    position: null,
    lastSeen: 1,
  });
const allow = (bluetooth_scan_max_distance_in_meters: number) =>
  getChargerConfigurationAsync.success({bluetooth_scan_max_distance_in_meters});
const vehicleIdentifiedActions = [scannedVehicleSetUuidAction('123-456'), shouldScanBeforeCollectAction(false)];

function show(details: VehicleDetailsRecord, actions: UnknownAction[]) {
  jest.mocked(doCollectionScannerVehicleOperationAction).mockClear();
  const {dispatch} = renderHookInApp(() => useVehicleDetailsBluetoothScan(11, details));
  actions.forEach(dispatch);
  return jest.mocked(doCollectionScannerVehicleOperationAction).mock.calls;
}

it.each<[string, number, UnknownAction[], VehicleDetailsRecord?]>([
  [
    'at the maximum distance',
    1,
    [allow(5), createBeaconFoundAction(5), createBeaconFoundAction(5), createBeaconFoundAction(4)],
  ],
  ['beyond the maximum distance', 0, [allow(5), createBeaconFoundAction(5.1)]],
  ['at an unknown distance', 0, [allow(5), createBeaconFoundAction()]],
  ['at distance 0 without a configured maximum', 1, [createBeaconFoundAction(0)]],
  ['above distance 0 without a configured maximum', 0, [createBeaconFoundAction(0.1)]],
  ['already identified', 0, [allow(5), ...vehicleIdentifiedActions, createBeaconFoundAction(4)]],
  [
    'identified, then selected again',
    1,
    [allow(5), ...vehicleIdentifiedActions, createBeaconFoundAction(4), shouldScanBeforeCollectAction(true)],
  ],
  ['after a failed collect', 0, [allow(5), collectVehicleAsyncAction.failure(new Error()), createBeaconFoundAction(4)]],
  ['without a UUID', 0, [allow(5), createBeaconFoundAction(4)], {...vehicle, uuid: null}],
])('identifies a vehicle by its beacon: %s (%d times)', (_name, times, actions, details = vehicle) => {
  const operation = {vehicleHandle: {type: 'id', value: 11}, shouldCollect: false, byBluetooth: true};
  expect(show(details, actions)).toEqual(Array(times).fill([operation]));
});
