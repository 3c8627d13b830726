import {startOfDay} from 'date-fns/startOfDay';

import type {BatteryInventoryReportListItem} from '../../rdx/batteryInventory/reports/types';

export const GroupReportsItemType = {
  REPORT: 'report',
  DAY: 'day',
  INITIATOR: 'initiator',
} as const;

type Pair = BatteryInventoryReportListItem;

export type GroupReportsItem =
  | {type: typeof GroupReportsItemType.REPORT; report: Pair}
  /** `day` is the start of a local day, in Unix seconds. */
  | {type: typeof GroupReportsItemType.DAY; day: number}
  | {
      type: typeof GroupReportsItemType.INITIATOR;
      day: number;
      initiatorId: number;
      initiator: Pair['pickup_report']['initiator'];
    };

function groupBy(pairs: readonly Pair[], getKey: (pair: Pair) => number): Map<number, Pair[]> {
  const groups = new Map<number, Pair[]>();
  for (const pair of pairs) {
    const key = getKey(pair);
    groups.set(key, [...(groups.get(key) ?? []), pair]);
  }
  return groups;
}

/** Report rows, the newest pickup first. */
export const sortReports = (pairs: readonly Pair[]): GroupReportsItem[] =>
  [...pairs]
    .sort((one, other) => other.pickup_report.created - one.pickup_report.created)
    .map(report => ({type: GroupReportsItemType.REPORT, report}));

/** For managers: by the day of the pickup, and within it by the worker who filed it. */
export function groupReports(pairs: readonly Pair[]): GroupReportsItem[] {
  const days = groupBy(pairs, ({pickup_report}) => startOfDay(pickup_report.created * 1000).getTime() / 1000);
  return [...days]
    .sort(([one], [other]) => other - one)
    .flatMap(([day, ofDay]) => [
      {type: GroupReportsItemType.DAY, day},
      ...[...groupBy(ofDay, ({pickup_report}) => pickup_report.initiator_id)]
        .sort(([one], [other]) => one - other)
        .flatMap(([initiatorId, group]) => [
          {type: GroupReportsItemType.INITIATOR, day, initiatorId, initiator: group[0]!.pickup_report.initiator},
          ...sortReports(group),
        ]),
    ]);
}
