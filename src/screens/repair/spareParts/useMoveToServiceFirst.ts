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

const texts = $tk.views.RepairCardScreen;

/** Runs a change of missing parts: at once, or when the worker has let the vehicle be sent to service for it. */
export function useMoveToServiceFirst() {
  const store = useStore<RootState>();
  const {show} = useDialog();
  const held = useRef<() => void>(undefined);
  const requestState = useSelector(getSendToWaitingForServiceErrorState).networkRequestState;
  useEffect(() => {
    const change = held.current;
    if (requestState === NetworkRequestState.ERROR) held.current = undefined;
    if (requestState !== NetworkRequestState.SUCCESS || !change) return;
    held.current = undefined;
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
        titleIntlId: texts.addMissingSparePartsTitle,
        messageIntlId: texts.addMissingSparePartsInWrongStateMessage,
        buttonIntl: $tk.actions.back,
        primaryButtonIntl: $tk.global.yes,
        onPrimaryButtonPress: () => {
          const vehicleUuid = selectReportedVehicle(store.getState())?.uuid;
          if (!vehicleUuid) return;
          held.current = change;
          store.dispatch(sendToWaitingForServiceAsyncAction.request({vehicleUuid}));
        },
      });
    },
    [show, store],
  );
}
