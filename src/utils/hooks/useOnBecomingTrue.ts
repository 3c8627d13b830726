import {useEffect, useRef} from 'react';

import {useLatest} from './useLatest';

/** Runs the function each time the condition becomes true; not when it is so from the beginning. */
export function useOnBecomingTrue(condition: boolean, fn: () => void): void {
  const latestFn = useLatest(fn);
  const wasTrue = useRef(condition);
  useEffect(() => {
    if (condition && !wasTrue.current) latestFn.current();
    wasTrue.current = condition;
  }, [condition, latestFn]);
}
