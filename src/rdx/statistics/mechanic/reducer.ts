import {startOfDay} from 'date-fns/startOfDay';
import {combineReducers} from 'redux';

import type {
  FixedIssuesList,
  FrozenRepairsList,
  MechanicCityStatistics,
  MechanicPersonalStatistics,
  MissingSparePartsList,
  RepairBacklog,
  RepairSessionDetails,
  UsedSparePartsList,
} from '../../../gen/didodoVazaz/records/MechanicStatistics';
import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {createRequestHandlers} from '../createRequestHandlers';
import {
  dismissFixedIssuesError,
  dismissMechanicCityStatisticsError,
  dismissMechanicRepairSessionError,
  dismissMechanicStatisticsError,
  dismissMechanicStatisticsFrozenRepairsErrorAction,
  dismissMechanicStatisticsMissingSparePartsErrorAction,
  dismissMechanicStatisticsUsedSparePartsErrorAction,
  getBacklogAction,
  getFixedIssuesAction,
  getMechanicCityStatistics,
  getMechanicRepairSession,
  getMechanicStatistics,
  getMechanicStatisticsFrozenRepairsAction,
  getMechanicStatisticsMissingSparePartsAction,
  getMechanicStatisticsUsedSparePartsAction,
  setMechanicStatisticsEndTime,
  setMechanicStatisticsStartTime,
  setMechanicStatisticsTimeRange,
} from './actions';

interface Entry {
  networkState: NetworkRequestState;
  error: Error | null;
}

interface GeneralSlice {
  startTime: number;
  endTime: number;
  cityStatistics: MechanicCityStatistics | null;
  cityStatisticsNetworkRequestState: NetworkRequestState;
  cityStatisticsError: Error | null;
  mechanicStatisticsMap: Record<string, Partial<Entry & {statistics: MechanicPersonalStatistics | null}>>;
  mechanicRepairSessionMap: Record<string, Partial<Entry & {session: RepairSessionDetails | null}>>;
  backlogNetworkRequestState: NetworkRequestState;
  backlogError: Error | null;
  backlog: RepairBacklog | null;
}

interface SparePartsSlice {
  usedSpareParts: UsedSparePartsList | null;
  usedSparePartsNetworkRequestState: NetworkRequestState;
  usedSparePartsError: Error | null;
  missingSpareParts: MissingSparePartsList | null;
  missingSparePartsNetworkRequestState: NetworkRequestState;
  missingSparePartsError: Error | null;
}

interface IssuesSlice {
  fixedIssuesResponse: FixedIssuesList | null;
  fixedIssuesNetworkRequestState: NetworkRequestState;
  fixedIssuesError: Error | null;
}

interface RepairsSlice {
  frozenRepairs: FrozenRepairsList | null;
  frozenRepairsNetworkRequestState: NetworkRequestState;
  frozenRepairsError: Error | null;
}

const {NOT_REQUESTED, STARTED} = NetworkRequestState;
const now = Date.now();

const general = createRequestHandlers<GeneralSlice>();
const mechanicStatisticsGeneralReducer = createReducer<GeneralSlice>(
  {
    startTime: startOfDay(now).getTime(),
    endTime: now,
    cityStatistics: null,
    cityStatisticsNetworkRequestState: NOT_REQUESTED,
    cityStatisticsError: null,
    mechanicStatisticsMap: {},
    mechanicRepairSessionMap: {},
    backlogNetworkRequestState: NOT_REQUESTED,
    backlogError: null,
    backlog: null,
  },
  [
    ...general.answerHandlers(getMechanicCityStatistics, dismissMechanicCityStatisticsError, {
      answer: 'cityStatistics',
      requestState: 'cityStatisticsNetworkRequestState',
      error: 'cityStatisticsError',
    }),
    ...general.answerHandlers(getBacklogAction, null, {
      answer: 'backlog',
      requestState: 'backlogNetworkRequestState',
      error: 'backlogError',
    }),
    ...general.entryHandlers(getMechanicStatistics, dismissMechanicStatisticsError, {
      map: 'mechanicStatisticsMap',
      id: 'mechanic_id',
      begin: previous => ({networkState: STARTED, error: null, statistics: previous?.statistics ?? null}),
    }),
    ...general.entryHandlers(getMechanicRepairSession, dismissMechanicRepairSessionError, {
      map: 'mechanicRepairSessionMap',
      id: 'service_action_id',
      begin: previous => ({networkState: STARTED, error: null, session: previous?.session ?? null}),
    }),
    on(setMechanicStatisticsStartTime, (state, startTime) => ({...state, startTime})),
    on(setMechanicStatisticsEndTime, (state, endTime) => ({...state, endTime})),
    on(setMechanicStatisticsTimeRange, (state, [startTime, endTime]) => ({...state, startTime, endTime})),
  ],
);

const spareParts = createRequestHandlers<SparePartsSlice>();
const mechanicStatisticsSparePartsReducer = createReducer<SparePartsSlice>(
  {
    usedSpareParts: null,
    usedSparePartsNetworkRequestState: NOT_REQUESTED,
    usedSparePartsError: null,
    missingSpareParts: null,
    missingSparePartsNetworkRequestState: NOT_REQUESTED,
    missingSparePartsError: null,
  },
  [
    ...spareParts.answerHandlers(
      getMechanicStatisticsUsedSparePartsAction,
      dismissMechanicStatisticsUsedSparePartsErrorAction,
      {
        answer: 'usedSpareParts',
        requestState: 'usedSparePartsNetworkRequestState',
        error: 'usedSparePartsError',
        dropsAnswer: true,
      },
    ),
    ...spareParts.answerHandlers(
      getMechanicStatisticsMissingSparePartsAction,
      dismissMechanicStatisticsMissingSparePartsErrorAction,
      {
        answer: 'missingSpareParts',
        requestState: 'missingSparePartsNetworkRequestState',
        error: 'missingSparePartsError',
        dropsAnswer: true,
      },
    ),
  ],
);

const mechanicStatisticsIssuesReducer = createReducer<IssuesSlice>(
  {fixedIssuesResponse: null, fixedIssuesNetworkRequestState: NOT_REQUESTED, fixedIssuesError: null},
  createRequestHandlers<IssuesSlice>().answerHandlers(getFixedIssuesAction, dismissFixedIssuesError, {
    answer: 'fixedIssuesResponse',
    requestState: 'fixedIssuesNetworkRequestState',
    error: 'fixedIssuesError',
    dropsAnswer: true,
  }),
);

const mechanicStatisticsRepairsReducer = createReducer<RepairsSlice>(
  {frozenRepairs: null, frozenRepairsNetworkRequestState: NOT_REQUESTED, frozenRepairsError: null},
  createRequestHandlers<RepairsSlice>().answerHandlers(
    getMechanicStatisticsFrozenRepairsAction,
    dismissMechanicStatisticsFrozenRepairsErrorAction,
    {
      answer: 'frozenRepairs',
      requestState: 'frozenRepairsNetworkRequestState',
      error: 'frozenRepairsError',
      dropsAnswer: true,
    },
  ),
);

export interface MechanicStatisticsSlice {
  general: GeneralSlice;
  spareParts: SparePartsSlice;
  issues: IssuesSlice;
  repairs: RepairsSlice;
}

export const mechanicStatisticsReducer = combineReducers({
  general: mechanicStatisticsGeneralReducer,
  spareParts: mechanicStatisticsSparePartsReducer,
  issues: mechanicStatisticsIssuesReducer,
  repairs: mechanicStatisticsRepairsReducer,
});
