import {useCallback, useEffect, useRef} from 'react';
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
 * worker has to agree to send it there first.
 */
export function useRunAfterMoveToService() {
  const store = useStore<RootState>();
  const {show} = useDialog();
  const pendingChange = useRef<() => void>(undefined);
  const requestState = useSelector(getSendToWaitingForServiceErrorState).networkRequestState;
  useEffect(() => {
    const change = pendingChange.current;
    if (requestState === NetworkRequestState.ERROR) pendingChange.current = undefined;
    if (requestState !== NetworkRequestState.SUCCESS || !change) return;
    pendingChange.current = undefined;
    change();
    store.dispatch(sendToWaitingForServiceResetAction());
  }, [requestState, store]);

  return useCallback(
    (change: () => void) => {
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
          pendingChange.current = change;
          store.dispatch(sendToWaitingForServiceAsyncAction.request({vehicleUuid}));
        },
      });
    },
    [show, store],
  );
}
