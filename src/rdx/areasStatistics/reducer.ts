import type {AreaVehicleCounts} from '../../gen/didodoVazaz/records/AreaVehicleCounts';
import {createReducer, keepIfEqual, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {areasStatisticsDismissErrorAction, getAreasStatisticsActionAsync} from './actions';

interface AreasStatisticsSlice {
  statistics: AreaVehicleCounts[];
  requestState: NetworkRequestState;
  requestError: Error | null;
}

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;
const initialState: AreasStatisticsSlice = {statistics: [], requestState: NOT_REQUESTED, requestError: null};

export const areasStatisticsReducer = createReducer(initialState, [
  on(getAreasStatisticsActionAsync.request, state => ({...state, requestState: STARTED, requestError: null})),
  on(getAreasStatisticsActionAsync.success, (state, {vehicles_counts}) => ({
    ...state,
    requestState: SUCCESS,
    statistics: keepIfEqual(state.statistics, vehicles_counts),
  })),
  on(getAreasStatisticsActionAsync.failure, (state, requestError) => ({...state, requestState: ERROR, requestError})),
  on(areasStatisticsDismissErrorAction, state => ({...state, requestError: null})),
]);
