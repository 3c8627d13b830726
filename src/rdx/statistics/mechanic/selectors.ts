/*
 * Reads mechanic statistics out of the root state, so that callers need not know the slices. Base
 * selectors pick a slice or an entry, and the others build on them to give data, an error or a
 * loading flag. Absent data becomes null, undefined, 0 or a shared empty array, depending on the
 * selector. They are plain functions without memoization and return references from the state,
 * primitives or shared constants, which keeps results equal while the state is unchanged.
 */
import type {
  RepairSessionHistoryItem,
  StatisticsSparePartItem,
} from '../../../gen/didodoVazaz/records/MechanicStatistics';
import {NetworkRequestState} from '../../helpers/requestState';
import type {RootState} from '../../rootState';
import {getPeriodStartTime} from '../period';

const {STARTED} = NetworkRequestState;
// Reuse the same empty arrays, because a new one on each call would cause re-renders.
const emptyParts: StatisticsSparePartItem[] = [];
const emptyRepairs: RepairSessionHistoryItem[] = [];

export const selectMechanicStatisticsGeneralState = (state: RootState) => state.statistics.mechanic.general;
/**
 * A null start is resolved to the first moment, in local time, of the day of endTime: an end at
 * 15:30 gives 00:00 of that day. The slice's own startTime is needed to tell a fixed start from
 * one that moves with the day.
 */
export const selectStartTime = (state: RootState) => getPeriodStartTime(selectMechanicStatisticsGeneralState(state));
export const selectEndTime = (state: RootState) => selectMechanicStatisticsGeneralState(state).endTime;

export const selectMechanicCityStatistics = (state: RootState) =>
  selectMechanicStatisticsGeneralState(state).cityStatistics;
export const selectMechanicCityStatisticsError = (state: RootState) =>
  selectMechanicStatisticsGeneralState(state).cityStatisticsError;
/**
 * False before the first request as well as after a success or failure, so it doesn't tell whether
 * data is there.
 */
export const selectMechanicCityStatisticsIsLoading = (state: RootState) =>
  selectMechanicStatisticsGeneralState(state).cityStatisticsNetworkRequestState === STARTED;

/**
 * Gives undefined, not null, for a mechanic without an entry, hence the optional chaining in the
 * selectors below.
 */
export const selectMechanicStatisticsData = (state: RootState, mechanicId: number) =>
  selectMechanicStatisticsGeneralState(state).mechanicStatisticsMap[mechanicId];
/**
 * Null covers both a missing entry and an entry without statistics, such as one made by a failure
 * alone.
 */
export const selectMechanicStatistics = (state: RootState, mechanicId: number) =>
  selectMechanicStatisticsData(state, mechanicId)?.statistics ?? null;
export const selectMechanicStatisticsError = (state: RootState, mechanicId: number) =>
  selectMechanicStatisticsData(state, mechanicId)?.error ?? null;
/**
 * For a missing entry this compares undefined with STARTED, so it counts as not loading.
 */
export const selectMechanicStatisticsIsLoading = (state: RootState, mechanicId: number) =>
  selectMechanicStatisticsData(state, mechanicId)?.networkState === STARTED;

/**
 * Turns a missing entry into null, unlike selectMechanicStatisticsData.
 */
export const selectMechanicRepairSessionData = (state: RootState, serviceActionId: number) =>
  selectMechanicStatisticsGeneralState(state).mechanicRepairSessionMap[serviceActionId] ?? null;
export const selectMechanicRepairSession = (state: RootState, serviceActionId: number) =>
  selectMechanicRepairSessionData(state, serviceActionId)?.session ?? null;
export const selectMechanicRepairSessionIsLoading = (state: RootState, serviceActionId: number) =>
  selectMechanicRepairSessionData(state, serviceActionId)?.networkState === STARTED;
export const selectMechanicRepairSessionError = (state: RootState, serviceActionId: number) =>
  selectMechanicRepairSessionData(state, serviceActionId)?.error ?? null;

export const selectIsBacklogLoading = (state: RootState) =>
  selectMechanicStatisticsGeneralState(state).backlogNetworkRequestState === STARTED;
export const selectBacklogError = (state: RootState) => selectMechanicStatisticsGeneralState(state).backlogError;
/**
 * The last backlog is still given after a failure, so a value here doesn't rule out an error.
 */
export const selectBacklog = (state: RootState) => selectMechanicStatisticsGeneralState(state).backlog;

export const selectMechanicStatisticsIssues = (state: RootState) => state.statistics.mechanic.issues;
export const selectMechanicStatisticsFixedIssuesResponse = (state: RootState) =>
  selectMechanicStatisticsIssues(state).fixedIssuesResponse;
export const selectIsMechanicStatisticsFixedIssuesLoading = (state: RootState) =>
  selectMechanicStatisticsIssues(state).fixedIssuesNetworkRequestState === STARTED;
export const selectMechanicStatisticsFixedIssuesError = (state: RootState) =>
  selectMechanicStatisticsIssues(state).fixedIssuesError;
/**
 * Null means that there is no answer or that it has no fixed_issues, while an empty array is an
 * answer with none. The spare parts lists don't make this difference.
 */
export const selectMechanicStatisticsFixedIssuesItems = (state: RootState) =>
  selectMechanicStatisticsFixedIssuesResponse(state)?.fixed_issues ?? null;
export const selectMechanicStatisticsFixedIssuesMechanic = (state: RootState) =>
  selectMechanicStatisticsFixedIssuesResponse(state)?.mechanic ?? null;
/**
 * Gives the total sent with the answer, not the length of the list, and 0 while there is none.
 */
export const selectMechanicStatisticsFixedIssuesTotal = (state: RootState) =>
  selectMechanicStatisticsFixedIssuesResponse(state)?.total ?? 0;

export const selectMechanicStatisticsSparePartsState = (state: RootState) => state.statistics.mechanic.spareParts;
export const selectUsedSpareParts = (state: RootState) => selectMechanicStatisticsSparePartsState(state).usedSpareParts;
/**
 * Empty before an answer, during a new request and when the answer lacks the list; the loading and
 * error selectors help to tell these apart.
 */
export const selectUsedSparePartsList = (state: RootState) =>
  selectUsedSpareParts(state)?.used_spare_parts ?? emptyParts;
export const selectUsedSparePartsMechanic = (state: RootState) => selectUsedSpareParts(state)?.mechanic ?? null;
export const selectUsedSparePartsIsLoading = (state: RootState) =>
  selectMechanicStatisticsSparePartsState(state).usedSparePartsNetworkRequestState === STARTED;
export const selectUsedSparePartsError = (state: RootState) =>
  selectMechanicStatisticsSparePartsState(state).usedSparePartsError;

export const selectMissingSpareParts = (state: RootState) =>
  selectMechanicStatisticsSparePartsState(state).missingSpareParts;
/**
 * Shares emptyParts with the used parts, as both lists have the same item type. Callers must not
 * change the array, or the other list would show it too.
 */
export const selectMissingSparePartsList = (state: RootState) =>
  selectMissingSpareParts(state)?.missing_spare_parts ?? emptyParts;
export const selectMissingSparePartsMechanic = (state: RootState) => selectMissingSpareParts(state)?.mechanic ?? null;
export const selectMissingSparePartsIsLoading = (state: RootState) =>
  selectMechanicStatisticsSparePartsState(state).missingSparePartsNetworkRequestState === STARTED;
export const selectMissingSparePartsError = (state: RootState) =>
  selectMechanicStatisticsSparePartsState(state).missingSparePartsError;

export const selectMechanicStatisticsRepairsState = (state: RootState) => state.statistics.mechanic.repairs;
/**
 * The list sits in the answer's session_history field, and a missing answer or field gives the
 * same shared array on each call.
 */
export const selectFrozenRepairs = (state: RootState) =>
  selectMechanicStatisticsRepairsState(state).frozenRepairs?.session_history ?? emptyRepairs;
export const selectFrozenRepairsMechanic = (state: RootState) =>
  selectMechanicStatisticsRepairsState(state).frozenRepairs?.mechanic ?? null;
export const selectFrozenRepairsIsLoading = (state: RootState) =>
  selectMechanicStatisticsRepairsState(state).frozenRepairsNetworkRequestState === STARTED;
export const selectFrozenRepairsError = (state: RootState) =>
  selectMechanicStatisticsRepairsState(state).frozenRepairsError;
