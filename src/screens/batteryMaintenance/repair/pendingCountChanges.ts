import mapValues from 'lodash/mapValues';

import {getCountChangeFromLostLogs, type SparePartWithCountChange} from '../../../rdx/helpers/sparePartLogs';

/**
 * Change to a spare part's count that the server may not have saved yet. The requests that save these changes are
 * called log requests.
 */
interface PendingCountChange {
  /** Difference sent in the latest log request. Kept until the request succeeds or the worker dismisses its error. */
  sent?: number;
  /** Difference that the worker has counted since the latest log request. */
  unsent: number;
  /**
   * Log requests whose responses were lost, and the count `before` the first of them. Kept until a reload of the counts
   * shows whether the server processed the requests.
   */
  lost?: {before: number; differences: number[]};
}

/**
 * Keyed by spare part ID. Changes are stored as differences instead of totals, because other workers may change the
 * same counts.
 */
export type PendingCountChanges = Record<string, PendingCountChange>;

const noPendingChange: PendingCountChange = {unsent: 0};
export const getPendingCountDifference = ({sent = 0, unsent} = noPendingChange) => sent + unsent;

export const withCountChange = (changes: PendingCountChanges, id: string, difference: number): PendingCountChanges => {
  const change = changes[id] ?? noPendingChange;
  return {...changes, [id]: {...change, unsent: change.unsent + difference}};
};

/** Each log request includes every change that the server doesn't have yet, so this marks all of them as sent. */
export const withChangesMarkedAsSent = (changes: PendingCountChanges): PendingCountChanges =>
  mapValues(changes, change => ({...change, sent: getPendingCountDifference(change), unsent: 0}));

export const withoutLoggedChanges = (
  changes: PendingCountChanges,
  items: SparePartWithCountChange[],
): PendingCountChanges =>
  mapValues(changes, ({unsent, lost}, id) => (items.some(({item_id}) => item_id === id) ? {unsent} : {unsent, lost}));

export const withLostLogResponse = (
  changes: PendingCountChanges,
  items: SparePartWithCountChange[],
): PendingCountChanges => ({
  ...changes,
  ...Object.fromEntries(
    items.map(({item_id, quantity, ...item}) => {
      const change = changes[item_id] ?? noPendingChange;
      // If another screen sent the log request, `sent` is missing. Use the difference from the request instead.
      const difference = change.sent ?? item.difference;
      const {before, differences} = change.lost ?? {before: quantity - difference, differences: []};
      return [item_id, {...change, lost: {before, differences: [...differences, difference]}}];
    }),
  ),
});

/**
 * Discards the changes in a failed log request, but keeps later ones. If the response was lost and the worker has
 * changed the count since, keeps all changes until the counts are reloaded.
 */
export const withoutFailedChanges = (changes: PendingCountChanges): PendingCountChanges =>
  mapValues(changes, change => (change.lost && change.unsent ? change : {...change, sent: undefined}));

/**
 * Call this with the server's counts after each reload. They show which log requests with a lost response were
 * processed, and the changes in those requests are removed. Changes in unprocessed requests are sent again only if the
 * worker has changed the part's count since.
 */
export const withLostLogResponsesResolved = (
  changes: PendingCountChanges,
  reported: Record<string, number>,
): PendingCountChanges =>
  mapValues(changes, (change, id) => {
    if (!change.lost) return change;
    const {before, differences} = change.lost;
    const processed = getCountChangeFromLostLogs((reported[id] ?? 0) - before, differences);
    return {unsent: change.unsent === 0 ? 0 : getPendingCountDifference(change) - processed};
  });
