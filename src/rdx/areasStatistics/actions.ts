import type {AreaVehicleCounts} from '../../gen/didodoVazaz/records/AreaVehicleCounts';
import {workerChangeActions as clearOn} from '../../session/workerChangeActions';
import {createAction, createAsyncAction} from '../helpers/actions';

export const getAreasStatisticsActionAsync = createAsyncAction<void, {vehicles_counts: AreaVehicleCounts[]}>(
  '@areasStatistics/GET_STATISTICS_REQUEST',
  {clearOn},
);
export const areasStatisticsDismissErrorAction = createAction('@areasStatistics/DISMISS_GET_STATISTICS_ERROR');
