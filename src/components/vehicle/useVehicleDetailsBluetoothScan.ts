import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {getBeaconDistance} from '../../rdx/bluetooth/beaconFunctions';
import {selectBeaconDetails} from '../../rdx/bluetooth/selectors';
import {selectBluetoothScanMaxDistanceInMeters} from '../../rdx/charger/selectors';
import {selectCollectionError, selectShouldScanBeforeCollect} from '../../rdx/collection/collectVehicle/selectors';
import {doCollectionScannerVehicleOperationAction} from '../../rdx/collection/scanner/doCollectionScannerVehicleOperationAction';
import {
  getCollectionScannedUuid,
  getCollectionScannerError,
  getIsCollectionScannerOperationInProgress,
  selectIsVehicleScannedByBluetooth,
} from '../../rdx/collection/scanner/selectors';
import type {AppThunkDispatch} from '../../rdx/helpers/appThunk';
import type {RootState} from '../../rdx/rootState';
import {makeVehicleHandleForId} from '../../rdx/vehicle/vehicleHandles';
import {useSnackBarContext} from '../notices/useSnackBarContext';

function selectIsBeaconInRange(state: RootState, iotId?: number): boolean {
  const beacon = iotId ? selectBeaconDetails(state, iotId) : undefined;
  const distance = beacon ? getBeaconDistance(beacon) : -1;
  return distance >= 0 && distance <= selectBluetoothScanMaxDistanceInMeters(state);
}

const selectIsScannerIdle = (state: RootState) =>
  !getIsCollectionScannerOperationInProgress(state) &&
  !getCollectionScannerError(state) &&
  !selectCollectionError(state);

/**
 * Identifies a vehicle by its Bluetooth beacon if the beacon is close enough. The worker then doesn't have to scan the
 * vehicle's QR code.
 */
export function useVehicleDetailsBluetoothScan(
  vehicleId: number | null,
  vehicleDetails: VehicleDetailsRecord | null,
): void {
  const dispatch = useDispatch<AppThunkDispatch>();
  const {showSnackBar, hideSnackBar} = useSnackBarContext();
  const {uuid, iot_id: iotId} = vehicleDetails ?? {};
  const isInRange = useSelector((state: RootState) => selectIsBeaconInRange(state, iotId));
  const isScannerIdle = useSelector(selectIsScannerIdle);
  const isIdentified = useSelector(
    (state: RootState) =>
      Boolean(uuid) && !selectShouldScanBeforeCollect(state) && getCollectionScannedUuid(state) === uuid,
  );
  const isIdentifiedByBeacon = useSelector(selectIsVehicleScannedByBluetooth) && isIdentified;

  // Skip vehicles without a UUID. They never count as identified, so they would be requested over and over.
  const shouldScan = Boolean(uuid) && isInRange && isScannerIdle && !isIdentified;
  useEffect(() => {
    if (!vehicleId || !shouldScan) return;
    const vehicleHandle = makeVehicleHandleForId(vehicleId);
    void dispatch(doCollectionScannerVehicleOperationAction({vehicleHandle, shouldCollect: false, byBluetooth: true}));
  }, [dispatch, vehicleId, shouldScan]);

  useEffect(() => {
    if (!isIdentifiedByBeacon) return;
    showSnackBar({titleIntlId: $tk.views.VehicleBottomSheet.vehicleScannedByBluetooth});
    return hideSnackBar;
  }, [isIdentifiedByBeacon, showSnackBar, hideSnackBar]);
}
