import {useCallback} from 'react';
import {useStore} from 'react-redux';

import type {RootState} from '../../../rdx/rootState';

/** Waits until the store's state is as wanted. */
export function useWaitUntil() {
  const store = useStore<RootState>();
  return useCallback(
    (isReached: (state: RootState) => boolean) =>
      new Promise<void>(resolve => {
        const look = () => {
          if (!isReached(store.getState())) return;
          stop();
          resolve();
        };
        const stop = store.subscribe(look);
        look();
      }),
    [store],
  );
}
