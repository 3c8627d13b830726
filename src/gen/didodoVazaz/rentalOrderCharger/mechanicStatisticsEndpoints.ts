import {endpoint} from '../endpoint';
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
export interface MechanicListRequest extends StatisticsPeriodQuery {
  mechanic_id?: number;
}

export const mechanicStatisticsEndpoints = {
  mechanicStatisticCity: endpoint<{
    body: StatisticsPeriodQuery;
    reply: MechanicCityStatistics;
  }>('POST', '/mechanic/statistic/city', 'JWT', 'body'),
  mechanicStatisticCityBacklog: endpoint<{
    body: {end_ts: number};
    reply: RepairBacklog;
  }>('POST', '/mechanic/statistic/city/backlog', 'JWT', 'body'),
  mechanicStatisticFixedIssues: endpoint<{
    body: MechanicListRequest;
    reply: FixedIssuesList;
  }>('POST', '/mechanic/statistic/fixedIssues', 'JWT', 'body'),
  mechanicStatisticFrozenRepairs: endpoint<{
    body: MechanicListRequest;
    reply: FrozenRepairsList;
  }>('POST', '/mechanic/statistic/frozenRepairs', 'JWT', 'body'),
  mechanicStatisticMissingParts: endpoint<{
    body: MechanicListRequest;
    reply: MissingSparePartsList;
  }>('POST', '/mechanic/statistic/missingParts', 'JWT', 'body'),
  mechanicStatisticPersonal: endpoint<{
    body: StatisticsPeriodQuery & {mechanic_id: number};
    reply: MechanicPersonalStatistics;
  }>('POST', '/mechanic/statistic/personal', 'JWT', 'body'),
  mechanicStatisticRepairSession: endpoint<{
    body: {service_action_id: number};
    reply: RepairSessionDetails;
  }>('POST', '/mechanic/statistic/repairSession', 'JWT', 'body'),
  mechanicStatisticUsedParts: endpoint<{body: UnspecifiedPayload}>(
    'POST',
    '/mechanic/statistic/usedParts',
    'JWT',
    'body',
  ),
  mechanicStatisticV2UsedParts: endpoint<{
    body: MechanicListRequest;
    reply: UsedSparePartsList;
  }>('POST', '/mechanic/statistic/v2/usedParts', 'JWT', 'body'),
};
