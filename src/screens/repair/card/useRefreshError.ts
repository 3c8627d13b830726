import {useSelector} from 'react-redux';

import type {RootState} from '../../../rdx/rootState';
import {selectReportedVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {selectVehicleDetailsErrorByHandle} from '../../../rdx/vehicle/details/selectors';
import {makeVehicleHandleForUuid} from '../../../rdx/vehicle/vehicleHandles';
import {useLastDefined} from '../../../utils/hooks/useLastDefined';

/** Why the details of the vehicle under repair could not be loaded: then the record is not asked for either. */
export function useRefreshError() {
  const uuid = useLastDefined(useSelector(selectReportedVehicle)?.uuid);
  return useSelector((state: RootState) =>
    uuid ? selectVehicleDetailsErrorByHandle(state, makeVehicleHandleForUuid(uuid)) : null,
  );
}
