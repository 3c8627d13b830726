import {startOfDay} from 'date-fns/startOfDay';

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

function groupPairsBy(
  pairs: readonly PickupReturnPair[],
  getKey: (pair: PickupReturnPair) => number,
): Map<number, PickupReturnPair[]> {
  const groups = new Map<number, PickupReturnPair[]>();
  for (const pair of pairs) {
    const key = getKey(pair);
    groups.set(key, [...(groups.get(key) ?? []), pair]);
  }
  return groups;
}

/** Returns the reports as list rows, newest pickup first. */
export const toSortedReportListEntries = (pairs: readonly PickupReturnPair[]): ReportListEntry[] =>
  [...pairs]
    .sort((one, other) => other.pickup_report.created - one.pickup_report.created)
    .map(report => ({type: GroupReportsItemType.REPORT, report}));

/** Groups reports by the day of the pickup, then by the worker who filed it. Used for managers. */
export function groupReports(pairs: readonly PickupReturnPair[]): ReportListEntry[] {
  const days = groupPairsBy(pairs, ({pickup_report}) => startOfDay(pickup_report.created * 1000).getTime() / 1000);
  return [...days]
    .sort(([one], [other]) => other - one)
    .flatMap(([day, ofDay]) => [
      {type: GroupReportsItemType.DAY, day},
      ...[...groupPairsBy(ofDay, ({pickup_report}) => pickup_report.initiator_id)]
        .sort(([one], [other]) => one - other)
        .flatMap(([initiatorId, group]) => [
          {type: GroupReportsItemType.INITIATOR, day, initiatorId, initiator: group[0]!.pickup_report.initiator},
          ...toSortedReportListEntries(group),
        ]),
    ]);
}
