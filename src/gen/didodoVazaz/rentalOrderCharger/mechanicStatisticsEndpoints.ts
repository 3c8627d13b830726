import {endpoint} from '../endpoint';
import type {EntityId, FreeRecord} from '../records/freeForm';

export const mechanicStatisticsEndpoints = {
  mechanicStatisticCity: endpoint<{
    body: {start_ts: number; end_ts: number};
  }>('POST', '/mechanic/statistic/city', 'JWT', 'body'),
  mechanicStatisticCityBacklog: endpoint<{
    body: {end_ts: number};
  }>('POST', '/mechanic/statistic/city/backlog', 'JWT', 'body'),
  mechanicStatisticFixedIssues: endpoint<{
    body: {start_ts: number; end_ts: number; mechanic_id: number};
  }>('POST', '/mechanic/statistic/fixedIssues', 'JWT', 'body'),
  mechanicStatisticFrozenRepairs: endpoint<{
    body: {mechanic_id: number; start_ts: number; end_ts: number};
  }>('POST', '/mechanic/statistic/frozenRepairs', 'JWT', 'body'),
  mechanicStatisticMissingParts: endpoint<{
    body: {start_ts: number; end_ts: number; mechanic_id: number};
  }>('POST', '/mechanic/statistic/missingParts', 'JWT', 'body'),
  mechanicStatisticPersonal: endpoint<{
    body: {mechanic_id: number; start_ts: number; end_ts: number};
  }>('POST', '/mechanic/statistic/personal', 'JWT', 'body'),
  mechanicStatisticRepairSession: endpoint<{
    body: {service_action_id: EntityId};
  }>('POST', '/mechanic/statistic/repairSession', 'JWT', 'body'),
  mechanicStatisticUsedParts: endpoint<{body: FreeRecord}>('POST', '/mechanic/statistic/usedParts', 'JWT', 'body'),
  mechanicStatisticV2UsedParts: endpoint<{
    body: {start_ts: number; end_ts: number; mechanic_id: number};
  }>('POST', '/mechanic/statistic/v2/usedParts', 'JWT', 'body'),
};
