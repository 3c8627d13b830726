import type {ChargerStatistics} from '../../../gen/didodoVazaz/records/ChargerStatistics';
import type {CityStatistics} from '../../../gen/didodoVazaz/records/CityStatistics';
import type {StatisticsSessionDetail} from '../../../gen/didodoVazaz/records/StatisticsSessionDetail';
import {createReducer, namedRequestHandlers} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {createEntryHandlers} from '../createEntryHandlers';
import {createPeriodHandlers, type PeriodFields} from '../period';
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

export interface ChargerStatisticsSlice extends PeriodFields {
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

/** Not started: the screen looks loading as long as there is no detail. */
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

const entryHandlers = createEntryHandlers<ChargerStatisticsSlice>();

export const chargerStatisticsReducer = createReducer<ChargerStatisticsSlice>(initialState, [
  ...namedRequestHandlers(initialState, getChargerCityStatisticsAsync, {
    answer: 'cityStatistics',
    requestState: 'cityStatisticsNetworkRequestState',
    error: 'cityStatisticsError',
    dismissOn: dismissChargerCityStatisticsError,
  }),
  ...namedRequestHandlers(initialState, getChargerPersonalStatisticsAsync, {
    answer: 'personalStatistics',
    requestState: 'personalStatisticsNetworkRequestState',
    error: 'personalStatisticsError',
    dismissOn: dismissChargerPersonalStatisticsError,
  }),
  ...namedRequestHandlers(initialState, getStatisticsVehicleModelsAsync, {
    answer: 'vehicleModels',
    requestState: 'vehicleModelsRequestState',
    error: 'vehicleModelsError',
    dropsAnswer: true,
    dismissOn: dismissStatisticsVehicleModelError,
  }),
  ...entryHandlers(getChargerStatisticsAsync, dismissChargerStatisticsError, {
    map: 'chargerStatisticsMap',
    id: 'charger_id',
    begin: previous => ({...buildInitialChargerStatisticsObject(), statistics: previous?.statistics ?? null}),
  }),
  ...entryHandlers(getChargerSessionDetailAsync, dismissChargerSessionDetailError, {
    map: 'sessionDetailMap',
    id: 'task_id',
    begin: buildInitialSessionDetailObject,
  }),
  ...createPeriodHandlers<ChargerStatisticsSlice>(
    setChargerStatisticsStartTime,
    setChargerStatisticsEndTime,
    setChargerStatisticsTimeRange,
  ),
]);
