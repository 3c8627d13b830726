import {useSyncExternalStore} from 'react';

function subscribeToSeconds(onTick: () => void) {
  const timer = setInterval(onTick, 1000);
  return () => clearInterval(timer);
}

/**
 * Returns how many of the `unlockedUntil` timestamps are in the future. Compares them with the clock instead of
 * counting down, because timers stop while the phone sleeps. Re-renders only when the count changes.
 */
export const useUnlockedVehicleCount = (unlockedUntil: readonly number[]): number =>
  useSyncExternalStore(subscribeToSeconds, () => unlockedUntil.filter(time => time > Date.now()).length);
