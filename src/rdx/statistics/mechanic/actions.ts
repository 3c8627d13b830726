/*
 * Defines the actions by which mechanic statistics are loaded, their errors dismissed and their
 * period set. An async action bundles the creators for request, success and failure: the epics
 * turn a request into one of the other two, and the reducer records all three. Requests whose
 * results are kept per id carry that id in success, failure and dismissal too, while the others
 * hold one answer at a time and fail with a bare Error.
 */
import type {BodyOf} from '../../../gen/didodoVazaz/endpoint';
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
import type {
  mechanicStatisticsEndpoints,
  MechanicStatisticsListRequest,
} from '../../../gen/didodoVazaz/rentalOrderCharger/mechanicStatisticsEndpoints';
import {createAction, createAsyncAction} from '../../helpers/actions';
import type {StatisticsPeriod} from '../period';

type MechanicStatisticsEndpoints = typeof mechanicStatisticsEndpoints;

export const setMechanicStatisticsStartTime = createAction<number>('@statistics/SET_MECHANIC_STATISTICS_START_TIME');
export const setMechanicStatisticsEndTime = createAction<number>('@statistics/SET_MECHANIC_STATISTICS_END_TIME');
/**
 * Sets both ends in one action, so no state in between pairs a new start with an old end. A null
 * start ties the period to the day of its end.
 */
export const setMechanicStatisticsTimeRange = createAction<StatisticsPeriod>(
  '@statistics/SET_MECHANIC_STATISTICS_TIME_RANGE',
);

export const getMechanicCityStatistics = createAsyncAction<
  BodyOf<MechanicStatisticsEndpoints['mechanicStatisticCity']>,
  MechanicCityStatistics
>('@statistics/REQUEST_MECHANIC_CITY_STATISTICS_START');
export const dismissMechanicCityStatisticsError = createAction('@statistics/DISMISS_MECHANIC_CITY_STATISTICS_ERROR');

/**
 * Unlike the other requests here, this one has no dismiss action of its own.
 */
export const getBacklogAction = createAsyncAction<
  BodyOf<MechanicStatisticsEndpoints['mechanicStatisticCityBacklog']>,
  RepairBacklog
>('@statistics/REQUEST_BACKLOG_START');

/**
 * The third type is the failure payload: the id travels with the error so that the reducer can
 * find the entry in mechanicStatisticsMap.
 */
export const getMechanicStatistics = createAsyncAction<
  BodyOf<MechanicStatisticsEndpoints['mechanicStatisticPersonal']>,
  {mechanic_id: number; statistics: MechanicPersonalStatistics},
  {mechanic_id: number; error: Error}
>('@statistics/REQUEST_MECHANIC_STATISTICS_START');
/**
 * Takes the id because errors sit in separate entries; dismissing the one of mechanic 7 leaves
 * that of mechanic 8.
 */
export const dismissMechanicStatisticsError = createAction<{mechanic_id: number}>(
  '@statistics/DISMISS_MECHANIC_STATISTICS_ERROR',
);

export const getMechanicRepairSession = createAsyncAction<
  {service_action_id: number},
  {service_action_id: number; session: RepairSessionDetails},
  {service_action_id: number; error: Error}
>('@statistics/REQUEST_MECHANIC_REPAIR_SESSION_START');
export const dismissMechanicRepairSessionError = createAction<{service_action_id: number}>(
  '@statistics/DISMISS_MECHANIC_REPAIR_SESSION_ERROR',
);

/**
 * The four list requests share this body type, and mechanic_id can be left out of it, as the tests
 * do.
 */
export const getFixedIssuesAction = createAsyncAction<MechanicStatisticsListRequest, FixedIssuesList>(
  '@statistics/REQUEST_FIXED_ISSUES_START',
);
export const dismissFixedIssuesError = createAction('@statistics/DISMISS_FIXED_ISSUES_ERROR');

export const getMechanicStatisticsUsedSparePartsAction = createAsyncAction<
  MechanicStatisticsListRequest,
  UsedSparePartsList
>('@statistics/REQUEST_MECHANIC_USED_SPARE_PARTS_START');
export const dismissMechanicStatisticsUsedSparePartsErrorAction = createAction(
  '@statistics/DISMISS_MECHANIC_USED_SPARE_PARTS_ERROR',
);

export const getMechanicStatisticsMissingSparePartsAction = createAsyncAction<
  MechanicStatisticsListRequest,
  MissingSparePartsList
>('@statistics/REQUEST_MECHANIC_MISSING_SPARE_PARTS_START');
export const dismissMechanicStatisticsMissingSparePartsErrorAction = createAction(
  '@statistics/DISMISS_MECHANIC_MISSING_SPARE_PARTS_ERROR',
);

export const getMechanicStatisticsFrozenRepairsAction = createAsyncAction<
  MechanicStatisticsListRequest,
  FrozenRepairsList
>('@@statistics/mechanic/repairs/REQUEST_FROZEN_REPAIRS_START');
export const dismissMechanicStatisticsFrozenRepairsErrorAction = createAction(
  '@@statistics/mechanic/repairs/DISMISS_FROZEN_REPAIRS_ERROR',
);
