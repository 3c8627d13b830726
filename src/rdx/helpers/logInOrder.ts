import keyBy from 'lodash/keyBy';
import omit from 'lodash/omit';

import type {SparePartReportItem} from '../../gen/didodoVazaz/records/SparePartReportItem';
import {isAnswerLost} from '../../http/isAnswerLost';

/** What the logs of a part were counted from, and what they have changed. */
interface Count {
  /** As the worker saw it. */
  shown: number;
  /** As the backend had it. */
  stored: number;
  differences: number[];
}

/** The logs of one kind of parts, for each vehicle or battery. */
export interface Logs {
  /** The newest call, until it has ended. */
  running: Map<string, Promise<unknown>>;
  /** Those whose answer was lost, by the part's id, until the counts are loaded anew. */
  lost: Map<string, Partial<Record<string, Count>>>;
}

export const createLogs = (): Logs => ({running: new Map(), lost: new Map()});

/**
 * Calls once the calls before it have ended: absolute counts must arrive in the order in which they were counted.
 * It also fails when one of those has failed, for only the newest outcome is heard.
 */
async function callInOrder<Answer>({running}: Logs, key: string, call: () => Promise<Answer>): Promise<Answer> {
  const before = running.get(key);
  const own = before
    ? before.then(call, async error => {
        await call();
        throw error;
      })
    : call();
  running.set(key, own);
  try {
    return await own;
  } finally {
    if (running.get(key) === own) running.delete(key);
  }
}

/** Asks for the counts once the calls so far have ended, well or not: before, the answer would lack them. */
export function askAfterCalls<Answer>({running, lost}: Logs, key: string, ask: () => Promise<Answer>): Promise<Answer> {
  const load = async () => {
    const lostBefore = lost.get(key);
    const answer = await ask();
    if (lost.get(key) === lostBefore) lost.delete(key);
    return answer;
  };
  return running.get(key)?.then(load, load) ?? load();
}

/** Its quantity is the number that the worker sees. */
export interface CountedItem extends SparePartReportItem {
  /** By how much the worker has changed the count. */
  difference: number;
  /** Others may have counted since the count was loaded. */
  isOld?: boolean;
}

const isExplainedBy = (change: number, differences: number[]) =>
  Math.min(0, ...differences) <= change && change <= Math.max(0, ...differences);

/**
 * How much of a count's change is the work of logs whose answers were lost, and must not be added again. Where others
 * have counted too, nobody can tell: the last one counts as done.
 */
export const findLostShare = (change: number, lostDifferences: number[]) =>
  isExplainedBy(change, lostDifferences) ? change : (lostDifferences.at(-1) ?? 0);

/** A second try counts from where the lost one did: the backend may have done it, and the screen may show it. */
function findStart(shown: number, stored: number, lost?: Count): Count {
  return lost && isExplainedBy(shown - lost.shown, lost.differences)
    ? {...lost, stored: stored - findLostShare(stored - lost.stored, lost.differences)}
    : {shown, stored, differences: []};
}

interface CountsLog {
  items: CountedItem[];
}

export interface LogCalls<Log> {
  getReport: () => Promise<{items: Pick<SparePartReportItem, 'item_id' | 'quantity'>[]} | null | undefined>;
  send: (log: Omit<Log, 'items'> & {items: SparePartReportItem[]}) => Promise<unknown>;
}

/**
 * Sends totals, and gives back the log with them. The difference of an old count is added to what the backend has by
 * now, but only once: a total may be sent twice, a difference never.
 */
export async function logAtOnce<Log extends CountsLog>(
  {lost}: Logs,
  key: string,
  log: Log,
  {getReport, send}: LogCalls<Log>,
): Promise<Log> {
  const lostBefore = lost.get(key);
  const counted = log.items.some(({isOld}) => isOld) ? keyBy((await getReport())?.items, 'item_id') : {};
  const counts: Record<string, Count> = {};
  const items = log.items.map(({difference, isOld, ...item}) => {
    const {item_id: id, quantity} = item;
    const shown = quantity - difference;
    const start = findStart(shown, isOld ? (counted[id]?.quantity ?? 0) : shown, lostBefore?.[id]);
    counts[id] = {...start, differences: [...start.differences, quantity - start.shown]};
    return isOld ? {...item, quantity: Math.max(0, start.stored + quantity - start.shown)} : item;
  });
  try {
    await send({...log, items});
  } catch (error) {
    if (isAnswerLost(error)) lost.set(key, {...lost.get(key), ...counts});
    throw error;
  }
  if (lost.has(key)) lost.set(key, omit(lost.get(key), Object.keys(counts)));
  return {...log, items};
}

/** Sends counts after those before them. */
export const logInOrder: typeof logAtOnce = (logs, key, log, calls) =>
  callInOrder(logs, key, () => logAtOnce(logs, key, log, calls));
