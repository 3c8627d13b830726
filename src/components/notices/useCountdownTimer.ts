import {useEffect, useState} from 'react';

import {formatTimeout} from '../../utils/formatTimeout';
import {useLatestRef} from '../../utils/hooks/useLatestRef';

interface CountdownTimerOptions {
  /** Unix timestamp in seconds, or null for no countdown. */
  endTime: number | null;
  onTimerExpired?: () => void;
}

const COUNTDOWN_TICK_MS = 1000;

const getTimeLeftMs = (endTime: number | null) => (endTime ? Math.max(0, endTime * 1000 - Date.now()) : 0);

export function useCountdownTimer({endTime, onTimerExpired}: CountdownTimerOptions) {
  const [countdown, setCountdown] = useState(() => ({endTime, timeLeft: getTimeLeftMs(endTime)}));
  // Use a new `endTime` in the same render. Otherwise, the old countdown could make the new one look expired.
  const current = countdown.endTime === endTime ? countdown : {endTime, timeLeft: getTimeLeftMs(endTime)};
  if (current !== countdown) setCountdown(current);

  const hasExpired = current.timeLeft === 0 && endTime !== null;

  useEffect(() => {
    const start = Date.now();
    const total = getTimeLeftMs(endTime);
    if (total === 0) return;
    const timer = setInterval(() => {
      // Round to whole ticks, so that the displayed seconds change evenly. Use the clock instead of counting calls,
      // because timers may stop while the app is in the background.
      const ticks = Math.round((Date.now() - start) / COUNTDOWN_TICK_MS);
      const timeLeft = Math.max(0, total - ticks * COUNTDOWN_TICK_MS);
      setCountdown({endTime, timeLeft});
      if (timeLeft === 0) clearInterval(timer);
    }, COUNTDOWN_TICK_MS);
    return () => clearInterval(timer);
  }, [endTime]);

  const latestOnTimerExpired = useLatestRef(onTimerExpired);
  useEffect(() => {
    if (hasExpired) latestOnTimerExpired.current?.();
  }, [hasExpired, latestOnTimerExpired]);

  return {timeLeft: current.timeLeft, hasExpired, formattedTime: formatTimeout(current.timeLeft)};
}
