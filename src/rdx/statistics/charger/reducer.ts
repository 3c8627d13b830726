import type {ChargerStatistics} from '../../../gen/didodoVazaz/records/ChargerStatistics';
import type {CityStatistics} from '../../../gen/didodoVazaz/records/CityStatistics';
import type {StatisticsSessionDetail} from '../../../gen/didodoVazaz/records/StatisticsSessionDetail';
import {createReducer, createRequestFieldHandlers} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {createEntryHandlersFactory} from '../createEntryHandlersFactory';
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
  networkState: NetworkRequestState.STARTED,
  error: null,
  statistics: null,
});

/**
 * Creates the entry for a session when its details are requested. `networkState` doesn't need to be `STARTED`, because
 * the screen shows a loading state until `detail` is set.
 */
export const buildInitialSessionDetailObject = (): SessionDetailEntry => ({
  networkState: NetworkRequestState.NOT_REQUESTED,
  error: null,
  detail: null,
});

const initialState: ChargerStatisticsSlice = {
  startTime: null,
  endTime: Date.now(),
  vehicleModels: null,
  vehicleModelsRequestState: NetworkRequestState.NOT_REQUESTED,
  vehicleModelsError: null,
  cityStatistics: null,
  cityStatisticsNetworkRequestState: NetworkRequestState.NOT_REQUESTED,
  cityStatisticsError: null,
  personalStatistics: null,
  personalStatisticsNetworkRequestState: NetworkRequestState.NOT_REQUESTED,
  personalStatisticsError: null,
  chargerStatisticsMap: {},
  sessionDetailMap: {},
};

const createStatisticsEntryHandlers = createEntryHandlersFactory<ChargerStatisticsSlice>();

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
  ...createStatisticsEntryHandlers(getChargerStatisticsAsync, dismissChargerStatisticsError, {
    map: 'chargerStatisticsMap',
    id: 'charger_id',
    createEntry: previous => ({...buildInitialChargerStatisticsObject(), statistics: previous?.statistics ?? null}),
  }),
  ...createStatisticsEntryHandlers(getChargerSessionDetailAsync, dismissChargerSessionDetailError, {
    map: 'sessionDetailMap',
    id: 'task_id',
    createEntry: buildInitialSessionDetailObject,
  }),
  ...createPeriodHandlers<ChargerStatisticsSlice>(
    setChargerStatisticsStartTime,
    setChargerStatisticsEndTime,
    setChargerStatisticsTimeRange,
  ),
]);
