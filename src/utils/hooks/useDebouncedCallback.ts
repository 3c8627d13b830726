import {useCallback, useEffect, useRef} from 'react';

import {useLatest} from './useLatest';

/** Of a burst of calls carries out the last, `delay` ms after it. The function stays the same one. */
export function useDebouncedCallback<Args extends unknown[]>(fn: (...args: Args) => void, delay: number) {
  const latest = useLatest(fn);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(
    (...args: Args) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(...args), delay);
    },
    [latest, delay],
  );
}
