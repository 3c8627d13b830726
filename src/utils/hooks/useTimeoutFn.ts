import {useCallback, useEffect, useRef} from 'react';

import {useLatestRef} from './useLatestRef';

type UseTimeoutFnResult = [
  /** False while the timer is pending, true after it has fired, null after it was canceled. */
  isReady: () => boolean | null,
  cancel: () => void,
  reset: () => void,
];

/** Starts a one-shot timer on mount, and restarts it whenever the delay changes. */
export function useTimeoutFn(fn: () => void, delay = 0): UseTimeoutFnResult {
  const ready = useRef<boolean | null>(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latestFn = useLatestRef(fn);

  const isReady = useCallback(() => ready.current, []);
  const cancel = useCallback(() => {
    ready.current = null;
    clearTimeout(timer.current);
  }, []);
  const reset = useCallback(() => {
    ready.current = false;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      ready.current = true;
      latestFn.current();
    }, delay);
  }, [delay, latestFn]);

  useEffect(() => {
    reset();
    return cancel;
  }, [reset, cancel]);

  return [isReady, cancel, reset];
}
