import keyBy from 'lodash/keyBy';
import omit from 'lodash/omit';

import type {SparePartReportItem} from '../../gen/didodoVazaz/records/SparePartReportItem';
import {isResponseLost} from '../../http/isResponseLost';

/** What the logs of a part were counted from, and what they have changed. */
interface CountBaseline {
  /** As the worker saw it. */
  shownCount: number;
  /** As the backend had it. */
  storedCount: number;
  differences: number[];
}

/** The logs of one kind of parts, for each vehicle or battery. */
export interface UnsettledLogs {
  /** The newest call, until it has ended. */
  inFlight: Map<string, Promise<unknown>>;
  /** Those whose answer was lost, by the part's id, until the counts are loaded anew. */
  lost: Map<string, Partial<Record<string, CountBaseline>>>;
}

export const createUnsettledLogs = (): UnsettledLogs => ({inFlight: new Map(), lost: new Map()});

/**
 * Calls once the calls before it have ended: absolute counts must arrive in the order in which they were counted.
 * It also fails when one of those has failed, for only the newest outcome is heard.
 */
async function enqueueCall<Result>(
  {inFlight}: UnsettledLogs,
  key: string,
  call: () => Promise<Result>,
): Promise<Result> {
  const before = inFlight.get(key);
  const own = before
    ? before.then(call, async error => {
        await call();
        throw error;
      })
    : call();
  inFlight.set(key, own);
  try {
    return await own;
  } finally {
    if (inFlight.get(key) === own) inFlight.delete(key);
  }
}

/** Asks for the counts once the calls so far have ended, well or not: before, the answer would lack them. */
export function fetchAfterPendingLogs<Result>(
  {inFlight, lost}: UnsettledLogs,
  key: string,
  fetchCounts: () => Promise<Result>,
): Promise<Result> {
  const load = async () => {
    const lostLogsBefore = lost.get(key);
    const response = await fetchCounts();
    if (lost.get(key) === lostLogsBefore) lost.delete(key);
    return response;
  };
  return inFlight.get(key)?.then(load, load) ?? load();
}

/** Its quantity is the number that the worker sees. */
export interface CountedItem extends SparePartReportItem {
  /** By how much the worker has changed the count. */
  difference: number;
  /** Others may have counted since the count was loaded. */
  isStale?: boolean;
}

const isChangeExplainedByLogs = (change: number, differences: number[]) =>
  Math.min(0, ...differences) <= change && change <= Math.max(0, ...differences);

/**
 * How much of a count's change is the work of logs whose answers were lost, and must not be added again. Where others
 * have counted too, nobody can tell: the last one counts as done.
 */
export const getChangeFromLostLogs = (change: number, lostDifferences: number[]) =>
  isChangeExplainedByLogs(change, lostDifferences) ? change : (lostDifferences.at(-1) ?? 0);

/** A second try counts from where the lost one did: the backend may have done it, and the screen may show it. */
function getBaseline(shownCount: number, storedCount: number, lost?: CountBaseline): CountBaseline {
  return lost && isChangeExplainedByLogs(shownCount - lost.shownCount, lost.differences)
    ? {...lost, storedCount: storedCount - getChangeFromLostLogs(storedCount - lost.storedCount, lost.differences)}
    : {shownCount, storedCount, differences: []};
}

interface SparePartLog {
  items: CountedItem[];
}

export interface SparePartLogApi<Log> {
  getReport: () => Promise<{items: Pick<SparePartReportItem, 'item_id' | 'quantity'>[]} | null | undefined>;
  send: (log: Omit<Log, 'items'> & {items: SparePartReportItem[]}) => Promise<unknown>;
}

/**
 * Sends totals, and gives back the log with them. The difference of an old count is added to what the backend has by
 * now, but only once: a total may be sent twice, a difference never.
 */
export async function sendSparePartLog<Log extends SparePartLog>(
  {lost}: UnsettledLogs,
  key: string,
  log: Log,
  {getReport, send}: SparePartLogApi<Log>,
): Promise<Log> {
  const lostLogsBefore = lost.get(key);
  const counted = log.items.some(({isStale}) => isStale) ? keyBy((await getReport())?.items, 'item_id') : {};
  const counts: Record<string, CountBaseline> = {};
  const items = log.items.map(({difference, isStale, ...item}) => {
    const {item_id: id, quantity} = item;
    const shownCount = quantity - difference;
    const start = getBaseline(shownCount, isStale ? (counted[id]?.quantity ?? 0) : shownCount, lostLogsBefore?.[id]);
    counts[id] = {...start, differences: [...start.differences, quantity - start.shownCount]};
    return isStale ? {...item, quantity: Math.max(0, start.storedCount + quantity - start.shownCount)} : item;
  });
  try {
    await send({...log, items});
  } catch (error) {
    if (isResponseLost(error)) lost.set(key, {...lost.get(key), ...counts});
    throw error;
  }
  if (lost.has(key)) lost.set(key, omit(lost.get(key), Object.keys(counts)));
  return {...log, items};
}

/** Sends counts after those before them. */
export const sendSparePartLogInOrder: typeof sendSparePartLog = (logs, key, log, calls) =>
  enqueueCall(logs, key, () => sendSparePartLog(logs, key, log, calls));
