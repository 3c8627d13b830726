import {useCallback} from 'react';
import {useStore} from 'react-redux';

import type {RootState} from '../../rdx/rootState';
import {lockAndCompleteSafetyCheckAsyncAction} from '../../rdx/safetyCheck/actions';
import {getSafetyCheckCompleteStatus, selectReportedIssues} from '../../rdx/safetyCheck/selectors';

/** Finishes the check, with the picked issues if there are any. */
export function useCompleteSafetyCheck(vehicleUuid: string) {
  const store = useStore<RootState>();
  return useCallback(
    (answer: {to_collect?: boolean} = {}) => {
      const {isSafetyCheckCompleting, isSafetyCheckCompleted} = getSafetyCheckCompleteStatus(store.getState());
      // The backend would refuse a second completion, and a check that went well would end with an error.
      if (isSafetyCheckCompleting || isSafetyCheckCompleted) return;
      const issues = selectReportedIssues(store.getState());
      store.dispatch(
        lockAndCompleteSafetyCheckAsyncAction.request({
          vehicle_uuid: vehicleUuid,
          ...(issues.length > 0 && {vehicle_issues: issues}),
          ...answer,
        }),
      );
    },
    [store, vehicleUuid],
  );
}
