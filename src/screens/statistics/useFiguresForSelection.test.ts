import {renderHook} from '@testing-library/react-native';

import {useFiguresForSelection} from './useFiguresForSelection';

const getTime = (hours: number) => new Date(2026, 0, 5, hours).getTime();

it.each([
  ['keeps the figures', 'a refresh', {endTime: getTime(12)}, 'figures'],
  ['hides the figures', 'a request for an earlier end time', {endTime: getTime(8)}, null],
  ['hides the figures', 'a request for other filters', {filters: {task_types: ['collect']}}, null],
])('%s if %s fails', (_, __, change, expected) => {
  jest.useFakeTimers({now: getTime(12)});
  const loaded = {startTime: getTime(0), endTime: getTime(11), filters: {}, isLoading: false, error: null};
  const {result, rerender} = renderHook(
    (status: Parameters<typeof useFiguresForSelection>[1]) => useFiguresForSelection('figures', status),
    {initialProps: {...loaded, isLoading: true}},
  );
  rerender(loaded);
  rerender({...loaded, ...change, isLoading: true});
  rerender({...loaded, ...change, error: new Error('No signal')});
  expect(result.current).toBe(expected);
});
