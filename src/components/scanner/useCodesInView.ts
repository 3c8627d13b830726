import {useCallback, useEffect} from 'react';

import {useMount} from '../../utils/hooks/useMount';

/** Longer than the camera needs to restart after something has covered it. */
const OUT_OF_VIEW_AFTER_MS = 5000;

/** If no scanner has run for longer than this, a new one assumes that the worker has moved the phone. */
const MAX_BREAK_BETWEEN_SCANNERS_MS = 60_000;

// Shared by all scanners, because a code may still be in front of the camera when the worker opens the next scanner.
const lastSeenAt = new Map<string, number>();
let pausedAt = 0;

/**
 * Remembers which codes are in front of the camera. Call the returned function for each code that the camera reads. It
 * returns true if the same code was also read within the last few seconds. Time during which no scanner is running
 * doesn't count, because the code may still be in front of the camera afterwards.
 */
export function useCodesInView(isScanning: boolean): (code: string) => boolean {
  useMount(() => {
    if (Date.now() - pausedAt > MAX_BREAK_BETWEEN_SCANNERS_MS) lastSeenAt.clear();
  });
  useEffect(() => {
    if (!isScanning) return undefined;
    const pauseMs = Date.now() - pausedAt;
    lastSeenAt.forEach((time, code, map) => map.set(code, time + pauseMs));
    return () => {
      pausedAt = Date.now();
    };
  }, [isScanning]);

  return useCallback(code => {
    const wasInView = Date.now() - (lastSeenAt.get(code) ?? 0) < OUT_OF_VIEW_AFTER_MS;
    lastSeenAt.set(code, Date.now());
    return wasInView;
  }, []);
}
