import {useEffect, useState} from 'react';

import {formatTimeout} from '../../utils/formatTimeout';
import {useLatest} from '../../utils/hooks/useLatest';

interface CountdownTimerOptions {
  /** Unix seconds; null for no countdown. */
  endTime: number | null;
  onTimerExpired?: () => void;
}

const COUNTDOWN_TICK_MS = 1000;

const getTimeLeftMs = (endTime: number | null) => (endTime ? Math.max(0, endTime * 1000 - Date.now()) : 0);

export function useCountdownTimer({endTime, onTimerExpired}: CountdownTimerOptions) {
  const [countdown, setCountdown] = useState(() => ({endTime, timeLeft: getTimeLeftMs(endTime)}));
  // The new time must show in this very drawing: the old one may read as expired.
  const current = countdown.endTime === endTime ? countdown : {endTime, timeLeft: getTimeLeftMs(endTime)};
  if (current !== countdown) setCountdown(current);

  const hasExpired = current.timeLeft === 0 && endTime !== null;

  useEffect(() => {
    const start = Date.now();
    const total = getTimeLeftMs(endTime);
    if (total === 0) return;
    const timer = setInterval(() => {
      // Whole ticks keep the texts even; the clock catches up on ticks that were missed in the background.
      const ticks = Math.round((Date.now() - start) / COUNTDOWN_TICK_MS);
      const timeLeft = Math.max(0, total - ticks * COUNTDOWN_TICK_MS);
      setCountdown({endTime, timeLeft});
      if (timeLeft === 0) clearInterval(timer);
    }, COUNTDOWN_TICK_MS);
    return () => clearInterval(timer);
  }, [endTime]);

  const latestOnTimerExpired = useLatest(onTimerExpired);
  useEffect(() => {
    if (hasExpired) latestOnTimerExpired.current?.();
  }, [hasExpired, latestOnTimerExpired]);

  return {timeLeft: current.timeLeft, hasExpired, formattedTime: formatTimeout(current.timeLeft)};
}
