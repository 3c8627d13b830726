import type {AreaVehicleCounts} from '../../gen/didodoVazaz/records/AreaVehicleCounts';
import {createAction, createAsyncAction} from '../helpers/actions';

export const getAreasStatisticsActionAsync = createAsyncAction<void, {vehicles_counts: AreaVehicleCounts[]}>(
  '@areasStatistics/GET_STATISTICS_REQUEST',
);
export const areasStatisticsDismissErrorAction = createAction('@areasStatistics/DISMISS_GET_STATISTICS_ERROR');
