import {startOfDay} from 'date-fns/startOfDay';
import orderBy from 'lodash/orderBy';

import type {BatteryInventoryReportListItem} from '../../rdx/batteryInventory/reports/types';

export const GroupReportsItemType = {
  REPORT: 'report',
  DAY: 'day',
  INITIATOR: 'initiator',
} as const;

type PickupReturnPair = BatteryInventoryReportListItem;

export type ReportListEntry =
  | {type: typeof GroupReportsItemType.REPORT; report: PickupReturnPair}
  /** `day` is the start of the day in local time, as a Unix timestamp in seconds. */
  | {type: typeof GroupReportsItemType.DAY; day: number}
  | {
      type: typeof GroupReportsItemType.INITIATOR;
      day: number;
      initiatorId: number;
      initiator: PickupReturnPair['pickup_report']['initiator'];
    };

const getCreatedTime = ({pickup_report}: PickupReturnPair) => pickup_report.created;

/** Returns the reports as list rows, newest pickup first. */
export const toSortedReportListEntries = (pairs: readonly PickupReturnPair[]): ReportListEntry[] =>
  orderBy(pairs, getCreatedTime, 'desc').map(report => ({type: GroupReportsItemType.REPORT, report}));

/** Groups reports by the day of the pickup, then by the worker who filed it. Used for managers. */
export function groupReports(pairs: readonly PickupReturnPair[]): ReportListEntry[] {
  const getDay = (pair: PickupReturnPair) => startOfDay(getCreatedTime(pair) * 1000).getTime() / 1000;
  const getInitiatorId = ({pickup_report}: PickupReturnPair) => pickup_report.initiator_id;
  const sortedPairs = orderBy(pairs, [getDay, getInitiatorId, getCreatedTime], ['desc', 'asc', 'desc']);

  const entries: ReportListEntry[] = [];
  let previous: {day?: number; initiatorId?: number} = {};
  for (const report of sortedPairs) {
    const day = getDay(report);
    const initiatorId = getInitiatorId(report);
    const isNewDay = day !== previous.day;
    if (isNewDay) entries.push({type: GroupReportsItemType.DAY, day});
    if (isNewDay || initiatorId !== previous.initiatorId) {
      const {initiator} = report.pickup_report;
      entries.push({type: GroupReportsItemType.INITIATOR, day, initiatorId, initiator});
    }
    entries.push({type: GroupReportsItemType.REPORT, report});
    previous = {day, initiatorId};
  }
  return entries;
}
