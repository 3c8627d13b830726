import {useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {MultiScanNotificationConsumer} from '../../../components/notices/MultiScanNotificationConsumer';
import type {TransitMode} from '../../../gen/didodoVazaz/enums/TransitMode';
import {VehicleHandleType} from '../../../gen/didodoVazaz/enums/VehicleHandleType';
import type {TransitScanResult} from '../../../gen/didodoVazaz/records/TransitVehicle';
import type {VehicleIdentifierData} from '../../../rdx/camera/VehicleIdentifierData';
import {dismissScanVehicleErrorAction, scanVehicleForTransitAsyncAction} from '../../../rdx/service/transit/actions';
import {
  selectTransitScanVehicleRequestError,
  selectTransitScanVehicleRequestResult,
} from '../../../rdx/service/transit/selectors';
import {vehicleStateForRepairResetStateAction} from '../../../rdx/service/vehicleAndReports/actions';
import {useLatest} from '../../../utils/hooks/useLatest';

interface TransitScanOptions {
  onAddVehicle: (vehicle: TransitScanResult) => void;
  transitMode: TransitMode;
}

/** Gathers vehicles that the server allows to be moved in that direction. */
export function useTransitScanVehicleManager({onAddVehicle, transitMode}: TransitScanOptions) {
  const dispatch = useDispatch();
  const [uuids, setUuids] = useState<readonly string[]>([]);
  const [repeated, setRepeated] = useState<string>();
  /** The scan that waits for its answer. */
  const [pending, setPending] = useState<string>();
  const answer = useSelector(selectTransitScanVehicleRequestResult);
  const error = useSelector(selectTransitScanVehicleRequestError);
  const latestOnAdd = useLatest(onAddVehicle);
  useEffect(() => {
    if (!pending || answer?.vehicle_uuid !== pending) return;
    setPending(undefined);
    setUuids(list => [...list, pending]);
    latestOnAdd.current(answer);
  }, [answer, pending, latestOnAdd]);

  return {
    alreadyScannedVehicleIdentifier: repeated,
    onVehicleIdentifierDataReceived: ({vehicleHandle: {type, value: uuid}}: VehicleIdentifierData) => {
      if (type !== VehicleHandleType.UUID) return;
      if (uuids.includes(uuid)) {
        setRepeated(uuid);
        return;
      }
      setRepeated(undefined);
      setPending(uuid);
      dispatch(scanVehicleForTransitAsyncAction.request({vehicle_uuid: uuid, mode: transitMode}));
    },
    vehicleUuidList: uuids,
    onRemoveScannedVehicle: (uuid: string) => {
      setPending(undefined);
      setUuids(list => list.filter(one => one !== uuid));
    },
    onClearScannedVehicleList: () => {
      setPending(undefined);
      setRepeated(undefined);
      setUuids([]);
      dispatch(vehicleStateForRepairResetStateAction());
    },
    vehicleCount: uuids.length,
    notificationsContainer: (
      <>
        <MultiScanNotificationConsumer alreadyScannedIdentifier={repeated} onClose={() => setRepeated(undefined)} />
        <DismissibleErrorDialog error={error} onDismiss={() => dispatch(dismissScanVehicleErrorAction())} />
      </>
    ),
  };
}
