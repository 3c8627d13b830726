import {act, screen} from '@testing-library/react-native';

import {renderInApp} from '../../testing/renderInApp';
import {LastActionLabel} from './LastActionLabel';

const now = new Date('2026-06-15T12:00:00').getTime();
const HOUR_MS = 3_600_000;
const DAY_MS = 24 * HOUR_MS;

beforeEach(() => jest.useFakeTimers({now}));
afterEach(() => jest.useRealTimers());

it('updates the time since the last action, less often the older it is', () => {
  const setTimer = jest.spyOn(globalThis, 'setInterval');
  const periods = () => setTimer.mock.calls.map(([, period]) => period);
  const {unmount} = renderInApp(<LastActionLabel lastActionTimestamp={(now - 55_000) / 1000} />);
  expect(screen.getByText('Last action 55 seconds ago')).toBeTruthy();
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.getByText('Last action 1 minute ago')).toBeTruthy();
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText('Last action 2 minutes ago')).toBeTruthy();
  expect(periods()).toEqual([5000, 60_000]);
  unmount();

  setTimer.mockClear();
  renderInApp(<LastActionLabel lastActionTimestamp={(now - 70 * DAY_MS) / 1000} />);
  expect(screen.getByText('Last action 2 months ago')).toBeTruthy();
  expect(periods()).toEqual([DAY_MS]);
});

it('shows the time since a new action immediately', () => {
  const {rerender} = renderInApp(<LastActionLabel lastActionTimestamp={(now - 3 * HOUR_MS) / 1000} />);
  jest.setSystemTime(now + 41 * 60_000);
  rerender(<LastActionLabel lastActionTimestamp={(now + 40 * 60_000) / 1000} />);
  expect(screen.getByText('Last action 1 minute ago')).toBeTruthy();
});
