/** The newest call of each key, until it has ended. */
export type RunningCalls = Map<string, Promise<unknown>>;

/**
 * Calls once the calls before it have ended: absolute counts must arrive in the order in which they were counted.
 * It also fails when one of those has failed, for only the newest outcome is heard.
 */
export async function callInOrder(running: RunningCalls, key: string, call: () => Promise<unknown>): Promise<void> {
  const before = running.get(key);
  const own = before
    ? before.then(call, async error => {
        await call();
        throw error;
      })
    : call();
  running.set(key, own);
  try {
    await own;
  } finally {
    if (running.get(key) === own) running.delete(key);
  }
}

/** Asks once the calls so far have ended, well or not: before, the answer would hold what was true without them. */
export function askAfterCalls<Answer>(running: RunningCalls, key: string, ask: () => Promise<Answer>): Promise<Answer> {
  return running.get(key)?.then(ask, ask) ?? ask();
}
