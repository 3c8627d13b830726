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
const getTaskActions = (vehicleTasks: VehicleTask[], props: object = {}) =>
  getActionsFromVehicleTasks({
    vehicleTasks,
    actionProps: {chargerConfiguration: null, vehicleDetails: {} as VehicleDetailsRecord, ...intentHandlers, ...props},
  });

it.each<[string, VehicleTask[], string[], object?]>([
  [
    'each label once, sorted by order',
    ['licence_plate_replacement', 'search', 'collect', 'battery_swap'].map(type => task(type)),
    [collect, licence_plate_replacement, battery_swap],
  ],
  [
    'rebalance last, and none for unsupported tasks',
    [task('rebalance'), task('deploy'), task('battery_swap')],
    [battery_swap, rebalance],
  ],
  ['none if a collect is already in progress', [task('collect', inProgress), task('search', inProgress)], []],
  ['forced battery swap', [task('battery_swap')], [battery_swap_iot_error], forcedSwapProps],
  [
    'cancel on the task screen while a swap is in progress',
    [task('battery_swap', inProgress)],
    [battery_swap_cancel],
    {screen: 'VehicleTaskDescriptionScreen'},
  ],
])('creates buttons for tasks: %s', (_name, tasks, labels, props = {}) => {
  expect(getTaskActions(tasks, props).map(({nameIntlId}) => nameIntlId)).toEqual(labels);
});

it.each<[string, VehicleTask, string, object?]>([
  ['that has not started', task('rebalance'), 'collect'],
  ['in progress', task('rebalance', inProgress), 'deploy here'],
  [
    'in a city that only allows regular deployments',
    task('rebalance', inProgress),
    'deploy by deployment',
    {chargerConfiguration: {rebalance_in_deployment_only: true}},
  ],
  [
    'that is based on a prediction',
    task('rebalance', {...inProgress, open_criteria_reasons: [{criteria: 'low_utilisation_predicted'}]}),
    'deploy by deployment',
  ],
])('chooses the right action for a rebalance %s', (_name, rebalanceTask, effect, props = {}) => {
  const [action] = getTaskActions([rebalanceTask], props);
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
])('shows a %s the buttons %j', (role, labels, vehicle_tasks, fields = {}) => {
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
