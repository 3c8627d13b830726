import mapValues from 'lodash/mapValues';

import {type CountedItem, getChangeFromLostLogs} from '../../../rdx/helpers/sparePartLogs';

/** Change to the count of a spare part that the server may not have saved yet. Counts are sent as spare part logs. */
interface PendingCountChange {
  /** Difference in the latest log. Kept until the log succeeds or the worker dismisses its error. */
  sent?: number;
  /** Difference counted since the latest log. */
  unsent: number;
  /** Logs whose responses were lost. Kept until a report shows whether the server has processed them. */
  lost?: {before: number; differences: number[]};
}

/** Changes by spare part ID. They are stored as differences, because other workers may change the counts, too. */
export type PendingCountChanges = Record<string, PendingCountChange>;

const none: PendingCountChange = {unsent: 0};
export const getPendingDifference = ({sent = 0, unsent} = none) => sent + unsent;

export const count = (changes: PendingCountChanges, id: string, difference: number): PendingCountChanges => {
  const change = changes[id] ?? none;
  return {...changes, [id]: {...change, unsent: change.unsent + difference}};
};

/** Each log includes all changes that the server doesn't have yet. */
export const markAsSent = (changes: PendingCountChanges): PendingCountChanges =>
  mapValues(changes, change => ({...change, sent: getPendingDifference(change), unsent: 0}));

export const removeLogged = (changes: PendingCountChanges, items: CountedItem[]): PendingCountChanges =>
  mapValues(changes, ({unsent, lost}, id) => (items.some(({item_id}) => item_id === id) ? {unsent} : {unsent, lost}));

export const markResponseLost = (changes: PendingCountChanges, items: CountedItem[]): PendingCountChanges => ({
  ...changes,
  ...Object.fromEntries(
    items.map(({item_id, quantity, ...item}) => {
      const change = changes[item_id] ?? none;
      // `sent` is missing if another screen has sent the log.
      const difference = change.sent ?? item.difference;
      const {before, differences} = change.lost ?? {before: quantity - difference, differences: []};
      return [item_id, {...change, lost: {before, differences: [...differences, difference]}}];
    }),
  ),
});

/**
 * Discards the changes in a failed log, but keeps those made since. If the response was lost and the worker has changed
 * the count since, everything is kept until the next report.
 */
export const removeFailed = (changes: PendingCountChanges): PendingCountChanges =>
  mapValues(changes, change => (change.lost && change.unsent ? change : {...change, sent: undefined}));

/**
 * Called with a new report, which includes the changes of all lost logs that the server has processed. Removes these
 * changes. The others are sent again only if the worker has changed the part's count since.
 */
export const resolveLostResponses = (
  changes: PendingCountChanges,
  reported: Record<string, number>,
): PendingCountChanges =>
  mapValues(changes, (change, id) => {
    if (!change.lost) return change;
    const {before, differences} = change.lost;
    const share = getChangeFromLostLogs((reported[id] ?? 0) - before, differences);
    return {unsent: change.unsent && getPendingDifference(change) - share};
  });
