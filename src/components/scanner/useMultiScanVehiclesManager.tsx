import {type ReactNode, useEffect, useState} from 'react';
import {useIntl} from 'react-intl';
import {useDispatch, useSelector} from 'react-redux';

import type {VehicleModel} from '../../gen/didodoVazaz/enums/VehicleModel';
import type {VehicleState} from '../../gen/didodoVazaz/enums/VehicleState';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';
import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';
import type {RootState} from '../../rdx/rootState';
import {
  getVehicleStateForRepairDismissErrorAction,
  vehicleStateForRepairResetStateAction,
} from '../../rdx/service/vehicleAndReports/actions';
import {
  getIsVehicleStateRequestInProgress,
  getVehicleAndReportsState,
  getVehicleStateRequestErrorState,
} from '../../rdx/service/vehicleAndReports/selectors';
import {dismissVehicleDetailsError, getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {
  selectVehicleDetailsByHandle,
  selectVehicleDetailsErrorByHandle,
  selectVehicleDetailsIsLoading,
} from '../../rdx/vehicle/details/selectors';
import {isVehicleFitHandle} from '../../rdx/vehicle/vehicleHandles';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {useMountAndUnmount} from '../../utils/hooks/useMountAndUnmount';
import {ErrorDialog} from '../dialogs/ErrorDialog';
import {useFormattedError} from '../dialogs/useFormattedError';
import {MultiScanNotificationConsumer} from '../notices/MultiScanNotificationConsumer';
import {useScannedVehicles} from './useScannedVehicles';

interface MultiScanOptions {
  /** Only accepts vehicles of the same model as the first scanned vehicle. True by default. */
  sameModelOnly?: boolean;
  /** Only accepts vehicles whose workshop record has one of these states. By default, any state is accepted. */
  allowedStates?: readonly VehicleState[];
  /** Called once for each vehicle that is added to the list. */
  onAddVehicle?: (details: VehicleDetailsRecord, vehicleHandle: VehicleHandle) => void;
  /**
   * ID of the error message for vehicles whose state isn't allowed. The message can contain the placeholder
   * `{vehicle}`.
   */
  stateErrorMessageId?: string;
}

export interface MultiScanVehiclesManager {
  alreadyScannedVehicleIdentifier?: string;
  onVehicleIdentifierDataReceived: (data: VehicleIdentifierData) => void;
  isVehicleScanInProgress: boolean;
  vehicleHandleList: readonly VehicleHandle[];
  onRemoveScannedVehicle: (code: string) => void;
  onClearScannedVehicleList: () => void;
  /** Model of the first vehicle added since the screen opened, even if that vehicle was removed later. */
  vehicleModel: VehicleModel | null;
  vehiclesCount: number;
  /** Toast and error dialogs. Render this element on the screen, before the scanner. */
  notificationsContainer: ReactNode;
}

const intlIds = $tk.views.QrScannerMultiScanOverlay;

const selectIsVehicleLoading = (state: RootState) =>
  getIsVehicleStateRequestInProgress(state) || selectVehicleDetailsIsLoading(state);

/**
 * Manages a list of scanned vehicles. Loads the details of each vehicle, and adds the vehicle to the list if its model
 * and state are allowed.
 */
export function useMultiScanVehiclesManager({
  sameModelOnly = true,
  allowedStates,
  onAddVehicle,
  stateErrorMessageId = intlIds.invalidStateVehicle,
}: MultiScanOptions = {}): MultiScanVehiclesManager {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const {formatError} = useFormattedError();
  const [firstModel, setFirstModel] = useState<VehicleModel | null>(null);
  const resetVehicleRecord = () => {
    dispatch(vehicleStateForRepairResetStateAction());
    dispatch(getVehicleStateForRepairDismissErrorAction());
  };
  const vehicles = useScannedVehicles({
    selectIsBusy: selectIsVehicleLoading,
    makeRequest: ({vehicleHandle, byScanner}) => {
      // The store may contain an outdated record of this vehicle. Reset it, so that it isn't mistaken for the response.
      resetVehicleRecord();
      return getVehicleDetailsAsyncAction.request({isVehicleStateRequired: true, isScanned: byScanner, vehicleHandle});
    },
  });
  const {pending, add, resetPending} = vehicles;
  const isLoading = useSelector(selectIsVehicleLoading);

  const record = useSelector(getVehicleAndReportsState)?.vehicle;
  const details = useSelector((state: RootState) => pending && selectVehicleDetailsByHandle(state, pending));
  /** False if the server returned a different vehicle than the scanned one. Undefined until the response arrives. */
  const isSameVehicle = pending && record && isVehicleFitHandle(record, pending);
  const isVehicleLoaded = Boolean(isSameVehicle && details);
  const recordError = useSelector(getVehicleStateRequestErrorState).error;
  const detailsError = useSelector((state: RootState) => pending && selectVehicleDetailsErrorByHandle(state, pending));

  const getRejectionMessage = () => {
    if (!pending) return undefined;
    const error = detailsError ?? recordError;
    if (error) return formatError(error);
    if (!isVehicleLoaded || !record) return undefined;
    if (allowedStates && !allowedStates.includes(record.state)) {
      return formatMessage({id: stateErrorMessageId}, {vehicle: record.uuid});
    }
    const isOtherModel = sameModelOnly && firstModel && firstModel !== record.model;
    return isOtherModel ? formatMessage({id: intlIds.errorModelMessage}) : undefined;
  };
  const rejectionMessage = getRejectionMessage();
  const addVehicle = useLatestRef(() => {
    if (!pending || !details || !record) return;
    setFirstModel(firstModel ?? record.model);
    add(pending);
    onAddVehicle?.(details, pending);
  });
  const isAccepted = isVehicleLoaded && !rejectionMessage;
  useEffect(() => {
    if (isAccepted) addVehicle.current();
  }, [isAccepted, addVehicle]);
  useEffect(() => {
    // The server returned a vehicle with a different code. Don't add it, and continue with the next code.
    if (isSameVehicle === false) resetPending();
  }, [isSameVehicle, resetPending]);
  // Drop requests from other screens, otherwise the scanner would stay paused until their responses arrive.
  useMountAndUnmount(() => void dispatch(vehicleStateForRepairResetStateAction()));

  return {
    alreadyScannedVehicleIdentifier: vehicles.repeatedCode,
    onVehicleIdentifierDataReceived: vehicles.handleCode,
    isVehicleScanInProgress: isLoading || Boolean(rejectionMessage),
    vehicleHandleList: vehicles.handles,
    onRemoveScannedVehicle: vehicles.remove,
    onClearScannedVehicleList: () => {
      vehicles.clear();
      dispatch(vehicleStateForRepairResetStateAction());
    },
    vehicleModel: firstModel,
    vehiclesCount: vehicles.handles.length,
    notificationsContainer: (
      <>
        <MultiScanNotificationConsumer
          alreadyScannedIdentifier={vehicles.repeatedCode}
          onClose={vehicles.resetRepeatedCode}
        />
        <ErrorDialog
          isVisible={Boolean(rejectionMessage)}
          errorTitleIntl={intlIds.errorTitle}
          targetName={pending?.value}
          errorMessage={rejectionMessage}
          buttonIntl={$tk.actions.dismiss}
          onDialogButtonPress={() => {
            resetVehicleRecord();
            dispatch(dismissVehicleDetailsError({vehicleHandle: pending}));
            resetPending();
          }}
        />
      </>
    ),
  };
}
