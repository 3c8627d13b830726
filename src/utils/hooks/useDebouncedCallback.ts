import {useCallback, useEffect, useRef} from 'react';

import {useLatestRef} from './useLatestRef';

/** Debounces `fn` by `delay` ms. The returned function is stable across renders. */
export function useDebouncedCallback<Args extends unknown[]>(fn: (...args: Args) => void, delay: number) {
  const latest = useLatestRef(fn);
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
