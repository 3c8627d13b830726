import {screen} from '@testing-library/react-native';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {makeVehicleHandleForId} from '../../rdx/vehicle/vehicleHandles';
import {renderInApp} from '../../testing/renderInApp';
import {VehicleTaskDescriptionScreen} from './VehicleTaskDescriptionScreen';

it('shows the task as closed and keeps the back button if somebody else has completed it', () => {
  const createDetailsAction = (...vehicle_tasks: object[]) =>
    getVehicleDetailsAsyncAction.success({
      vehicleHandle: makeVehicleHandleForId(11),
      details: {vehicle_id: 11, uuid: '123-456', vehicle_tasks} as VehicleDetailsRecord,
    });
  const task = {vehicle_id: 11, task_type: 'collect'};
  const {dispatch} = renderInApp(<VehicleTaskDescriptionScreen />, {
    actions: [createDetailsAction(task)],
    params: {taskInteraction: task},
  });
  expect(screen.getByTestId($tid.screens.VehicleTaskDescriptionScreen.description)).toBeOnTheScreen();
  dispatch(createDetailsAction());
  expect(screen.getByText('Closed')).toBeOnTheScreen();
  expect(screen.getByTestId($tid.components.AppBarButton.actionButtonContainer)).toBeOnTheScreen();
});
