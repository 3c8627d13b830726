import {useDispatch, useSelector} from 'react-redux';

import {onStreetRepairIssueGetListAsyncAction} from '../../rdx/collection/onStreetRepair/actions';
import {selectOnStreetRepairIssueList} from '../../rdx/collection/onStreetRepair/selectors';
import {useMount} from '../../utils/hooks/useMount';

/** The issues that riders have reported of the vehicle; nothing before the first answer. */
export function useOnStreetRepairIssues(vehicle_uuid: string) {
  const dispatch = useDispatch();
  useMount(() => {
    dispatch(onStreetRepairIssueGetListAsyncAction.request({vehicle_uuid}));
    return () => void dispatch(onStreetRepairIssueGetListAsyncAction.cancel());
  });
  return useSelector(selectOnStreetRepairIssueList);
}
