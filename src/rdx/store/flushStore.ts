import type {Store} from 'redux';
import {FLUSH} from 'redux-persist';

/** Waits until all persisted state has been written, so that no data is lost when the app reloads. */
export async function flushStore(store: Store): Promise<void> {
  const writes: Promise<unknown>[] = [];
  store.dispatch({type: FLUSH, result: (write: Promise<unknown>) => writes.push(write)});
  await Promise.all(writes);
}
