import mapValues from 'lodash/mapValues';

import {type CountedItem, findLostShare} from '../../../rdx/helpers/logInOrder';

/** By how many pieces the worker has changed the count of a part, as long as the server may not have them. */
interface CountChange {
  /** What the last log holds, until it has succeeded or its failure is dismissed. */
  sent?: number;
  /** What was counted since. */
  unsent: number;
  /** What logs have changed whose answers were lost, until a report shows whether they were done. */
  lost?: {before: number; differences: number[]};
}

/** By the part's id. They are differences, for others change the counts too. */
export type CountChanges = Record<string, CountChange>;

const none: CountChange = {unsent: 0};
export const getTotal = ({sent = 0, unsent} = none) => sent + unsent;

export const count = (changes: CountChanges, id: string, difference: number): CountChanges => {
  const change = changes[id] ?? none;
  return {...changes, [id]: {...change, unsent: change.unsent + difference}};
};

/** A log holds all that the worker has changed. */
export const send = (changes: CountChanges): CountChanges =>
  mapValues(changes, change => ({...change, sent: getTotal(change), unsent: 0}));

export const succeed = (changes: CountChanges, items: CountedItem[]): CountChanges =>
  mapValues(changes, ({unsent, lost}, id) => (items.some(({item_id}) => item_id === id) ? {unsent} : {unsent, lost}));

export const loseAnswer = (changes: CountChanges, items: CountedItem[]): CountChanges => ({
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
export const dropFailed = (changes: CountChanges): CountChanges =>
  mapValues(changes, change => (change.lost && change.unsent ? change : {...change, sent: undefined}));

/** The report holds what the lost logs have done. The rest is still to be sent, if the worker has counted on. */
export const settleLost = (changes: CountChanges, reported: Record<string, number>): CountChanges =>
  mapValues(changes, (change, id) => {
    if (!change.lost) return change;
    const {before, differences} = change.lost;
    const share = findLostShare((reported[id] ?? 0) - before, differences);
    return {unsent: change.unsent && getTotal(change) - share};
  });
