import mapValues from 'lodash/mapValues';

import {type CountedItem, getChangeFromLostLogs} from '../../../rdx/helpers/sparePartLogs';

/** By how many pieces the worker has changed the count of a part, as long as the server may not have them. */
interface PendingCountChange {
  /** What the last log holds, until it has succeeded or its failure is dismissed. */
  sent?: number;
  /** What was counted since. */
  unsent: number;
  /** What logs have changed whose answers were lost, until a report shows whether they were done. */
  lost?: {before: number; differences: number[]};
}

/** By the part's id. They are differences, for others change the counts too. */
export type PendingCountChanges = Record<string, PendingCountChange>;

const none: PendingCountChange = {unsent: 0};
export const getPendingDifference = ({sent = 0, unsent} = none) => sent + unsent;

export const count = (changes: PendingCountChanges, id: string, difference: number): PendingCountChanges => {
  const change = changes[id] ?? none;
  return {...changes, [id]: {...change, unsent: change.unsent + difference}};
};

/** A log holds all that the worker has changed. */
export const markAsSent = (changes: PendingCountChanges): PendingCountChanges =>
  mapValues(changes, change => ({...change, sent: getPendingDifference(change), unsent: 0}));

export const removeLogged = (changes: PendingCountChanges, items: CountedItem[]): PendingCountChanges =>
  mapValues(changes, ({unsent, lost}, id) => (items.some(({item_id}) => item_id === id) ? {unsent} : {unsent, lost}));

export const markResponseLost = (changes: PendingCountChanges, items: CountedItem[]): PendingCountChanges => ({
  ...changes,
  ...Object.fromEntries(
    items.map(({item_id, quantity, ...item}) => {
      const change = changes[item_id] ?? none;
      // The log may be another screen's.
      const difference = change.sent ?? item.difference;
      const {before, differences} = change.lost ?? {before: quantity - difference, differences: []};
      return [item_id, {...change, lost: {before, differences: [...differences, difference]}}];
    }),
  ),
});

/** What was counted since stays. If the answer was lost, such a part keeps its number until the report comes. */
export const removeFailed = (changes: PendingCountChanges): PendingCountChanges =>
  mapValues(changes, change => (change.lost && change.unsent ? change : {...change, sent: undefined}));

/** The report holds what the lost logs have done. The rest is still to be sent, if the worker has counted on. */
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
