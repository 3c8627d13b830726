import {fireEvent, screen} from '@testing-library/react-native';

import type {ChargerVehicleFilter} from '../../../gen/didodoVazaz/records/ChargerVehicleFilter';
import {changeFiltersValueAction, loadFiltersAsyncActions} from '../../../rdx/collection/filters/actions';
import {renderInApp} from '../../../testing/renderInApp';
import {FilterGroups} from './FilterGroups';

const createTestFilter = (id: string, name = id, rest: Partial<ChargerVehicleFilter> = {}) => ({id, name, ...rest});

// Use fake timers, because lists render their remaining rows on a timer.
beforeEach(() => jest.useFakeTimers());

it('renders each group according to its children, and dispatches the full path of a pressed filter', () => {
  const filters: ChargerVehicleFilter[] = [
    {
      id: 'vehicle_task_priorities',
      items: ['3', '0', '2'].map(id => createTestFilter(id, `P${id}`, {count: Number(id) + 10})),
    },
    {id: 'vehicle_state', name: 'State', items: [createTestFilter('lost', 'Lost', {items: undefined})]},
    {
      id: 'vehicle_task_types',
      name: 'Tasks',
      items: [
        createTestFilter('battery_swap', 'Swap', {
          items: [createTestFilter('low', 'Low'), createTestFilter('high', 'High')],
        }),
        createTestFilter('park', 'Park', {count: 4, disabled_reason: {title: 'No', text: 'Not now'}}),
      ],
    },
    {
      id: 'nested',
      items: [{id: 'inner', name: 'Inner', valueType: 'multiple', items: [createTestFilter('leaf', 'Leaf')]}],
    },
    {id: 'vehicle_task_availability_time'},
  ];
  const {dispatched} = renderInApp(<FilterGroups />, {actions: [loadFiltersAsyncActions.success({filters})]});
  const press = (text: string) => fireEvent.press(screen.getAllByText(text)[0]!);

  expect(screen.getAllByText(/^1[0-3]$/).map(({props}) => props.children)).toEqual(['10', '12', '13']);
  expect(screen.queryByText('Low')).toBeNull();
  for (const text of ['Lost', 'Swap', 'Low', 'Leaf', 'Lost', 'Swap']) press(text);
  expect(screen.queryByText('Low')).toBeNull();
  expect(dispatched).toEqual(
    (
      [
        [true, 'vehicle_state', 'lost'],
        [true, 'vehicle_task_types', 'battery_swap'],
        [true, 'vehicle_task_types', 'battery_swap', 'low'],
        [true, 'nested', 'inner', 'leaf'],
        [false, 'vehicle_state', 'lost'],
        [false, 'vehicle_task_types', 'battery_swap'],
      ] as const
    ).map(([value, ...path]) => changeFiltersValueAction({path, value})),
  );

  press('Park');
  expect(screen.getByText('Not now')).toBeTruthy();
  expect(dispatched).toHaveLength(6);
});
