import {act} from '@testing-library/react-native';

import {shouldScanBeforeCollectAction} from '../../rdx/collection/collectVehicle/actions';
import {scannedVehicleOperationStartAction} from '../../rdx/collection/scanner/actions';
import {makeVehicleHandleForUuid} from '../../rdx/vehicle/vehicleHandles';
import {renderHookInApp} from '../../testing/renderInApp';
import {useSafetyCheckQrScanner} from './useSafetyCheckQrScanner';

const vehicleHandle = makeVehicleHandleForUuid('123-456');
/** The card on the map behind the check has identified the vehicle by its beacon. */
const beaconFoundActions = [
  scannedVehicleOperationStartAction({vehicleHandle, byScanner: false, byBluetooth: true}),
  shouldScanBeforeCollectAction(false),
];

const startScanner = (shouldScan: boolean) =>
  renderHookInApp(() => useSafetyCheckQrScanner({targetVehicleUuid: '123-456'}), {
    actions: [shouldScanBeforeCollectAction(shouldScan)],
    serverApi: {
      rentalOrderCharger: {vehicleGetDetailsByIdentifier: async () => ({vehicle_id: 11, uuid: '123-456'}) as never},
    },
  });

it("doesn't interrupt the check when the vehicle's beacon is found", () => {
  const {result, dispatch} = startScanner(false);
  beaconFoundActions.forEach(dispatch);
  expect(result.current.isScanned).toBe(true);
});

it('requires another scan after a failed start, even if the beacon is found', async () => {
  const {result, dispatch} = startScanner(true);
  const scan = () =>
    act(async () => result.current.scanner.props.onVehicleIdentifierDataReceived({byScanner: true, vehicleHandle}));
  await scan();
  expect(result.current.isScanned).toBe(true);
  [shouldScanBeforeCollectAction(true), ...beaconFoundActions].forEach(dispatch);
  expect(result.current.isScanned).toBe(false);
  await scan();
  expect(result.current.isScanned).toBe(true);
});
