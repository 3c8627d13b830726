import {useEffect, useState} from 'react';

/** How many of these timestamps lie ahead. It looks at the clock, for timers stand still while the phone sleeps. */
export function useUnlockedVehicleCount(unlockedUntil: readonly number[]): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  return unlockedUntil.filter(time => time > now).length;
}
