import type {ChargerStatistics} from '../../../gen/didodoVazaz/records/ChargerStatistics';
import type {CityStatistics} from '../../../gen/didodoVazaz/records/CityStatistics';
import type {StatisticsSessionDetail} from '../../../gen/didodoVazaz/records/StatisticsSessionDetail';
import {createReducer, createRequestFieldHandlers, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {createPeriodHandlers, type StatisticsPeriodFields} from '../period';
import {
  dismissChargerCityStatisticsError,
  dismissChargerPersonalStatisticsError,
  dismissChargerSessionDetailError,
  dismissChargerStatisticsError,
  dismissStatisticsVehicleModelError,
  getChargerCityStatisticsAsync,
  getChargerPersonalStatisticsAsync,
  getChargerSessionDetailAsync,
  getChargerStatisticsAsync,
  getStatisticsVehicleModelsAsync,
  setChargerStatisticsEndTime,
  setChargerStatisticsStartTime,
  setChargerStatisticsTimeRange,
  type StatisticsVehicleModelList,
} from './actions';

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

interface ChargerStatisticsEntry {
  networkState: NetworkRequestState;
  error: Error | null;
  statistics: ChargerStatistics | null;
}

interface SessionDetailEntry {
  networkState: NetworkRequestState;
  error: Error | null;
  detail: StatisticsSessionDetail | null;
}

export interface ChargerStatisticsSlice extends StatisticsPeriodFields {
  vehicleModels: StatisticsVehicleModelList | null;
  vehicleModelsRequestState: NetworkRequestState;
  vehicleModelsError: Error | null;
  cityStatistics: CityStatistics | null;
  cityStatisticsNetworkRequestState: NetworkRequestState;
  cityStatisticsError: Error | null;
  personalStatistics: ChargerStatistics | null;
  personalStatisticsNetworkRequestState: NetworkRequestState;
  personalStatisticsError: Error | null;
  chargerStatisticsMap: Record<string, Partial<ChargerStatisticsEntry>>;
  sessionDetailMap: Record<string, Partial<SessionDetailEntry>>;
}

export const buildInitialChargerStatisticsObject = (): ChargerStatisticsEntry => ({
  networkState: STARTED,
  error: null,
  statistics: null,
});

/**
 * Creates the entry for a session when its details are requested. `networkState` doesn't need to be `STARTED`, because
 * the screen shows a loading state until `detail` is set.
 */
export const buildInitialSessionDetailObject = (): SessionDetailEntry => ({
  networkState: NOT_REQUESTED,
  error: null,
  detail: null,
});

const initialState: ChargerStatisticsSlice = {
  startTime: null,
  endTime: Date.now(),
  vehicleModels: null,
  vehicleModelsRequestState: NOT_REQUESTED,
  vehicleModelsError: null,
  cityStatistics: null,
  cityStatisticsNetworkRequestState: NOT_REQUESTED,
  cityStatisticsError: null,
  personalStatistics: null,
  personalStatisticsNetworkRequestState: NOT_REQUESTED,
  personalStatisticsError: null,
  chargerStatisticsMap: {},
  sessionDetailMap: {},
};

const changeChargerStatistics = (
  state: ChargerStatisticsSlice,
  id: number,
  changes: Partial<ChargerStatisticsEntry>,
): ChargerStatisticsSlice => ({
  ...state,
  chargerStatisticsMap: {...state.chargerStatisticsMap, [id]: {...state.chargerStatisticsMap[id], ...changes}},
});

const changeSessionDetail = (
  state: ChargerStatisticsSlice,
  id: number,
  changes: Partial<SessionDetailEntry>,
): ChargerStatisticsSlice => ({
  ...state,
  sessionDetailMap: {...state.sessionDetailMap, [id]: {...state.sessionDetailMap[id], ...changes}},
});

export const chargerStatisticsReducer = createReducer<ChargerStatisticsSlice>(initialState, [
  ...createRequestFieldHandlers(initialState, getChargerCityStatisticsAsync, {
    response: 'cityStatistics',
    requestState: 'cityStatisticsNetworkRequestState',
    error: 'cityStatisticsError',
    dismissErrorOn: dismissChargerCityStatisticsError,
  }),
  ...createRequestFieldHandlers(initialState, getChargerPersonalStatisticsAsync, {
    response: 'personalStatistics',
    requestState: 'personalStatisticsNetworkRequestState',
    error: 'personalStatisticsError',
    dismissErrorOn: dismissChargerPersonalStatisticsError,
  }),
  ...createRequestFieldHandlers(initialState, getStatisticsVehicleModelsAsync, {
    response: 'vehicleModels',
    requestState: 'vehicleModelsRequestState',
    error: 'vehicleModelsError',
    shouldResetResponse: true,
    dismissErrorOn: dismissStatisticsVehicleModelError,
  }),

  on(getChargerStatisticsAsync.request, (state, {charger_id: id}) =>
    changeChargerStatistics(state, id, {
      ...buildInitialChargerStatisticsObject(),
      statistics: state.chargerStatisticsMap[id]?.statistics ?? null,
    }),
  ),
  on(getChargerStatisticsAsync.success, (state, {charger_id: id, statistics}) =>
    changeChargerStatistics(state, id, {networkState: SUCCESS, error: null, statistics}),
  ),
  on(getChargerStatisticsAsync.failure, (state, {charger_id: id, error}) =>
    changeChargerStatistics(state, id, {networkState: ERROR, error}),
  ),
  on(dismissChargerStatisticsError, (state, id) =>
    changeChargerStatistics(state, id, {networkState: NOT_REQUESTED, error: null}),
  ),

  on(getChargerSessionDetailAsync.request, (state, {task_id: id}) =>
    changeSessionDetail(state, id, buildInitialSessionDetailObject()),
  ),
  on(getChargerSessionDetailAsync.success, (state, {task_id: id, detail}) =>
    changeSessionDetail(state, id, {networkState: SUCCESS, error: null, detail}),
  ),
  on(getChargerSessionDetailAsync.failure, (state, {task_id: id, error}) =>
    changeSessionDetail(state, id, {networkState: ERROR, error}),
  ),
  on(dismissChargerSessionDetailError, (state, id) =>
    changeSessionDetail(state, id, {networkState: NOT_REQUESTED, error: null}),
  ),

  ...createPeriodHandlers<ChargerStatisticsSlice>(
    setChargerStatisticsStartTime,
    setChargerStatisticsEndTime,
    setChargerStatisticsTimeRange,
  ),
]);
