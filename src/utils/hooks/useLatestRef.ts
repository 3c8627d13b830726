import {useLayoutEffect, useRef} from 'react';

/** Returns a ref to the value of the latest render, for use in timers and event listeners. */
export function useLatestRef<Value>(value: Value) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
