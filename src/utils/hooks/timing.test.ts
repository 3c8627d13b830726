import {act, renderHook} from '@testing-library/react-native';

import {useDebouncedState} from './useDebouncedState';
import {useIsValueStable} from './useIsValueStable';
import {useTimeoutFn} from './useTimeoutFn';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const advanceTime = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('useTimeoutFn calls the latest function once, restarts with a new delay and can be canceled', () => {
  const first = jest.fn();
  const second = jest.fn();
  const {result, rerender, unmount} = renderHook(
    ({fn, delay}: {fn: () => void; delay: number}) => useTimeoutFn(fn, delay),
    {initialProps: {fn: first, delay: 100}},
  );
  const [isReady, cancel] = result.current;

  advanceTime(60);
  rerender({fn: second, delay: 100});
  advanceTime(40);
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);
  expect(isReady()).toBe(true);

  rerender({fn: second, delay: 200});
  expect(isReady()).toBe(false);
  cancel();
  advanceTime(200);
  expect(isReady()).toBeNull();
  expect(second).toHaveBeenCalledTimes(1);

  result.current[2]();
  unmount();
  advanceTime(200);
  expect(second).toHaveBeenCalledTimes(1);
});

test('useDebouncedState updates the debounced value once, after the last change', () => {
  const seen: string[] = [];
  const {result} = renderHook(() => {
    const state = useDebouncedState('', 300);
    if (seen.at(-1) !== state.debouncedValue) seen.push(state.debouncedValue);
    return state;
  });
  for (const text of ['a', 'ab', 'abc']) {
    act(() => result.current.setValue(text));
    expect(result.current.value).toBe(text);
    advanceTime(100);
  }
  advanceTime(199);
  expect(seen).toEqual(['']);
  advanceTime(1);
  expect(seen).toEqual(['', 'abc']);
});

test('useIsValueStable returns true at first, and again some time after the last change', () => {
  const {result, rerender} = renderHook(({id}: {id?: number}) => useIsValueStable(id, 300), {initialProps: {id: 1}});
  expect(result.current).toBe(true);
  for (const id of [2, 3]) {
    rerender({id});
    expect(result.current).toBe(false);
    advanceTime(299);
    expect(result.current).toBe(false);
  }
  advanceTime(1);
  expect(result.current).toBe(true);
});
