import {type DependencyList, useEffect} from 'react';

import {useTimeoutFn} from './useTimeoutFn';

/** Calls the function `delay` ms after the dependencies last changed. */
export function useDebounce(fn: () => void, delay = 0, dependencies: DependencyList = []) {
  const [isReady, cancel, reset] = useTimeoutFn(fn, delay);
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller passes the dependencies
  useEffect(reset, dependencies);
  return [isReady, cancel] as const;
}
