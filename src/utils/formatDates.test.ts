import {createIntl} from 'react-intl';

import {
  formatDateTimeWithDay,
  formatDateTimeWithYear,
  formatDateWithDay,
  formatDay,
  formatRelativeDateTime,
} from './formatDateTime';
import {formatDaysTimeSince} from './formatDaysTimeSince';
import {formatRelativeTime, getRelativeTimeIntervalUpdate} from './formatRelativeTime';
import {formatTimeout} from './formatTimeout';

const intl = createIntl({
  locale: 'en-US',
  messages: {
    [$tk.global.today]: 'Today',
    [$tk.global.yesterday]: 'Yesterday',
    [$tk.global.dayAbbrev]: 'd',
    [$tk.global.hourAbbrev]: 'h',
    [$tk.global.minuteAbbrev]: 'min',
  },
});

const toTimestamp = (text: string) => new Date(text).getTime();
const now = toTimestamp('2024-06-13T12:00:00');

beforeEach(() => jest.useFakeTimers({now}));
afterEach(() => jest.useRealTimers());

test('formats a date with its day', () => {
  expect(formatDay(toTimestamp('2024-06-13T00:00:00'), intl)).toBe('Today');
  expect(formatDateWithDay(toTimestamp('2024-06-12T23:59:00'), intl)).toBe('Yesterday, Jun 12');
  expect(formatDateTimeWithDay(toTimestamp('2024-06-11T08:05:00'), intl)).toBe('Tuesday, Jun 11, 08:05');
  expect(formatDateTimeWithYear(toTimestamp('2023-01-02T03:04:00'))).toBe('2023 Jan 2, 03:04');
  expect(formatDateTimeWithYear(NaN)).toBe('');
});

test.each([
  ['2024-06-13T12:00:00', '2024-06-13T07:30:00', 'Today, 07:30'],
  ['2024-06-13T12:00:00', '2024-06-12T07:30:00', 'Yesterday, 07:30'],
  ['2024-06-13T12:00:00', '2024-06-11T07:30:00', 'Jun 11, 07:30'],
  ['2024-01-01T12:00:00', '2023-12-31T23:00:00', '2023 Dec 31, 23:00'],
])('at %s, formats %s as "%s"', (today, moment, expected) => {
  jest.setSystemTime(toTimestamp(today));
  expect(formatRelativeDateTime(toTimestamp(moment), intl)).toBe(expected);
});

const minuteMs = 60_000;
const hourMs = 60 * minuteMs;
const dayMs = 24 * hourMs;

test.each([
  [0, 'in 0 seconds', 5000],
  [-10_000, '10 seconds ago', 5000],
  [59_000, 'in 59 seconds', 5000],
  [-5 * minuteMs, '5 minutes ago', minuteMs],
  [-3 * hourMs, '3 hours ago', hourMs],
  [-(dayMs + 23 * hourMs), '1 day ago', dayMs],
  [2 * dayMs + hourMs, 'in 2 days', dayMs],
  [toTimestamp('2024-02-13T11:00:00') - now, '4 months ago', dayMs],
  [toTimestamp('2022-07-13T12:00:00') - now, '1 year ago', dayMs],
])('formats a time %d ms from now as "%s"', (offset, text, refreshAfter) => {
  expect(formatRelativeTime(intl, now + offset)).toBe(text);
  expect(getRelativeTimeIntervalUpdate(now + offset)).toBe(refreshAfter);
});

test.each([
  [30_000, '0min'],
  [dayMs + 5 * minuteMs, '1d 5min'],
  [2 * dayMs + 5 * hourMs + 7 * minuteMs, '2d 5h 7min'],
  [-20_000, '0min'],
])('formats %d ms of elapsed time as "%s"', (elapsed, expected) => {
  expect(formatDaysTimeSince((now - elapsed) / 1000, intl)).toBe(expected);
});

test.each([
  [59_000, '00:59'],
  [hourMs, '1:00:00'],
  [25 * hourMs + minuteMs + 1000, '25:01:01'],
])('formats a countdown of %d ms as "%s"', (milliseconds, expected) =>
  expect(formatTimeout(milliseconds)).toBe(expected),
);
