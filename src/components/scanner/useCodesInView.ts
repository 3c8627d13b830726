import {useCallback, useEffect, useRef} from 'react';

/** Longer than the camera needs to restart after something has covered it. */
const OUT_OF_VIEW_AFTER_MS = 5000;

/**
 * Remembers which codes are in front of the camera. Call the returned function for each code that the camera reads. It
 * returns true if the same code was also read within the last few seconds. Time during which the scanner is paused
 * doesn't count, because the code may still be in front of the camera afterwards.
 */
export function useCodesInView(isScanning: boolean): (code: string) => boolean {
  const lastSeenAt = useRef(new Map<string, number>());
  const pausedAt = useRef(0);
  useEffect(() => {
    if (!isScanning) return undefined;
    const pauseMs = Date.now() - pausedAt.current;
    lastSeenAt.current.forEach((time, code, map) => map.set(code, time + pauseMs));
    return () => {
      pausedAt.current = Date.now();
    };
  }, [isScanning]);

  return useCallback(code => {
    const wasInView = Date.now() - (lastSeenAt.current.get(code) ?? 0) < OUT_OF_VIEW_AFTER_MS;
    lastSeenAt.current.set(code, Date.now());
    return wasInView;
  }, []);
}
