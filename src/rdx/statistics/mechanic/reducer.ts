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
import {createReducer, createRequestFieldHandlers} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {createEntryHandlersFactory} from '../createEntryHandlersFactory';
import {createPeriodHandlers, type StatisticsPeriodFields} from '../period';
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

interface RequestStatus {
  networkState: NetworkRequestState;
  error: Error | null;
}

interface GeneralStatisticsSlice extends StatisticsPeriodFields {
  cityStatistics: MechanicCityStatistics | null;
  cityStatisticsNetworkRequestState: NetworkRequestState;
  cityStatisticsError: Error | null;
  mechanicStatisticsMap: Record<string, Partial<RequestStatus & {statistics: MechanicPersonalStatistics | null}>>;
  mechanicRepairSessionMap: Record<string, Partial<RequestStatus & {session: RepairSessionDetails | null}>>;
  backlogNetworkRequestState: NetworkRequestState;
  backlogError: Error | null;
  backlog: RepairBacklog | null;
}

interface SparePartsStatisticsSlice {
  usedSpareParts: UsedSparePartsList | null;
  usedSparePartsNetworkRequestState: NetworkRequestState;
  usedSparePartsError: Error | null;
  missingSpareParts: MissingSparePartsList | null;
  missingSparePartsNetworkRequestState: NetworkRequestState;
  missingSparePartsError: Error | null;
}

interface IssuesStatisticsSlice {
  fixedIssuesResponse: FixedIssuesList | null;
  fixedIssuesNetworkRequestState: NetworkRequestState;
  fixedIssuesError: Error | null;
}

interface RepairsStatisticsSlice {
  frozenRepairs: FrozenRepairsList | null;
  frozenRepairsNetworkRequestState: NetworkRequestState;
  frozenRepairsError: Error | null;
}

const {NOT_REQUESTED, STARTED} = NetworkRequestState;

const createStatisticsEntryHandlers = createEntryHandlersFactory<GeneralStatisticsSlice>();
const initialGeneralState: GeneralStatisticsSlice = {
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
const mechanicStatisticsGeneralReducer = createReducer(initialGeneralState, [
  ...createRequestFieldHandlers(initialGeneralState, getMechanicCityStatistics, {
    response: 'cityStatistics',
    requestState: 'cityStatisticsNetworkRequestState',
    error: 'cityStatisticsError',
    dismissErrorOn: dismissMechanicCityStatisticsError,
  }),
  ...createRequestFieldHandlers(initialGeneralState, getBacklogAction, {
    response: 'backlog',
    requestState: 'backlogNetworkRequestState',
    error: 'backlogError',
  }),
  ...createStatisticsEntryHandlers(getMechanicStatistics, dismissMechanicStatisticsError, {
    map: 'mechanicStatisticsMap',
    id: 'mechanic_id',
    createEntry: previous => ({networkState: STARTED, error: null, statistics: previous?.statistics ?? null}),
  }),
  ...createStatisticsEntryHandlers(getMechanicRepairSession, dismissMechanicRepairSessionError, {
    map: 'mechanicRepairSessionMap',
    id: 'service_action_id',
    createEntry: previous => ({networkState: STARTED, error: null, session: previous?.session ?? null}),
  }),
  ...createPeriodHandlers<GeneralStatisticsSlice>(
    setMechanicStatisticsStartTime,
    setMechanicStatisticsEndTime,
    setMechanicStatisticsTimeRange,
  ),
]);

const initialSparePartsState: SparePartsStatisticsSlice = {
  usedSpareParts: null,
  usedSparePartsNetworkRequestState: NOT_REQUESTED,
  usedSparePartsError: null,
  missingSpareParts: null,
  missingSparePartsNetworkRequestState: NOT_REQUESTED,
  missingSparePartsError: null,
};
const mechanicStatisticsSparePartsReducer = createReducer(initialSparePartsState, [
  ...createRequestFieldHandlers(initialSparePartsState, getMechanicStatisticsUsedSparePartsAction, {
    response: 'usedSpareParts',
    requestState: 'usedSparePartsNetworkRequestState',
    error: 'usedSparePartsError',
    shouldResetResponse: true,
    dismissErrorOn: dismissMechanicStatisticsUsedSparePartsErrorAction,
  }),
  ...createRequestFieldHandlers(initialSparePartsState, getMechanicStatisticsMissingSparePartsAction, {
    response: 'missingSpareParts',
    requestState: 'missingSparePartsNetworkRequestState',
    error: 'missingSparePartsError',
    shouldResetResponse: true,
    dismissErrorOn: dismissMechanicStatisticsMissingSparePartsErrorAction,
  }),
]);

const initialIssuesState: IssuesStatisticsSlice = {
  fixedIssuesResponse: null,
  fixedIssuesNetworkRequestState: NOT_REQUESTED,
  fixedIssuesError: null,
};
const mechanicStatisticsIssuesReducer = createReducer(
  initialIssuesState,
  createRequestFieldHandlers(initialIssuesState, getFixedIssuesAction, {
    response: 'fixedIssuesResponse',
    requestState: 'fixedIssuesNetworkRequestState',
    error: 'fixedIssuesError',
    shouldResetResponse: true,
    dismissErrorOn: dismissFixedIssuesError,
  }),
);

const initialRepairsState: RepairsStatisticsSlice = {
  frozenRepairs: null,
  frozenRepairsNetworkRequestState: NOT_REQUESTED,
  frozenRepairsError: null,
};
const mechanicStatisticsRepairsReducer = createReducer(
  initialRepairsState,
  createRequestFieldHandlers(initialRepairsState, getMechanicStatisticsFrozenRepairsAction, {
    response: 'frozenRepairs',
    requestState: 'frozenRepairsNetworkRequestState',
    error: 'frozenRepairsError',
    shouldResetResponse: true,
    dismissErrorOn: dismissMechanicStatisticsFrozenRepairsErrorAction,
  }),
);

export const mechanicStatisticsReducer = combineReducers({
  general: mechanicStatisticsGeneralReducer,
  spareParts: mechanicStatisticsSparePartsReducer,
  issues: mechanicStatisticsIssuesReducer,
  repairs: mechanicStatisticsRepairsReducer,
});
