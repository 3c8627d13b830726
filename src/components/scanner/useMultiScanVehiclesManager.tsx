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
  onRemoveScannedVehicle: (value: VehicleHandle['value']) => void;
  onClearScannedVehicleList: () => void;
  /** That of the first vehicle since the screen opened, even if it was removed since. */
  vehicleModel: VehicleModel | null;
  vehiclesCount: number;
  /** Toast and dialogs; draw it ahead of the scanner. */
  notificationsContainer: ReactNode;
}

const texts = $tk.views.QrScannerMultiScanOverlay;

/** Gathers vehicles one scan after another. Each is loaded first, and joins the list if it fits. */
export function useMultiScanVehiclesManager({
  sameModelOnly = true,
  allowedStates,
  onAddVehicle,
  stateErrorMessageId = texts.invalidStateVehicle,
}: MultiScanOptions = {}): MultiScanVehiclesManager {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const {formatError} = useFormattedError();
  const [handles, setHandles] = useState<readonly VehicleHandle[]>([]);
  const [firstModel, setFirstModel] = useState<VehicleModel | null>(null);
  const [repeated, setRepeated] = useState<string>();
  /** The scan that waits for its answers. */
  const [pending, setPending] = useState<VehicleHandle>();
  const [refused, setRefused] = useState<{reason: 'state' | 'model'; vehicle: string}>();

  const record = useSelector(getVehicleAndReportsState);
  const recordError = useSelector(getVehicleStateRequestErrorState).error;
  const details = useSelector((state: RootState) => pending && selectVehicleDetailsByHandle(state, pending));
  const detailsError = useSelector((state: RootState) => pending && selectVehicleDetailsErrorByHandle(state, pending));
  const isRecordLoading = useSelector(getIsVehicleStateRequestInProgress);
  const areDetailsLoading = useSelector(selectVehicleDetailsIsLoading);

  const latest = useLatest({sameModelOnly, allowedStates, onAddVehicle, firstModel});
  useEffect(() => {
    if (!pending || !record || !details?.vehicle_id) return;
    const {uuid, state, model} = record.vehicle;
    if (!isVehicleFitHandle({uuid}, pending)) return;
    const rules = latest.current;
    setPending(undefined);
    if (rules.allowedStates && !rules.allowedStates.includes(state)) {
      setRefused({reason: 'state', vehicle: details.uuid ?? ''});
    } else if (rules.sameModelOnly && rules.firstModel && rules.firstModel !== model) {
      setRefused({reason: 'model', vehicle: details.uuid ?? ''});
    } else {
      setFirstModel(rules.firstModel ?? model);
      setHandles(list => [...list, pending]);
      rules.onAddVehicle?.(details, pending);
    }
  }, [pending, record, details, latest]);
  useUnmount(() => dispatch(vehicleStateForRepairResetStateAction()));

  const onVehicleIdentifierDataReceived = ({vehicleHandle, byScanner}: VehicleIdentifierData) => {
    const {value} = vehicleHandle;
    if (typeof value !== 'string') return;
    if (handles.some(handle => handle.value === value)) {
      setRepeated(value);
      return;
    }
    setRepeated(undefined);
    setPending(vehicleHandle);
    // A record from before could be this vehicle's, and out of date.
    dispatch(vehicleStateForRepairResetStateAction());
    dispatch(getVehicleDetailsAsyncAction.request({isVehicleStateRequired: true, isScanned: byScanner, vehicleHandle}));
  };

  return {
    alreadyScannedVehicleIdentifier: repeated,
    onVehicleIdentifierDataReceived,
    isVehicleScanInProgress: isRecordLoading || areDetailsLoading,
    vehicleHandleList: handles,
    onRemoveScannedVehicle: value => {
      setPending(undefined);
      setHandles(list => list.filter(handle => handle.value !== value));
    },
    onClearScannedVehicleList: () => {
      setPending(undefined);
      setRepeated(undefined);
      setHandles([]);
      dispatch(vehicleStateForRepairResetStateAction());
    },
    vehicleModel: firstModel,
    vehiclesCount: handles.length,
    notificationsContainer: (
      <>
        <MultiScanNotificationConsumer alreadyScannedIdentifier={repeated} onClose={() => setRepeated(undefined)} />
        <ErrorDialog
          isVisible={refused?.reason === 'state'}
          errorTitleIntl={texts.errorTitle}
          errorMessage={formatMessage({id: stateErrorMessageId}, {vehicle: refused?.vehicle})}
          buttonIntl={$tk.actions.dismiss}
          onDialogButtonPress={() => {
            dispatch(vehicleStateForRepairResetStateAction());
            setRefused(undefined);
          }}
        />
        <ErrorDialog
          isVisible={!!recordError}
          errorTitleIntl={texts.errorTitle}
          errorMessageIntl={formatError(recordError)}
          buttonIntl={$tk.actions.dismiss}
          onDialogButtonPress={() => dispatch(getVehicleStateForRepairDismissErrorAction())}
        />
        <ErrorDialog
          isVisible={refused?.reason === 'model'}
          errorTitleIntl={texts.errorTitle}
          errorMessageIntl={texts.errorModelMessage}
          buttonIntl={$tk.actions.dismiss}
          onDialogButtonPress={() => setRefused(undefined)}
        />
        <ErrorDialog
          isVisible={!!detailsError}
          errorTitleIntl={texts.errorTitle}
          errorMessageIntl={formatError(detailsError)}
          buttonIntl={$tk.actions.dismiss}
          onDialogButtonPress={() => dispatch(dismissVehicleDetailsError({vehicleHandle: pending}))}
        />
      </>
    ),
  };
}
