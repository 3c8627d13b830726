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

/** Spare part with the count that the worker sees (`quantity`). */
export interface SparePartWithCountChange extends SparePartReportItem {
  /** How much the worker has changed the count. */
  difference: number;
  /** True if colleagues may have changed the count since it was loaded. */
  isStale?: boolean;
}

export interface SparePartLog {
  items: SparePartWithCountChange[];
}

export interface SparePartLogApi<Log> {
  getReport: () => Promise<{items: Pick<SparePartReportItem, 'item_id' | 'quantity'>[]} | null | undefined>;
  send: (log: Omit<Log, 'items'> & {items: SparePartReportItem[]}) => Promise<unknown>;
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

/**
 * Sends spare part logs. A spare part log is a write request that stores how many parts were used in a repair, or are
 * missing. `key` identifies the vehicle or battery.
 *
 * Create separate instances for used and missing parts, because both use the same keys.
 */
export class SparePartLogs {
  /** The latest API call for each key. Removed when the call has succeeded or failed. */
  private readonly inFlight = new Map<string, Promise<unknown>>();
  /**
   * Counts from before the logs whose responses were lost, keyed by spare part ID for each key. Removed when the counts
   * are reloaded.
   */
  private readonly lost = new Map<string, Partial<Record<string, SparePartCountBaseline>>>();

  /**
   * Sends absolute counts, and returns the log with these counts. If a count is stale, the worker's change is added to
   * the server's current count. If the response to an earlier log was lost, a retry doesn't add the same change twice.
   */
  async send<Log extends SparePartLog>(key: string, log: Log, {getReport, send}: SparePartLogApi<Log>): Promise<Log> {
    const lostLogsBefore = this.lost.get(key);
    const hasStaleCount = log.items.some(({isStale}) => isStale);
    const storedItems = hasStaleCount ? keyBy((await getReport())?.items, 'item_id') : {};
    const counts: Record<string, SparePartCountBaseline> = {};
    const items = log.items.map(({difference, isStale, ...item}) => {
      const {item_id: id, quantity} = item;
      const shownCount = quantity - difference;
      const storedCount = isStale ? (storedItems[id]?.quantity ?? 0) : shownCount;
      const baseline = getCountBaseline(shownCount, storedCount, lostLogsBefore?.[id]);
      const totalChange = quantity - baseline.shownCount;
      counts[id] = {...baseline, differences: [...baseline.differences, totalChange]};
      return isStale ? {...item, quantity: Math.max(0, baseline.storedCount + totalChange)} : item;
    });
    try {
      await send({...log, items});
    } catch (error) {
      if (isResponseLost(error)) this.lost.set(key, {...this.lost.get(key), ...counts});
      throw error;
    }
    if (this.lost.has(key)) this.lost.set(key, omit(this.lost.get(key), Object.keys(counts)));
    return {...log, items};
  }

  /**
   * Like `send`, but waits for earlier logs with the same key. Each log contains total counts, so an older log must not
   * overwrite newer counts. Also fails if an earlier log has failed: the app only handles the result of the latest log,
   * and would miss that failure otherwise.
   */
  async sendInOrder<Log extends SparePartLog>(key: string, log: Log, api: SparePartLogApi<Log>): Promise<Log> {
    const send = () => this.send(key, log, api);
    const own =
      this.inFlight.get(key)?.then(send, async error => {
        await send();
        throw error;
      }) ?? send();
    this.inFlight.set(key, own);
    try {
      return await own;
    } finally {
      if (this.inFlight.get(key) === own) this.inFlight.delete(key);
    }
  }

  /** Returns undefined if no log is pending. Otherwise, settles with the logs that are pending now. */
  getPending(key: string): Promise<unknown> | undefined {
    return this.inFlight.get(key);
  }

  /** Fetches the counts after the pending logs. Otherwise, the response might not include the parts in these logs. */
  fetchCounts<Result>(key: string, fetchCounts: () => Promise<Result>): Promise<Result> {
    const fetch = async () => {
      const lostLogsBefore = this.lost.get(key);
      const response = await fetchCounts();
      if (this.lost.get(key) === lostLogsBefore) this.lost.delete(key);
      return response;
    };
    return this.inFlight.get(key)?.then(fetch, fetch) ?? fetch();
  }

  /**
   * Call this when another worker logs in. Otherwise, the next worker's logs would wait for those of the previous
   * worker, which may never complete, or could be mistaken for retries of them.
   */
  reset(): void {
    this.inFlight.clear();
    this.lost.clear();
  }
}
