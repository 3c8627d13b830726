import {useEffect, useState} from 'react';
import {useIntl} from 'react-intl';
import {useDispatch, useSelector} from 'react-redux';

import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';
import {shouldScanBeforeCollectAction} from '../../rdx/collection/collectVehicle/actions';
import {selectShouldScanBeforeCollect} from '../../rdx/collection/collectVehicle/selectors';
import {selectIsVehicleScannedByBluetooth} from '../../rdx/collection/scanner/selectors';
import type {RootState} from '../../rdx/rootState';
import {dismissVehicleDetailsError, getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {
  selectVehicleDetailsByHandle,
  selectVehicleDetailsErrorByHandle,
  selectVehicleDetailsIsLoadingByHandle,
} from '../../rdx/vehicle/details/selectors';
import {maskVehicleUuid} from '../../rdx/vehicle/vehicleLabels';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {useOnBecomingTrue} from '../../utils/hooks/useOnBecomingTrue';
import {SafetyCheckQrScanner} from './SafetyCheckQrScanner';

/**
 * Makes sure that the worker is at the right vehicle before a safety check. The scan is skipped if they have already
 * scanned the vehicle's code on the map. Detecting its beacon isn't enough.
 */
export function useSafetyCheckQrScanner({targetVehicleUuid}: {targetVehicleUuid: string}) {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  // Each scan sets a new object. Otherwise, scanning the same code again wouldn't trigger another comparison.
  const [scannedHandle, setScannedHandle] = useState<VehicleHandle>();
  const [wrongVehicleError, setWrongVehicleError] = useState<Error>();
  const shouldScan = useSelector(selectShouldScanBeforeCollect);
  const isFoundByBeacon = useSelector(selectIsVehicleScannedByBluetooth);
  // Only use the initial value of `isFoundByBeacon`, because the beacon can also be found during the check.
  const [isScanned, setIsScanned] = useState(!shouldScan && !isFoundByBeacon);
  // If the check couldn't start, the worker has to scan the vehicle again.
  useOnBecomingTrue(shouldScan, () => setIsScanned(false));
  const isLoading = useSelector(
    (state: RootState) => !!scannedHandle && selectVehicleDetailsIsLoadingByHandle(state, scannedHandle),
  );
  const detailsError = useSelector((state: RootState) =>
    scannedHandle ? selectVehicleDetailsErrorByHandle(state, scannedHandle) : null,
  );
  const scannedUuid = useSelector((state: RootState) =>
    scannedHandle && !detailsError ? selectVehicleDetailsByHandle(state, scannedHandle)?.uuid : undefined,
  );

  const compare = useLatestRef(() => {
    if (!scannedUuid) return;
    if (scannedUuid === targetVehicleUuid) {
      setIsScanned(true);
      setWrongVehicleError(undefined);
      dispatch(shouldScanBeforeCollectAction(false));
      return;
    }
    const codes = {scannedUuid: maskVehicleUuid(scannedUuid), targetUuid: maskVehicleUuid(targetVehicleUuid)};
    setWrongVehicleError(
      new Error(formatMessage({id: $tk.views.SafetyCheckQrScanner.wrongVehicleErrorMessage}, codes)),
    );
  });
  useEffect(() => {
    if (scannedHandle && !isLoading) compare.current();
  }, [scannedHandle, isLoading, compare]);

  const scanner = (
    <SafetyCheckQrScanner
      isLoading={isLoading}
      error={wrongVehicleError ?? detailsError}
      onErrorDismiss={() => {
        setWrongVehicleError(undefined);
        if (scannedHandle) dispatch(dismissVehicleDetailsError({vehicleHandle: scannedHandle}));
      }}
      onVehicleIdentifierDataReceived={({vehicleHandle}) => {
        setScannedHandle({...vehicleHandle});
        dispatch(getVehicleDetailsAsyncAction.request({vehicleHandle}));
      }}
    />
  );
  return {scanner, isScanned};
}
