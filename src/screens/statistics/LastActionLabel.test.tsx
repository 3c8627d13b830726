import {act, screen} from '@testing-library/react-native';

import {renderInApp} from '../../testing/renderInApp';
import {LastActionLabel} from './LastActionLabel';

const now = new Date('2026-06-15T12:00:00').getTime();
const DAY_MS = 86_400_000;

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
