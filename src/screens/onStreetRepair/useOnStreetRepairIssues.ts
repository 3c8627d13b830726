import {useDispatch, useSelector} from 'react-redux';

import {onStreetRepairIssueGetListAsyncAction} from '../../rdx/collection/onStreetRepair/actions';
import {selectOnStreetRepairIssueList} from '../../rdx/collection/onStreetRepair/selectors';
import {useMount} from '../../utils/hooks/useMount';

/** Fetches the issues that riders have reported for the vehicle. Returns undefined until they have loaded. */
export function useOnStreetRepairIssues(vehicle_uuid: string) {
  const dispatch = useDispatch();
  useMount(() => {
    dispatch(onStreetRepairIssueGetListAsyncAction.request({vehicle_uuid}));
    return () => void dispatch(onStreetRepairIssueGetListAsyncAction.cancel());
  });
  return useSelector(selectOnStreetRepairIssueList);
}
