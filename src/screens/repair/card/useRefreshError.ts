import {useSelector} from 'react-redux';

import type {RootState} from '../../../rdx/rootState';
import {selectReportedVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {selectVehicleDetailsErrorByHandle} from '../../../rdx/vehicle/details/selectors';
import {makeVehicleHandleForUuid} from '../../../rdx/vehicle/vehicleHandles';

/** Why the details of the vehicle under repair could not be loaded: then the record is not asked for either. */
export const useRefreshError = () =>
  useSelector((state: RootState) => {
    const uuid = selectReportedVehicle(state)?.uuid;
    return uuid ? selectVehicleDetailsErrorByHandle(state, makeVehicleHandleForUuid(uuid)) : null;
  });
