import {act, fireEvent, screen} from '@testing-library/react-native';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {HttpClientError} from '../../http/HttpClientError';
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

it('hides the button "Cancel swap" if the swap was canceled although the response was lost', async () => {
  const task = {vehicle_id: 11, task_type: 'battery_swap', state: 'in_progress'};
  const vehicleFailBatterySwap = async () => {
    task.state = 'opened';
    throw new HttpClientError.RequestNetworkError();
  };
  const vehicleGetDetailsByIdentifier = async () => ({vehicle_id: 11, uuid: '123-456', vehicle_tasks: [{...task}]});
  renderInApp(<VehicleTaskDescriptionScreen />, {
    params: {taskInteraction: task},
    serverApi: {rentalOrderCharger: {vehicleFailBatterySwap, vehicleGetDetailsByIdentifier} as object},
  });
  await act(async () => {});
  await act(async () => fireEvent.press(screen.getByText('Cancel swap')));
  await act(async () => fireEvent.press(screen.getByText('Dismiss')));
  expect(screen.queryByText('Cancel swap')).toBeNull();
});
