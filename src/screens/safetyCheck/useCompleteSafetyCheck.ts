import {useDispatch} from 'react-redux';

import type {RootState} from '../../rdx/rootState';
import {lockAndCompleteSafetyCheckAsyncAction} from '../../rdx/safetyCheck/actions';
import {getSafetyCheckCompleteStatus, selectReportedIssues} from '../../rdx/safetyCheck/selectors';
import {useOneRequestAtATime} from '../../utils/hooks/useOneRequestAtATime';

const selectIsCompletingOrCompleted = (state: RootState) => {
  const {isSafetyCheckCompleting, isSafetyCheckCompleted} = getSafetyCheckCompleteStatus(state);
  return isSafetyCheckCompleting || isSafetyCheckCompleted;
};

/** Returns a function that completes the safety check and reports the selected issues, if there are any. */
export function useCompleteSafetyCheck(vehicleUuid: string) {
  const dispatch = useDispatch();
  return useOneRequestAtATime(selectIsCompletingOrCompleted, (state, options: {to_collect?: boolean} = {}) => {
    const issues = selectReportedIssues(state);
    dispatch(
      lockAndCompleteSafetyCheckAsyncAction.request({
        vehicle_uuid: vehicleUuid,
        ...(issues.length > 0 && {vehicle_issues: issues}),
        ...options,
      }),
    );
  });
}
