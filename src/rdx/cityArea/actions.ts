import type {VehicleType} from '../../gen/didodoVazaz/enums/VehicleType';
import type {CityArea} from '../../gen/didodoVazaz/records/CityArea';
import {createAction, createAsyncAction} from '../helpers/actions';

/** An empty object means that no filter is active. */
export interface CityAreaFilters {
  vehicle_types?: VehicleType[];
}

export const cityAreaGetListAsyncActions = createAsyncAction<{filters?: CityAreaFilters} | void, {areas: CityArea[]}>(
  '@cityArea/GET_LIST_START',
);
export const toggleCityAreas = createAction('@cityArea/TOGGLE');
export const setCityAreasFilters = createAction<CityAreaFilters>('@cityArea/SET_CITY_AREAS_FILTERS');
export const pollCityAreaStartAction = createAction('@cityArea/POLLING_START');
export const pollCityAreaStopAction = createAction('@cityArea/POLLING_STOP');
