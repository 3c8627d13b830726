import {useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {useRequestStateEffect} from '../../../components/dialogs/useRequestStateEffect';
import type {VehicleIssueSelection} from '../../../gen/didodoVazaz/records/VehicleIssueSelection';
import {clearPutToChargeStateAction, putToChargeAsyncActions} from '../../../rdx/service/transitions/actions';
import {selectIsPutToChargeInProgress, selectPutToChargeState} from '../../../rdx/service/transitions/selectors';
import {RepairVehicleIsFineDialog} from './RepairVehicleIsFineDialog';

interface MarkVehicleIsFineOptions {
  /** For what has changed beside the record. */
  refresh: () => void;
  vehicleUuid?: string | null;
  /** They are rejected with it. */
  vehicleIssues: VehicleIssueSelection[];
}

/** Declares the vehicle fine, after a question when there are issues that get lost. */
export function useMarkVehicleIsFine({refresh, vehicleUuid, vehicleIssues}: MarkVehicleIsFineOptions) {
  const dispatch = useDispatch();
  const requestState = useSelector(selectPutToChargeState);
  const isInProgress = useSelector(selectIsPutToChargeInProgress);
  const [isAsking, setIsAsking] = useState(false);
  // The success of an earlier card stays in the store; a request that it left running still ends here.
  const isSent = useRef(isInProgress);
  const hide = () => setIsAsking(false);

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
    if (vehicleIssues.length) setIsAsking(true);
    else send();
  };
  const confirm = () => {
    // The dialog takes presses until it has slid out.
    if (!isAsking) return;
    send();
    hide();
  };
  return {
    action,
    dialog: <RepairVehicleIsFineDialog isVisible={isAsking} onCancelPress={hide} onConfirmPress={confirm} />,
  };
}
