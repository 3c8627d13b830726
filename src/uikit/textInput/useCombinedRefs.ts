import {type Ref, type RefObject, useEffect, useRef} from 'react';

/** Returns a ref whose element is also assigned to all the given refs. */
export function useCombinedRefs<T>(...refs: (Ref<T> | undefined)[]): RefObject<T | null> {
  const combined = useRef<T>(null);
  useEffect(() => {
    for (const ref of refs) {
      if (typeof ref === 'function') ref(combined.current);
      else if (ref) ref.current = combined.current;
    }
  });
  return combined;
}
