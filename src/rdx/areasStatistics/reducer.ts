import type {AreaVehicleCounts} from '../../gen/didodoVazaz/records/AreaVehicleCounts';
import {setActiveCityAction} from '../activeCity/actions';
import {createReducer, createRequestFieldHandlers, keepPreviousIfEqual, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {areasStatisticsDismissErrorAction, getAreasStatisticsActionAsync} from './actions';

interface AreasStatisticsSlice {
  statistics: AreaVehicleCounts[];
  requestState: NetworkRequestState;
  requestError: Error | null;
  /** True after the first successful response. Before that, an empty list doesn't mean that there is no data. */
  isLoaded: boolean;
}

const initialState: AreasStatisticsSlice = {
  statistics: [],
  requestState: NetworkRequestState.NOT_REQUESTED,
  requestError: null,
  isLoaded: false,
};

export const areasStatisticsReducer = createReducer(initialState, [
  ...createRequestFieldHandlers(initialState, getAreasStatisticsActionAsync, {
    requestState: 'requestState',
    error: 'requestError',
  }),
  on(getAreasStatisticsActionAsync.success, (state, {vehicles_counts}) => ({
    ...state,
    isLoaded: true,
    statistics: keepPreviousIfEqual(state.statistics, vehicles_counts),
  })),
  on(areasStatisticsDismissErrorAction, state => ({...state, requestError: null})),
  on(setActiveCityAction, (state, city) => (city === null ? state : initialState)),
]);
