import type {Store} from 'redux';

import type {RootState} from '../rootState';

export const waitForState = (store: Store<RootState>, condition: (state: RootState) => boolean) =>
  new Promise<void>(resolve => {
    if (condition(store.getState())) return resolve();
    const unsubscribe = store.subscribe(() => {
      if (!condition(store.getState())) return;
      unsubscribe();
      resolve();
    });
  });
