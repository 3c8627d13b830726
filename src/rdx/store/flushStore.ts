import type {Store} from 'redux';
import {FLUSH} from 'redux-persist';

/** Waits until every record is written, so that a reload loses nothing. */
export async function flushStore(store: Store): Promise<void> {
  const writes: Promise<unknown>[] = [];
  store.dispatch({type: FLUSH, result: (write: Promise<unknown>) => writes.push(write)});
  await Promise.all(writes);
}
