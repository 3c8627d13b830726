import {useDispatch, useSelector} from 'react-redux';

import {lockAndCompleteSafetyCheckAsyncAction} from '../../rdx/safetyCheck/actions';
import {getSafetyCheckCompleteStatus, selectReportedIssues} from '../../rdx/safetyCheck/selectors';

/** Returns a function that completes the safety check and reports the selected issues, if there are any. */
export function useCompleteSafetyCheck(vehicleUuid: string) {
  const dispatch = useDispatch();
  const issues = useSelector(selectReportedIssues);
  const {isSafetyCheckCompleting, isSafetyCheckCompleted} = useSelector(getSafetyCheckCompleteStatus);
  return (options: {to_collect?: boolean} = {}) => {
    if (isSafetyCheckCompleting || isSafetyCheckCompleted) return;
    dispatch(
      lockAndCompleteSafetyCheckAsyncAction.request({
        vehicle_uuid: vehicleUuid,
        ...(issues.length > 0 && {vehicle_issues: issues}),
        ...options,
      }),
    );
  };
}
