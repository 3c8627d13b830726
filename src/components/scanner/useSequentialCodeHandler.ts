import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {useSelector, useStore} from 'react-redux';
import type {UnknownAction} from 'redux';

import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';
import type {ActionCreator} from '../../rdx/helpers/actions';
import {markAsBackgroundRequest} from '../../rdx/helpers/lateResponseAction';
import type {RootState} from '../../rdx/rootState';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {usePreventReload} from '../../utils/hooks/usePreventReload';

interface SequentialCodeHandlerOptions {
  selectIsBusy: (state: RootState) => boolean;
  /**
   * True while the result of the last request is still needed, for example because its error is being shown. Typed
   * codes are queued during that time, because another request would overwrite that result.
   */
  isPending: boolean;
  /** Returns undefined if the code doesn't need a request. */
  makeRequest: (data: VehicleIdentifierData) => UnknownAction | undefined;
  /**
   * Dispatched when the worker leaves the screen. All codes that are still queued are then sent at once, as background
   * requests. Without a reset action, queued codes are still sent one at a time while the screen is covered.
   */
  resetAction?: ActionCreator<void>;
}

/**
 * Returns a handler that sends a request for each code, one at a time. While a request is in flight, typed codes are
 * queued. Scanned codes are dropped instead, because the camera will read them again.
 */
export function useSequentialCodeHandler({
  selectIsBusy,
  isPending,
  makeRequest,
  resetAction,
}: SequentialCodeHandlerOptions) {
  const store = useStore<RootState>();
  const isIdle = !useSelector(selectIsBusy) && !isPending;
  const queue = useRef<VehicleIdentifierData[]>([]);
  const [hasReadCode, setHasReadCode] = useState(false);
  usePreventReload(hasReadCode);
  const sendRequest = useLatestRef((data: VehicleIdentifierData, mark = (request: UnknownAction) => request) => {
    const request = makeRequest(data);
    if (request) store.dispatch(mark(request));
  });
  useFocusEffect(
    useCallback(
      () => () => {
        if (!resetAction) return;
        // Empty the queue before dispatching the reset action. Otherwise, the reset would trigger the effect below,
        // which sends the next queued code.
        const left = queue.current.splice(0);
        store.dispatch(resetAction());
        left.forEach(data => sendRequest.current(data, request => markAsBackgroundRequest(request, resetAction)));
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
    // Read the state from the store, because another code can arrive before the component re-renders.
    const isBusy = selectIsBusy(store.getState());
    // Queue typed codes. The last digit of a code can still arrive after an error dialog has opened, because the keyboard
    // takes a moment to close.
    if (!data.byScanner && (isBusy || !isIdle)) queue.current.push(data);
    else if (!isBusy) sendRequest.current(data);
  };
}
