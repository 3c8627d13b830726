import {useCallback} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {useRequestStateEffect} from '../../components/dialogs/useRequestStateEffect';
import {onStreetRepairIssueGetListAsyncAction} from '../../rdx/collection/onStreetRepair/actions';
import {
  selectOnStreetRepairIssueList,
  selectOnStreetRepairIssuesState,
} from '../../rdx/collection/onStreetRepair/selectors';
import {useMount} from '../../utils/hooks/useMount';

/** The issues that riders have reported of the vehicle; nothing before the first answer. */
export function useOnStreetRepairIssues(vehicle_uuid: string) {
  const dispatch = useDispatch();
  const cancel = useCallback(() => void dispatch(onStreetRepairIssueGetListAsyncAction.cancel()), [dispatch]);
  useMount(() => {
    dispatch(onStreetRepairIssueGetListAsyncAction.request({vehicle_uuid}));
    return cancel;
  });
  useRequestStateEffect({requestState: useSelector(selectOnStreetRepairIssuesState), onErrorDismiss: cancel});
  return useSelector(selectOnStreetRepairIssueList);
}
