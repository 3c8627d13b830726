import {renderHook} from '@testing-library/react-native';

import {useStartEndMinMaxDates} from './useStartEndMinMaxDates';

const minuteMs = 60_000;
const noon = Date.UTC(2026, 5, 1, 12);

it.each([
  {
    min: noon,
    max: noon + 60 * minuteMs,
    start: [noon, noon + 59 * minuteMs],
    end: [noon + minuteMs, noon + 60 * minuteMs],
  },
  {min: undefined, max: noon, start: [undefined, noon - minuteMs], end: [undefined, noon]},
  {min: 0, max: 0, start: [undefined, undefined], end: [undefined, undefined]},
])('limits start and end to the range from $min to $max', ({min, max, start, end}) => {
  const {result} = renderHook(() => useStartEndMinMaxDates(min, max));
  const bounds = [result.current.start, result.current.end];
  expect(bounds.map(({minimumDate, maximumDate}) => [minimumDate?.getTime(), maximumDate?.getTime()])).toEqual([
    start,
    end,
  ]);
});
