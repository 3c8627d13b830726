import {useEffect, useState} from 'react';

/**
 * Returns how many of the `unlockedUntil` timestamps are in the future. Compares them with the clock instead of
 * counting down, because timers stop while the phone sleeps.
 */
export function useUnlockedVehicleCount(unlockedUntil: readonly number[]): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  return unlockedUntil.filter(time => time > now).length;
}
