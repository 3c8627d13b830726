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
import {createReducer, namedRequestHandlers} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {createEntryHandlers} from '../createEntryHandlers';
import {createPeriodHandlers, type PeriodFields} from '../period';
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

interface GeneralSlice extends PeriodFields {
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

const entryHandlers = createEntryHandlers<GeneralSlice>();
const initialGeneral: GeneralSlice = {
  startTime: null,
  endTime: Date.now(),
  cityStatistics: null,
  cityStatisticsNetworkRequestState: NOT_REQUESTED,
  cityStatisticsError: null,
  mechanicStatisticsMap: {},
  mechanicRepairSessionMap: {},
  backlogNetworkRequestState: NOT_REQUESTED,
  backlogError: null,
  backlog: null,
};
const mechanicStatisticsGeneralReducer = createReducer(initialGeneral, [
  ...namedRequestHandlers(initialGeneral, getMechanicCityStatistics, {
    answer: 'cityStatistics',
    requestState: 'cityStatisticsNetworkRequestState',
    error: 'cityStatisticsError',
    dismissOn: dismissMechanicCityStatisticsError,
  }),
  ...namedRequestHandlers(initialGeneral, getBacklogAction, {
    answer: 'backlog',
    requestState: 'backlogNetworkRequestState',
    error: 'backlogError',
  }),
  ...entryHandlers(getMechanicStatistics, dismissMechanicStatisticsError, {
    map: 'mechanicStatisticsMap',
    id: 'mechanic_id',
    begin: previous => ({networkState: STARTED, error: null, statistics: previous?.statistics ?? null}),
  }),
  ...entryHandlers(getMechanicRepairSession, dismissMechanicRepairSessionError, {
    map: 'mechanicRepairSessionMap',
    id: 'service_action_id',
    begin: previous => ({networkState: STARTED, error: null, session: previous?.session ?? null}),
  }),
  ...createPeriodHandlers<GeneralSlice>(
    setMechanicStatisticsStartTime,
    setMechanicStatisticsEndTime,
    setMechanicStatisticsTimeRange,
  ),
]);

const initialSpareParts: SparePartsSlice = {
  usedSpareParts: null,
  usedSparePartsNetworkRequestState: NOT_REQUESTED,
  usedSparePartsError: null,
  missingSpareParts: null,
  missingSparePartsNetworkRequestState: NOT_REQUESTED,
  missingSparePartsError: null,
};
const mechanicStatisticsSparePartsReducer = createReducer(initialSpareParts, [
  ...namedRequestHandlers(initialSpareParts, getMechanicStatisticsUsedSparePartsAction, {
    answer: 'usedSpareParts',
    requestState: 'usedSparePartsNetworkRequestState',
    error: 'usedSparePartsError',
    dropsAnswer: true,
    dismissOn: dismissMechanicStatisticsUsedSparePartsErrorAction,
  }),
  ...namedRequestHandlers(initialSpareParts, getMechanicStatisticsMissingSparePartsAction, {
    answer: 'missingSpareParts',
    requestState: 'missingSparePartsNetworkRequestState',
    error: 'missingSparePartsError',
    dropsAnswer: true,
    dismissOn: dismissMechanicStatisticsMissingSparePartsErrorAction,
  }),
]);

const initialIssues: IssuesSlice = {
  fixedIssuesResponse: null,
  fixedIssuesNetworkRequestState: NOT_REQUESTED,
  fixedIssuesError: null,
};
const mechanicStatisticsIssuesReducer = createReducer(
  initialIssues,
  namedRequestHandlers(initialIssues, getFixedIssuesAction, {
    answer: 'fixedIssuesResponse',
    requestState: 'fixedIssuesNetworkRequestState',
    error: 'fixedIssuesError',
    dropsAnswer: true,
    dismissOn: dismissFixedIssuesError,
  }),
);

const initialRepairs: RepairsSlice = {
  frozenRepairs: null,
  frozenRepairsNetworkRequestState: NOT_REQUESTED,
  frozenRepairsError: null,
};
const mechanicStatisticsRepairsReducer = createReducer(
  initialRepairs,
  namedRequestHandlers(initialRepairs, getMechanicStatisticsFrozenRepairsAction, {
    answer: 'frozenRepairs',
    requestState: 'frozenRepairsNetworkRequestState',
    error: 'frozenRepairsError',
    dropsAnswer: true,
    dismissOn: dismissMechanicStatisticsFrozenRepairsErrorAction,
  }),
);

export const mechanicStatisticsReducer = combineReducers({
  general: mechanicStatisticsGeneralReducer,
  spareParts: mechanicStatisticsSparePartsReducer,
  issues: mechanicStatisticsIssuesReducer,
  repairs: mechanicStatisticsRepairsReducer,
});
