import {act, renderHook} from '@testing-library/react-native';

import {useUnlockedVehicleCount} from './useUnlockedVehicleCount';

it('re-renders only when a vehicle locks, even if the list changes or timers stop for a while', () => {
  jest.useFakeTimers({now: 0});
  let renderCount = 0;
  const {result, rerender} = renderHook(
    (unlockedUntil: number[]) => {
      renderCount += 1;
      return useUnlockedVehicleCount(unlockedUntil);
    },
    {initialProps: [5000, 60_000]},
  );
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  wait(4000);
  expect([result.current, renderCount]).toEqual([2, 1]);
  wait(1000);
  expect([result.current, renderCount]).toEqual([1, 2]);

  wait(10_000);
  // One of the new vehicles has already locked.
  rerender([5000, 14_000, 20_000, 60_000]);
  wait(1000);
  expect(result.current).toBe(2);
  wait(4000);
  expect(result.current).toBe(1);

  jest.setSystemTime(100_000);
  wait(1000);
  expect(result.current).toBe(0);
  jest.useRealTimers();
});
