import {useDispatch, useSelector} from 'react-redux';

import type {InspectedIssue} from '../../../gen/didodoVazaz/records/VehicleIssueReportViews';
import {
  clearRemoveVehicleIssueReportStateAction,
  removeVehicleIssueReportAsyncAction,
} from '../../../rdx/service/transitions/actions';
import {selectRemoveVehicleIssueReportState} from '../../../rdx/service/transitions/selectors';
import {useIssueRequestLifecycle} from './useIssueRequestLifecycle';

/** Returns an action that rejects a reported issue. */
export function useRemoveReport({vehicleUuid}: {vehicleUuid?: string | null}) {
  const dispatch = useDispatch();
  const requestState = useSelector(selectRemoveVehicleIssueReportState);
  const isInProgress = useIssueRequestLifecycle({requestState, clear: clearRemoveVehicleIssueReportStateAction});
  const action = (issue: InspectedIssue) => {
    if (isInProgress || !vehicleUuid) return;
    dispatch(removeVehicleIssueReportAsyncAction.request({vehicle_uuid: vehicleUuid, vehicle_issue: issue}));
  };
  return {action};
}
