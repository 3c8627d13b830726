import {useDispatch, useSelector} from 'react-redux';
import type {UnknownAction} from 'redux';

import {useRequestStateEffect} from '../../../components/dialogs/useRequestStateEffect';
import type {RequestSlice} from '../../../rdx/helpers/requestState';
import {selectIsAnyVehicleIssueReportActionInProgress} from '../../../rdx/service/transitions/selectors';

interface IssueRequestLifecycleOptions {
  requestState: RequestSlice;
  clear: () => UnknownAction;
}

/**
 * Manages the request state for resolving or rejecting an issue. Resets it after a success, or when the worker
 * dismisses the error. Returns true while any issue request is in flight.
 */
export function useIssueRequestLifecycle({requestState, clear}: IssueRequestLifecycleOptions) {
  const dispatch = useDispatch();
  const isInProgress = useSelector(selectIsAnyVehicleIssueReportActionInProgress);
  useRequestStateEffect({
    requestState,
    onSuccess: () => dispatch(clear()),
    onErrorDismiss: () => dispatch(clear()),
  });
  return isInProgress;
}
