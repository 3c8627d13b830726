import {useDispatch, useSelector} from 'react-redux';
import type {UnknownAction} from 'redux';

import {useRequestStateEffect} from '../../../components/dialogs/useRequestStateEffect';
import type {RequestSlice} from '../../../rdx/helpers/requestState';
import {selectIsAnyVehicleIssueReportActionInProgress} from '../../../rdx/service/transitions/selectors';

interface IssueRequest {
  requestState: RequestSlice;
  clear: () => UnknownAction;
}

/** What resolving and rejecting an issue share: one of them at a time, and each outcome is told once. */
export function useIssueRequest({requestState, clear}: IssueRequest) {
  const dispatch = useDispatch();
  const isInProgress = useSelector(selectIsAnyVehicleIssueReportActionInProgress);
  useRequestStateEffect({
    requestState,
    onSuccess: () => dispatch(clear()),
    onErrorDismiss: () => dispatch(clear()),
  });
  return isInProgress;
}
