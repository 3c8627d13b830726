import {useEffect, useState} from 'react';

import {useLatestRef} from '../../utils/hooks/useLatestRef';

/**
 * Returns how many of the `unlockedUntil` timestamps are in the future. Compares them with the clock instead of
 * counting down, because timers stop while the phone sleeps.
 */
export function useUnlockedVehicleCount(unlockedUntil: readonly number[]): number {
  const [now, setNow] = useState(Date.now);
  const latest = useLatestRef(unlockedUntil);
  useEffect(() => {
    const timer = setInterval(() => {
      const time = Date.now();
      // Re-render only when a vehicle has locked, because a list can contain dozens of these timers.
      setNow(previous => (latest.current.some(end => end > previous !== end > time) ? time : previous));
    }, 1000);
    return () => clearInterval(timer);
  }, [latest]);
  return unlockedUntil.filter(time => time > now).length;
}
