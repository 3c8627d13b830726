import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {MultiScanNotificationConsumer} from '../../../components/notices/MultiScanNotificationConsumer';
import {useScannedVehicles} from '../../../components/scanner/useScannedVehicles';
import type {TransitMode} from '../../../gen/didodoVazaz/enums/TransitMode';
import type {TransitScanResult} from '../../../gen/didodoVazaz/records/TransitVehicle';
import {dismissScanVehicleErrorAction, scanVehicleForTransitAsyncAction} from '../../../rdx/service/transit/actions';
import {
  selectIsTransitScanVehicleRequestInProgress,
  selectTransitScanVehicleRequestError,
  selectTransitScanVehicleRequestResult,
} from '../../../rdx/service/transit/selectors';
import {useLatestRef} from '../../../utils/hooks/useLatestRef';

interface TransitScanOptions {
  onAddVehicle: (vehicle: TransitScanResult) => void;
  transitMode: TransitMode;
}

/**
 * Manages the list of scanned vehicles. Accepts only vehicles that the server allows to be moved in the selected
 * direction, into or out of transit.
 */
export function useTransitScanVehicleManager({onAddVehicle, transitMode}: TransitScanOptions) {
  const dispatch = useDispatch();
  const vehicles = useScannedVehicles({
    selectIsBusy: selectIsTransitScanVehicleRequestInProgress,
    makeRequest: ({vehicleHandle: {value}}) =>
      scanVehicleForTransitAsyncAction.request({vehicle_uuid: value, mode: transitMode}),
  });
  const {pending, add} = vehicles;
  const isLoading = useSelector(selectIsTransitScanVehicleRequestInProgress);
  const response = useSelector(selectTransitScanVehicleRequestResult);
  const error = useSelector(selectTransitScanVehicleRequestError);
  const latestOnAdd = useLatestRef(onAddVehicle);
  useEffect(() => {
    if (!pending || !response) return;
    add(pending);
    latestOnAdd.current(response);
  }, [response, pending, add, latestOnAdd]);

  return {
    alreadyScannedVehicleIdentifier: vehicles.repeatedCode,
    onVehicleIdentifierDataReceived: vehicles.handleCode,
    isVehicleScanInProgress: isLoading || Boolean(error),
    onRemoveScannedVehicle: vehicles.remove,
    onClearScannedVehicleList: vehicles.clear,
    vehicleCount: vehicles.handles.length,
    notificationsContainer: (
      <>
        <MultiScanNotificationConsumer
          alreadyScannedIdentifier={vehicles.repeatedCode}
          onClose={vehicles.resetRepeatedCode}
        />
        <DismissibleErrorDialog
          error={error}
          targetName={pending?.value}
          onDismiss={() => {
            dispatch(dismissScanVehicleErrorAction());
            vehicles.resetPending();
          }}
        />
      </>
    ),
  };
}
