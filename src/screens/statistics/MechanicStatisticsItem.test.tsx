import {act, screen} from '@testing-library/react-native';

import {renderInApp} from '../../testing/renderInApp';
import {CityStatisticsChargerItem} from './CityStatisticsChargerItem';
import {MechanicStatisticsItem} from './MechanicStatisticsItem';

const eveningTimestampMs = new Date('2026-06-15T23:50:00').getTime();
const workerStatistics = {
  id: 7,
  first_name: 'Ann',
  last_name: 'Lee',
  first_task_resolved_at: eveningTimestampMs / 1000,
  last_task_resolved_at: eveningTimestampMs / 1000,
  hours_worked: 1,
  vehicles_repaired: 1,
  charger_roles: [],
  total_completed_tasks: 1,
  average_task_per_hour: 1,
};

beforeEach(() => jest.useFakeTimers({now: eveningTimestampMs}));
afterEach(() => jest.useRealTimers());

it.each([
  [
    'mechanic',
    () => <MechanicStatisticsItem mechanicId={7} mechanicStatisticsData={workerStatistics} onPress={jest.fn()} />,
  ],
  ['charger', () => <CityStatisticsChargerItem charger={workerStatistics} onPress={jest.fn()} />],
])('replaces "Today" with "Yesterday" after midnight for a %s', (_name, createItem) => {
  renderInApp(createItem());
  expect(screen.getAllByText(/Today/)).toHaveLength(2);
  act(() => jest.advanceTimersByTime(15 * 60_000));
  expect(screen.getAllByText(/Yesterday/)).toHaveLength(2);
});
