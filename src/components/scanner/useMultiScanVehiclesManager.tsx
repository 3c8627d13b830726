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
import {useLatest} from '../../utils/hooks/useLatest';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {ErrorDialog} from '../dialogs/ErrorDialog';
import {useFormattedError} from '../dialogs/useFormattedError';
import {MultiScanNotificationConsumer} from '../notices/MultiScanNotificationConsumer';
import {useScannedVehicles} from './useScannedVehicles';

interface MultiScanOptions {
  /** Takes only vehicles of the first one's model. */
  sameModelOnly?: boolean;
  /** States in the workshop's record; any other is refused. Without them all are taken. */
  allowedStates?: readonly VehicleState[];
  /** Called once for each vehicle that joins the list. */
  onAddVehicle?: (details: VehicleDetailsRecord, vehicleHandle: VehicleHandle) => void;
  /** Tells why a state is refused; its text may name the {vehicle}. */
  stateErrorMessageId?: string;
}

export interface MultiScanVehiclesManager {
  alreadyScannedVehicleIdentifier?: string;
  onVehicleIdentifierDataReceived: (data: VehicleIdentifierData) => void;
  isVehicleScanInProgress: boolean;
  vehicleHandleList: readonly VehicleHandle[];
  onRemoveScannedVehicle: (code: string) => void;
  onClearScannedVehicleList: () => void;
  /** That of the first vehicle since the screen opened, even if it was removed since. */
  vehicleModel: VehicleModel | null;
  vehiclesCount: number;
  /** Toast and dialogs; draw it ahead of the scanner. */
  notificationsContainer: ReactNode;
}

const intlIds = $tk.views.QrScannerMultiScanOverlay;

const selectIsVehicleLoading = (state: RootState) =>
  getIsVehicleStateRequestInProgress(state) || selectVehicleDetailsIsLoading(state);

/** Gathers vehicles one scan after another. Each is loaded first, and joins the list if it fits. */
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
      // A record from before could be this vehicle's, and out of date.
      resetVehicleRecord();
      return getVehicleDetailsAsyncAction.request({isVehicleStateRequired: true, isScanned: byScanner, vehicleHandle});
    },
  });
  const {pending, add, resetPending} = vehicles;

  const record = useSelector(getVehicleAndReportsState)?.vehicle;
  const details = useSelector((state: RootState) => pending && selectVehicleDetailsByHandle(state, pending));
  /** Undefined until the answer is there. */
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
  const addVehicle = useLatest(() => {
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
    // Found under another code, it does not join, nor does it hold up the next.
    if (isSameVehicle === false) resetPending();
  }, [isSameVehicle, resetPending]);
  useUnmount(() => dispatch(vehicleStateForRepairResetStateAction()));

  return {
    alreadyScannedVehicleIdentifier: vehicles.repeatedCode,
    onVehicleIdentifierDataReceived: vehicles.handleCode,
    isVehicleScanInProgress: useSelector(selectIsVehicleLoading) || Boolean(rejectionMessage),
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
