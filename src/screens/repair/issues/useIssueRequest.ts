import {useDispatch, useSelector} from 'react-redux';
import type {UnknownAction} from 'redux';

import {useRequestStateEffect} from '../../../components/dialogs/useRequestStateEffect';
import type {RequestSlice} from '../../../rdx/helpers/requestState';
import {selectIsAnyVehicleIssueReportActionInProgress} from '../../../rdx/service/transitions/selectors';

export interface IssueActionOptions {
  /** After an error: when only the answer got lost, the issue has changed all the same. */
  refresh: () => void;
  vehicleUuid?: string | null;
}

interface IssueRequest extends Pick<IssueActionOptions, 'refresh'> {
  requestState: RequestSlice;
  clear: () => UnknownAction;
}

/** What resolving and rejecting an issue share: one of them at a time, and each outcome is told once. */
export function useIssueRequest({requestState, clear, refresh}: IssueRequest) {
  const dispatch = useDispatch();
  const isInProgress = useSelector(selectIsAnyVehicleIssueReportActionInProgress);
  useRequestStateEffect({
    requestState,
    onSuccess: () => dispatch(clear()),
    onErrorDismiss: () => {
      dispatch(clear());
      refresh();
    },
  });
  return isInProgress;
}
