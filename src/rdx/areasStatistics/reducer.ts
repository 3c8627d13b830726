import type {AreaVehicleCounts} from '../../gen/didodoVazaz/records/AreaVehicleCounts';
import {createReducer, keepIfEqual, namedRequestHandlers, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {areasStatisticsDismissErrorAction, getAreasStatisticsActionAsync} from './actions';

interface AreasStatisticsSlice {
  statistics: AreaVehicleCounts[];
  requestState: NetworkRequestState;
  requestError: Error | null;
}

const initialState: AreasStatisticsSlice = {
  statistics: [],
  requestState: NetworkRequestState.NOT_REQUESTED,
  requestError: null,
};

export const areasStatisticsReducer = createReducer(initialState, [
  ...namedRequestHandlers(initialState, getAreasStatisticsActionAsync, {
    requestState: 'requestState',
    error: 'requestError',
  }),
  on(getAreasStatisticsActionAsync.success, (state, {vehicles_counts}) => ({
    ...state,
    statistics: keepIfEqual(state.statistics, vehicles_counts),
  })),
  on(areasStatisticsDismissErrorAction, state => ({...state, requestError: null})),
]);
