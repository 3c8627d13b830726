import {defineEndpoint} from '../endpoint';
import type {UnspecifiedPayload} from '../records/freeForm';
import type {
  FixedIssuesList,
  FrozenRepairsList,
  MechanicCityStatistics,
  MechanicPersonalStatistics,
  MissingSparePartsList,
  RepairBacklog,
  RepairSessionDetails,
  UsedSparePartsList,
} from '../records/MechanicStatistics';

interface StatisticsPeriodQuery {
  start_ts: number;
  end_ts: number;
}

/** Without `mechanic_id`, the lists include the whole team. */
export interface MechanicStatisticsListRequest extends StatisticsPeriodQuery {
  mechanic_id?: number;
}

export const mechanicStatisticsEndpoints = {
  mechanicStatisticCity: defineEndpoint<{
    body: StatisticsPeriodQuery;
    reply: MechanicCityStatistics;
  }>('POST', '/mechanic/statistic/city', 'JWT', 'body'),
  mechanicStatisticCityBacklog: defineEndpoint<{
    body: {end_ts: number};
    reply: RepairBacklog;
  }>('POST', '/mechanic/statistic/city/backlog', 'JWT', 'body'),
  mechanicStatisticFixedIssues: defineEndpoint<{
    body: MechanicStatisticsListRequest;
    reply: FixedIssuesList;
  }>('POST', '/mechanic/statistic/fixedIssues', 'JWT', 'body'),
  mechanicStatisticFrozenRepairs: defineEndpoint<{
    body: MechanicStatisticsListRequest;
    reply: FrozenRepairsList;
  }>('POST', '/mechanic/statistic/frozenRepairs', 'JWT', 'body'),
  mechanicStatisticMissingParts: defineEndpoint<{
    body: MechanicStatisticsListRequest;
    reply: MissingSparePartsList;
  }>('POST', '/mechanic/statistic/missingParts', 'JWT', 'body'),
  mechanicStatisticPersonal: defineEndpoint<{
    body: StatisticsPeriodQuery & {mechanic_id: number};
    reply: MechanicPersonalStatistics;
  }>('POST', '/mechanic/statistic/personal', 'JWT', 'body'),
  mechanicStatisticRepairSession: defineEndpoint<{
    body: {service_action_id: number};
    reply: RepairSessionDetails;
  }>('POST', '/mechanic/statistic/repairSession', 'JWT', 'body'),
  mechanicStatisticUsedParts: defineEndpoint<{body: UnspecifiedPayload}>(
    'POST',
    '/mechanic/statistic/usedParts',
    'JWT',
    'body',
  ),
  mechanicStatisticV2UsedParts: defineEndpoint<{
    body: MechanicStatisticsListRequest;
    reply: UsedSparePartsList;
  }>('POST', '/mechanic/statistic/v2/usedParts', 'JWT', 'body'),
};
