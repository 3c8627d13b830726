import {useEffect, useRef} from 'react';

import {useLatestRef} from './useLatestRef';

/** Calls the function each time the condition becomes true, but not if it's already true on the first render. */
export function useOnBecomingTrue(condition: boolean, fn: () => void): void {
  const latestFn = useLatestRef(fn);
  const wasTrue = useRef(condition);
  useEffect(() => {
    if (condition && !wasTrue.current) latestFn.current();
    wasTrue.current = condition;
  }, [condition, latestFn]);
}
