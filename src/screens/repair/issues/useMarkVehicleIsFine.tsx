import {useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {useRequestStateEffect} from '../../../components/dialogs/useRequestStateEffect';
import type {VehicleIssueSelection} from '../../../gen/didodoVazaz/records/VehicleIssueSelection';
import {clearPutToChargeStateAction, putToChargeAsyncActions} from '../../../rdx/service/transitions/actions';
import {selectIsPutToChargeInProgress, selectPutToChargeState} from '../../../rdx/service/transitions/selectors';
import {RepairVehicleIsFineDialog} from './RepairVehicleIsFineDialog';

interface MarkVehicleIsFineOptions {
  /** Called after success to reload the rest of the card. The vehicle record is reloaded automatically. */
  refresh: () => void;
  vehicleUuid?: string | null;
  /** Open issues. They are rejected when the vehicle is marked as fine. */
  vehicleIssues: VehicleIssueSelection[];
}

/** Returns an action that marks the vehicle as fine. Asks for confirmation if open issues would be rejected. */
export function useMarkVehicleIsFine({refresh, vehicleUuid, vehicleIssues}: MarkVehicleIsFineOptions) {
  const dispatch = useDispatch();
  const requestState = useSelector(selectPutToChargeState);
  const isInProgress = useSelector(selectIsPutToChargeInProgress);
  const [isDialogVisible, setIsDialogVisible] = useState(false);
  // True while this card waits for a response, so that an old success in the store is ignored. Initially true if a
  // request from an earlier card is still in flight.
  const isSent = useRef(isInProgress);
  const hide = () => setIsDialogVisible(false);

  useRequestStateEffect({
    requestState,
    onSuccess: () => {
      if (!isSent.current) return;
      isSent.current = false;
      refresh();
    },
    onErrorDismiss: () => {
      hide();
      isSent.current = false;
      dispatch(clearPutToChargeStateAction());
    },
  });

  const send = () => {
    if (!vehicleUuid || isInProgress) return;
    isSent.current = true;
    dispatch(putToChargeAsyncActions.request({vehicle_uuid: vehicleUuid, rejected_vehicle_issues: vehicleIssues}));
  };
  const action = () => {
    if (!vehicleUuid || isInProgress) return;
    if (vehicleIssues.length) setIsDialogVisible(true);
    else send();
  };
  const confirm = () => {
    // Ignore further presses while the dialog slides out.
    if (!isDialogVisible) return;
    send();
    hide();
  };
  return {
    action,
    dialog: <RepairVehicleIsFineDialog isVisible={isDialogVisible} onCancelPress={hide} onConfirmPress={confirm} />,
  };
}
