/*
 * Holds the state of mechanic statistics in four slices, with an answer, a request state and an
 * error for each request. Answers come in two shapes: single fields handled by
 * createRequestFieldHandlers, where a new answer takes the place of the last, and maps with an
 * entry per id, changed by the two helpers defined here. The general slice also holds the period,
 * which the handlers from createPeriodHandlers update.
 */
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
import {createReducer, createRequestFieldHandlers, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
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

/**
 * Failures and dismissals change only networkState and error, so the statistics can be older than
 * the error beside them.
 */
interface MechanicStatisticsEntry {
  networkState: NetworkRequestState;
  error: Error | null;
  statistics: MechanicPersonalStatistics | null;
}

interface RepairSessionEntry {
  networkState: NetworkRequestState;
  error: Error | null;
  session: RepairSessionDetails | null;
}

/**
 * The period fields are inherited because createPeriodHandlers demands them of the state it works
 * on.
 */
interface GeneralStatisticsSlice extends StatisticsPeriodFields {
  cityStatistics: MechanicCityStatistics | null;
  cityStatisticsNetworkRequestState: NetworkRequestState;
  cityStatisticsError: Error | null;
  /**
   * Keyed by mechanic_id; the number 7 becomes the key '7'. Entries are partial because a failure
   * or dismissal for an id without an entry creates one that lacks statistics.
   */
  mechanicStatisticsMap: Record<string, Partial<MechanicStatisticsEntry>>;
  /**
   * Keyed by service_action_id, with partial entries for the same reason.
   */
  mechanicRepairSessionMap: Record<string, Partial<RepairSessionEntry>>;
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

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

/**
 * The null start makes the period the day of endTime. That time is read once, as the module loads;
 * updateStatisticsDayAction replaces it with the current time when the day has changed.
 */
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

/**
 * Merges changes into the entry of one mechanic. The state, the map and that entry are copied,
 * while other entries keep their references. Fields not named in changes keep their values, which
 * is how statistics outlive a failure. Spreading a missing entry adds nothing: for an unknown id
 * 7, {networkState: ERROR, error} becomes the whole entry.
 */
const changeMechanicStatistics = (
  state: GeneralStatisticsSlice,
  id: number,
  changes: Partial<MechanicStatisticsEntry>,
): GeneralStatisticsSlice => ({
  ...state,
  mechanicStatisticsMap: {...state.mechanicStatisticsMap, [id]: {...state.mechanicStatisticsMap[id], ...changes}},
});

/**
 * Does for repair sessions what changeMechanicStatistics does for mechanics. The maps are
 * separate, so a service action and a mechanic with the same number don't collide.
 */
const changeRepairSession = (
  state: GeneralStatisticsSlice,
  id: number,
  changes: Partial<RepairSessionEntry>,
): GeneralStatisticsSlice => ({
  ...state,
  mechanicRepairSessionMap: {
    ...state.mechanicRepairSessionMap,
    [id]: {...state.mechanicRepairSessionMap[id], ...changes},
  },
});

/**
 * City statistics and backlog go without shouldResetResponse; the tests show the backlog outliving
 * a failure. In the maps, a request carries over the old statistics or session, or null if there
 * is none, so old data stays readable during loading. A failure omits that field and the merge
 * keeps it. Dismissal goes back to NOT_REQUESTED even when data is present, so that value doesn't
 * mean that an entry is empty.
 */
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

  on(getMechanicStatistics.request, (state, {mechanic_id: id}) =>
    changeMechanicStatistics(state, id, {
      networkState: STARTED,
      error: null,
      statistics: state.mechanicStatisticsMap[id]?.statistics ?? null,
    }),
  ),
  on(getMechanicStatistics.success, (state, {mechanic_id: id, statistics}) =>
    changeMechanicStatistics(state, id, {networkState: SUCCESS, error: null, statistics}),
  ),
  on(getMechanicStatistics.failure, (state, {mechanic_id: id, error}) =>
    changeMechanicStatistics(state, id, {networkState: ERROR, error}),
  ),
  on(dismissMechanicStatisticsError, (state, {mechanic_id: id}) =>
    changeMechanicStatistics(state, id, {networkState: NOT_REQUESTED, error: null}),
  ),

  on(getMechanicRepairSession.request, (state, {service_action_id: id}) =>
    changeRepairSession(state, id, {
      networkState: STARTED,
      error: null,
      session: state.mechanicRepairSessionMap[id]?.session ?? null,
    }),
  ),
  on(getMechanicRepairSession.success, (state, {service_action_id: id, session}) =>
    changeRepairSession(state, id, {networkState: SUCCESS, error: null, session}),
  ),
  on(getMechanicRepairSession.failure, (state, {service_action_id: id, error}) =>
    changeRepairSession(state, id, {networkState: ERROR, error}),
  ),
  on(dismissMechanicRepairSessionError, (state, {service_action_id: id}) =>
    changeRepairSession(state, id, {networkState: NOT_REQUESTED, error: null}),
  ),

  ...createPeriodHandlers<GeneralStatisticsSlice>(
    setMechanicStatisticsStartTime,
    setMechanicStatisticsEndTime,
    setMechanicStatisticsTimeRange,
  ),
]);

/**
 * Used and missing parts share the slice but no field, so each has its own list, request state and
 * error.
 */
const initialSparePartsState: SparePartsStatisticsSlice = {
  usedSpareParts: null,
  usedSparePartsNetworkRequestState: NOT_REQUESTED,
  usedSparePartsError: null,
  missingSpareParts: null,
  missingSparePartsNetworkRequestState: NOT_REQUESTED,
  missingSparePartsError: null,
};
/**
 * With shouldResetResponse a new request drops the list of before, so parts of one mechanic or
 * period don't show while those of another load.
 */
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
/**
 * The handlers are passed without spreading, as this slice has just one request.
 */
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
/**
 * A new request empties the list here too, and selectFrozenRepairs then gives its shared empty
 * array.
 */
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

/**
 * These keys form the paths under state.statistics.mechanic that the selectors read, so renaming
 * one means changing its selectors too.
 */
export const mechanicStatisticsReducer = combineReducers({
  general: mechanicStatisticsGeneralReducer,
  spareParts: mechanicStatisticsSparePartsReducer,
  issues: mechanicStatisticsIssuesReducer,
  repairs: mechanicStatisticsRepairsReducer,
});
