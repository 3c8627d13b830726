import {type RouteProp, useRoute} from '@react-navigation/native';
import {useCallback} from 'react';
import {useDispatch} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import type {MechanicStatisticsListRequest} from '../../gen/didodoVazaz/rentalOrderCharger/mechanicStatisticsEndpoints';
import type {ActionCreator} from '../../rdx/helpers/actions';
import {toPeriodRequestParams} from '../../rdx/statistics/toPeriodRequestParams';

/** Returns the period that was passed to the screen, and a function that fetches the list for this period. */
export function useRepairListLoader(request: ActionCreator<MechanicStatisticsListRequest>) {
  const dispatch = useDispatch();
  const {startTime, endTime, mechanicId} = useRoute<RouteProp<AppParamList, 'FrozenRepairsScreen'>>().params;
  const load = useCallback(() => {
    const mechanic = mechanicId === undefined ? {} : {mechanic_id: mechanicId};
    dispatch(request({...toPeriodRequestParams(startTime, endTime), ...mechanic}));
  }, [dispatch, request, startTime, endTime, mechanicId]);
  return {startTime, endTime, load};
}
