import {usePreventRemove} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {useSelector, useStore} from 'react-redux';

import {useDialog} from '../../../components/dialogs/useDialog';
import {NetworkRequestState} from '../../../rdx/helpers/requestState';
import type {RootState} from '../../../rdx/rootState';
import {
  sendToWaitingForServiceAsyncAction,
  sendToWaitingForServiceResetAction,
} from '../../../rdx/service/transitions/actions';
import {getSendToWaitingForServiceErrorState} from '../../../rdx/service/transitions/selectors';
import {
  selectMoveToServiceAfterLogMissingSparePartsNeeded,
  selectReportedVehicle,
} from '../../../rdx/service/vehicleAndReports/selectors';

const intlIds = $tk.views.RepairCardScreen;

/**
 * Returns a function that runs a change to the missing parts. If the vehicle hasn't been sent to service yet, the
 * worker has to agree to that first, and the change runs when the vehicle has been sent. While that request is in
 * flight, the worker can't leave the screen, because the change would be lost.
 */
export function useRunAfterMoveToService() {
  const store = useStore<RootState>();
  const {show} = useDialog();
  const [pendingChange, setPendingChange] = useState<{run: () => void}>();
  const requestState = useSelector(getSendToWaitingForServiceErrorState).networkRequestState;
  useEffect(() => {
    if (requestState === NetworkRequestState.ERROR) setPendingChange(undefined);
    if (requestState !== NetworkRequestState.SUCCESS || !pendingChange) return;
    setPendingChange(undefined);
    pendingChange.run();
    store.dispatch(sendToWaitingForServiceResetAction());
  }, [requestState, pendingChange, store]);
  usePreventRemove(pendingChange !== undefined, () => {});

  return (change: () => void) => {
    if (!selectMoveToServiceAfterLogMissingSparePartsNeeded(store.getState())) {
      change();
      return;
    }
    show({
      titleIntlId: intlIds.addMissingSparePartsTitle,
      messageIntlId: intlIds.addMissingSparePartsInWrongStateMessage,
      buttonIntl: $tk.actions.back,
      primaryButtonIntl: $tk.global.yes,
      onPrimaryButtonPress: () => {
        const vehicleUuid = selectReportedVehicle(store.getState())?.uuid;
        if (!vehicleUuid) return;
        store.dispatch(sendToWaitingForServiceAsyncAction.request({vehicleUuid}));
        setPendingChange({run: change});
      },
    });
  };
}
