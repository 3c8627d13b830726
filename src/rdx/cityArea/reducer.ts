import {combineReducers} from 'redux';

import type {CityArea} from '../../gen/didodoVazaz/records/CityArea';
import {type StoredError, toStoredError} from '../../utils/toStoredError';
import {createReducer, keepPreviousIfEqual, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';
import {type CityAreaFilters, cityAreaGetListAsyncActions, setCityAreasFilters, toggleCityAreas} from './actions';

interface CityAreaListState {
  data: CityArea[];
  requestState: NetworkRequestState;
  /** A `StoredError`, because this slice is persisted as JSON. An `Error` would lose its message. */
  requestError: StoredError | null;
}

const initialCityAreaListState: CityAreaListState = {
  data: [],
  requestState: NetworkRequestState.NOT_REQUESTED,
  requestError: null,
};

export const cityAreaReducer = combineReducers({
  list: createReducer(initialCityAreaListState, [
    on(cityAreaGetListAsyncActions.request, state => ({
      ...state,
      requestState: NetworkRequestState.STARTED,
      requestError: null,
    })),
    on(cityAreaGetListAsyncActions.success, (state, {areas}) => ({
      data: keepPreviousIfEqual(state.data, areas),
      requestState: NetworkRequestState.SUCCESS,
      requestError: null,
    })),
    on(cityAreaGetListAsyncActions.failure, (state, error) => ({
      ...state,
      requestState: NetworkRequestState.ERROR,
      requestError: toStoredError(error),
    })),
  ]),
  isVisible: createReducer<boolean>(false, [on(toggleCityAreas, isVisible => !isVisible)]),
  filters: createReducer<CityAreaFilters>({}, [on(setCityAreasFilters, (_filters, filters) => filters)]),
});

export type CityAreaSlice = ReturnType<typeof cityAreaReducer>;
