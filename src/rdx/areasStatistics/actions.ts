import type {AreaVehicleCounts} from '../../gen/didodoVazaz/records/AreaVehicleCounts';
import {createAction, createAsyncAction} from '../helpers/actions';

export const areasStatisticsClosedAction = createAction('@areasStatistics/CLOSED');
export const getAreasStatisticsActionAsync = createAsyncAction<void, {vehicles_counts: AreaVehicleCounts[]}>(
  '@areasStatistics/GET_STATISTICS_REQUEST',
  // After leaving the screen, the worker may select another city. The response would then contain the wrong areas.
  {dropResponseOn: [areasStatisticsClosedAction]},
);
export const areasStatisticsDismissErrorAction = createAction('@areasStatistics/DISMISS_GET_STATISTICS_ERROR');
