import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {useSelector, useStore} from 'react-redux';
import type {UnknownAction} from 'redux';

import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';
import type {ActionCreator} from '../../rdx/helpers/actions';
import {makeBackgroundRequest} from '../../rdx/helpers/lateAction';
import type {RootState} from '../../rdx/rootState';
import {useLatest} from '../../utils/hooks/useLatest';
import {usePreventReload} from '../../utils/hooks/usePreventReload';

interface CodeQueueOptions {
  selectIsBusy: (state: RootState) => boolean;
  /** What has become of the last code is not read or stored yet: the next one would wipe it away. */
  isPending: boolean;
  /** Gives none for a code that need not be sent. */
  makeRequest: (data: VehicleIdentifierData) => UnknownAction | undefined;
  /** Sent when the screen is left. Codes that still wait then go out as late requests; without it they wait on. */
  resetAction?: ActionCreator<void>;
}

/** A code typed during a slow answer waits for its turn; the camera reads its codes again by itself. */
export function useCodeQueue({selectIsBusy, isPending, makeRequest, resetAction}: CodeQueueOptions) {
  const store = useStore<RootState>();
  const isIdle = !useSelector(selectIsBusy) && !isPending;
  const queue = useRef<VehicleIdentifierData[]>([]);
  const [hasReadCode, setHasReadCode] = useState(false);
  usePreventReload(hasReadCode);
  const sendRequest = useLatest((data: VehicleIdentifierData, mark = (request: UnknownAction) => request) => {
    const request = makeRequest(data);
    if (request) store.dispatch(mark(request));
  });
  useFocusEffect(
    useCallback(
      () => () => {
        if (!resetAction) return;
        // Taken out first: after the clear, the next one's turn would come.
        const left = queue.current.splice(0);
        store.dispatch(resetAction());
        left.forEach(data => sendRequest.current(data, request => makeBackgroundRequest(request, resetAction)));
      },
      [resetAction, store, sendRequest],
    ),
  );
  useEffect(() => {
    while (isIdle && queue.current.length && !selectIsBusy(store.getState())) {
      sendRequest.current(queue.current.shift()!);
    }
  }, [isIdle, sendRequest, selectIsBusy, store]);

  return (data: VehicleIdentifierData) => {
    setHasReadCode(true);
    // Two codes of one camera picture arrive before the scanner can be paused.
    const isBusy = selectIsBusy(store.getState());
    // A phone's keyboard stays open beneath the dialog that tells a refusal.
    if (!data.byScanner && (isBusy || !isIdle)) queue.current.push(data);
    else if (!isBusy) sendRequest.current(data);
  };
}
