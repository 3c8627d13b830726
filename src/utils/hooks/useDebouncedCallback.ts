import debounce from 'lodash/debounce';
import {useEffect, useMemo} from 'react';

import {useLatestRef} from './useLatestRef';

/** Debounces `fn` by `delay` ms. The returned function is stable across renders and has a `cancel` method. */
export function useDebouncedCallback<Args extends unknown[]>(fn: (...args: Args) => void, delay: number) {
  const latest = useLatestRef(fn);
  const debounced = useMemo(() => debounce((...args: Args) => latest.current(...args), delay), [latest, delay]);
  useEffect(() => debounced.cancel, [debounced]);
  return debounced;
}
