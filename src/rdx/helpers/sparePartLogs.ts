import keyBy from 'lodash/keyBy';
import omit from 'lodash/omit';

import type {SparePartReportItem} from '../../gen/didodoVazaz/records/SparePartReportItem';
import {isResponseLost} from '../../http/isResponseLost';

/**
 * Counts of a spare part before a request that changed them, kept because the response to that request was lost.
 */
interface SparePartCountBaseline {
  /** Count that the worker saw. */
  shownCount: number;
  /** Count that the server had. */
  storedCount: number;
  /** For that request and each later one: the total change since `shownCount`. */
  differences: number[];
}

/**
 * Spare part logs that are pending or whose responses were lost. A spare part log is a write request that stores how
 * many parts were used in a repair, or are missing. Both maps are keyed by vehicle or battery.
 *
 * Create separate instances for used and missing parts, because both use the same keys.
 */
export interface UnsettledSparePartLogs {
  /** The latest API call for each vehicle or battery. Removed when the call has succeeded or failed. */
  inFlight: Map<string, Promise<unknown>>;
  /**
   * Counts from before the logs whose responses were lost, keyed by spare part ID for each vehicle or battery. Removed
   * when the counts are reloaded.
   */
  lost: Map<string, Partial<Record<string, SparePartCountBaseline>>>;
}

export const createUnsettledSparePartLogs = (): UnsettledSparePartLogs => ({inFlight: new Map(), lost: new Map()});

/**
 * Runs `call` after all earlier calls with the same key. Each call sends total counts, so an older call must not
 * overwrite newer counts. Also fails if an earlier call has failed: the app only handles the result of the latest call,
 * and would miss that failure otherwise.
 */
async function enqueueCall<Result>(
  {inFlight}: UnsettledSparePartLogs,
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

/**
 * Waits for the spare part logs with this key that are pending now, and then fetches the counts. Otherwise, the
 * response might not include the parts in these logs.
 */
export function fetchCountsAfterPendingLogs<Result>(
  {inFlight, lost}: UnsettledSparePartLogs,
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

/** Spare part with the count that the worker sees (`quantity`). */
export interface SparePartWithCountChange extends SparePartReportItem {
  /** How much the worker has changed the count. */
  difference: number;
  /** True if colleagues may have changed the count since it was loaded. */
  isStale?: boolean;
}

const isChangeExplainedByLogs = (change: number, differences: number[]) =>
  Math.min(0, ...differences) <= change && change <= Math.max(0, ...differences);

/**
 * Returns how much of a count's change comes from logs whose responses were lost, so that these logs aren't added
 * again. If colleagues have changed the count as well, the changes can't be told apart. In that case, assumes that the
 * server processed the last of these logs.
 */
export const getCountChangeFromLostLogs = (change: number, lostDifferences: number[]) =>
  isChangeExplainedByLogs(change, lostDifferences) ? change : (lostDifferences.at(-1) ?? 0);

/**
 * Returns the counts that the worker's change is measured from. If the response to an earlier log was lost, both counts
 * may already include that log, so it is left out of them.
 */
function getCountBaseline(
  shownCount: number,
  storedCount: number,
  lost?: SparePartCountBaseline,
): SparePartCountBaseline {
  return lost && isChangeExplainedByLogs(shownCount - lost.shownCount, lost.differences)
    ? {...lost, storedCount: storedCount - getCountChangeFromLostLogs(storedCount - lost.storedCount, lost.differences)}
    : {shownCount, storedCount, differences: []};
}

interface SparePartLog {
  items: SparePartWithCountChange[];
}

export interface SparePartLogApi<Log> {
  getReport: () => Promise<{items: Pick<SparePartReportItem, 'item_id' | 'quantity'>[]} | null | undefined>;
  send: (log: Omit<Log, 'items'> & {items: SparePartReportItem[]}) => Promise<unknown>;
}

/**
 * Sends absolute counts, and returns the log with these counts. If a count is stale, the worker's change is added to
 * the server's current count. If the response to an earlier log was lost, a retry doesn't add the same change twice.
 */
export async function sendSparePartLog<Log extends SparePartLog>(
  {lost}: UnsettledSparePartLogs,
  key: string,
  log: Log,
  {getReport, send}: SparePartLogApi<Log>,
): Promise<Log> {
  const lostLogsBefore = lost.get(key);
  const counted = log.items.some(({isStale}) => isStale) ? keyBy((await getReport())?.items, 'item_id') : {};
  const counts: Record<string, SparePartCountBaseline> = {};
  const items = log.items.map(({difference, isStale, ...item}) => {
    const {item_id: id, quantity} = item;
    const shownCount = quantity - difference;
    const start = getCountBaseline(
      shownCount,
      isStale ? (counted[id]?.quantity ?? 0) : shownCount,
      lostLogsBefore?.[id],
    );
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

/** Like `sendSparePartLog`, but waits for earlier logs for the same vehicle or battery. */
export const sendSparePartLogInOrder: typeof sendSparePartLog = (logs, key, log, calls) =>
  enqueueCall(logs, key, () => sendSparePartLog(logs, key, log, calls));
