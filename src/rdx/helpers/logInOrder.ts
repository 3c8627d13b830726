import keyBy from 'lodash/keyBy';

import type {SparePartReportItem} from '../../gen/didodoVazaz/records/SparePartReportItem';

/** The newest call of each key, until it has ended. */
export type RunningCalls = Map<string, Promise<unknown>>;

/**
 * Calls once the calls before it have ended: absolute counts must arrive in the order in which they were counted.
 * It also fails when one of those has failed, for only the newest outcome is heard.
 */
async function callInOrder<Answer>(running: RunningCalls, key: string, call: () => Promise<Answer>): Promise<Answer> {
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

/** Asks once the calls so far have ended, well or not: before, the answer would hold what was true without them. */
export function askAfterCalls<Answer>(running: RunningCalls, key: string, ask: () => Promise<Answer>): Promise<Answer> {
  return running.get(key)?.then(ask, ask) ?? ask();
}

export interface CountedItem extends SparePartReportItem {
  /** By how much the worker has changed a count that was old: others may have counted since. */
  difference?: number;
}

export interface LogCalls<Log> {
  getReport: () => Promise<{items: Pick<SparePartReportItem, 'item_id' | 'quantity'>[]} | null | undefined>;
  send: (log: Log) => Promise<unknown>;
}

/** Sends counts after those before them, and gives back what was sent. Differences become totals only then. */
export function logInOrder<Log extends {items: CountedItem[]}>(
  running: RunningCalls,
  key: string,
  log: Log,
  {getReport, send}: LogCalls<Log>,
): Promise<Log> {
  return callInOrder(running, key, async () => {
    const isOld = log.items.some(({difference}) => difference !== undefined);
    const counted = isOld ? keyBy((await getReport())?.items, 'item_id') : {};
    const items = log.items.map(({difference, ...item}) =>
      difference === undefined
        ? item
        : {...item, quantity: Math.max(0, (counted[item.item_id]?.quantity ?? 0) + difference)},
    );
    const sent = {...log, items};
    await send(sent);
    return sent;
  });
}
