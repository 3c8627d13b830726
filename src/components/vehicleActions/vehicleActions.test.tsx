import {screen} from '@testing-library/react-native';

import type {UserProfile} from '../../gen/didodoVazaz/records/UserProfile';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleTask} from '../../gen/didodoVazaz/records/VehicleTask';
import {getUserProfileAsyncAction} from '../../rdx/profile/actions';
import {renderInApp} from '../../testing/renderInApp';
import {CollectionVehicleTasksActions} from './CollectionVehicleTasksActions';
import {getActionsFromVehicleTasks} from './getActionsFromVehicleTasks';

const {
  collect,
  licence_plate_replacement,
  rebalance,
  deploy,
  battery_swap,
  battery_swap_iot_error,
  battery_swap_cancel,
} = $tk.views.VehicleTaskActions;

const task = (task_type: string, fields: object = {}) => ({task_type, state: 'opened', ...fields}) as VehicleTask;
const inProgress = {state: 'in_progress'};
const forcedSwapProps = {vehicleDetails: {is_force_battery_compartment_open_enabled: true}};

const intentHandlers = {
  onCollectIntent: () => 'collect',
  onRebalanceIntent: () => 'deploy here',
  onRebalanceInProgressIntent: () => 'deploy by deployment',
  onSwapIntent: () => 'swap',
};
const getActions = (vehicleTasks: VehicleTask[], props: object = {}) =>
  getActionsFromVehicleTasks({
    vehicleTasks,
    actionProps: {chargerConfiguration: null, vehicleDetails: {} as VehicleDetailsRecord, ...intentHandlers, ...props},
  });

it.each<[string, VehicleTask[], string[], object?]>([
  [
    'each label once, the most urgent first',
    ['licence_plate_replacement', 'search', 'collect', 'battery_swap'].map(type => task(type)),
    [collect, licence_plate_replacement, battery_swap],
  ],
  [
    'a rebalance last, tasks without a button left out',
    [task('rebalance'), task('deploy'), task('battery_swap')],
    [battery_swap, rebalance],
  ],
  ['nothing to collect twice', [task('collect', inProgress), task('search', inProgress)], []],
  ['a forced swap', [task('battery_swap')], [battery_swap_iot_error], forcedSwapProps],
  [
    'on the screen of the task, a swap to cancel',
    [task('battery_swap', inProgress)],
    [battery_swap_cancel],
    {screen: 'VehicleTaskDescriptionScreen'},
  ],
])('makes buttons of tasks: %s', (_name, tasks, labels, props = {}) => {
  expect(getActions(tasks, props).map(({nameIntlId}) => nameIntlId)).toEqual(labels);
});

it.each<[string, VehicleTask, string, object?]>([
  ['not yet begun', task('rebalance'), 'collect'],
  ['begun', task('rebalance', inProgress), 'deploy here'],
  [
    'where the city allows only deployments',
    task('rebalance', inProgress),
    'deploy by deployment',
    {chargerConfiguration: {rebalance_in_deployment_only: true}},
  ],
  [
    'for a prediction',
    task('rebalance', {...inProgress, open_criteria_reasons: [{criteria: 'low_utilisation_predicted'}]}),
    'deploy by deployment',
  ],
])('a rebalance %s', (_name, rebalanceTask, effect, props = {}) => {
  const [action] = getActions([rebalanceTask], props);
  expect(action?.onPress?.()).toBe(effect);
  expect(action?.nameIntlId).toBe(effect === 'collect' ? rebalance : deploy);
});

it.each<[string, string[], VehicleTask[], object?]>([
  [
    'contractor',
    ['Collect', 'Swap'],
    ['licence_plate_replacement', 'search', 'collect', 'battery_swap'].map(type => task(type)),
  ],
  ['contractor', [], [task('collect', inProgress)]],
  ['mechanic', ['Collect', 'Swap'], [task('collect', inProgress)]],
  ['contractor', ['Swap with IoT error'], [], {is_force_battery_compartment_open_enabled: true}],
  ['mechanic', ['Collect', 'Swap with IoT error'], [], {is_force_battery_compartment_open_enabled: true}],
])('shows a %s %j', (role, labels, vehicle_tasks, fields = {}) => {
  const profile = {roles: [role]} as UserProfile;
  const vehicleDetails = {vehicle_tasks, ...fields} as VehicleDetailsRecord;
  renderInApp(
    <CollectionVehicleTasksActions
      vehicleDetails={vehicleDetails}
      onCollectIntent={jest.fn()}
      onSwapIntent={jest.fn()}
    />,
    {actions: [getUserProfileAsyncAction.success({profile})]},
  );
  expect(screen.queryAllByText(/\w/).map(({props}) => props.children)).toEqual(labels);
});
