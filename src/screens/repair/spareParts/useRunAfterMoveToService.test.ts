import {act, fireEvent, screen} from '@testing-library/react-native';

import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import {sendToWaitingForServiceAsyncAction} from '../../../rdx/service/transitions/actions';
import {vehicleStateForRepairAsyncActions} from '../../../rdx/service/vehicleAndReports/actions';
import {renderHookInApp} from '../../../testing/renderInApp';
import {useRunAfterMoveToService} from './useRunAfterMoveToService';

const sendToServiceAction = sendToWaitingForServiceAsyncAction;

it('runs the change once the vehicle is in service, and discards it if the move fails', () => {
  const record = {vehicle: {uuid: 'A', state: 'collected'}} as VehicleAndReportsState;
  const {result, dispatch} = renderHookInApp(useRunAfterMoveToService, {
    // The store still contains a success from an earlier press of the footer's "To service" button. This old success
    // must not run the change.
    actions: [vehicleStateForRepairAsyncActions.success(record), sendToServiceAction.success('A')],
  });
  const change = jest.fn();
  const ask = () => {
    act(() => result.current(change));
    fireEvent.press(screen.getByText('Yes'));
  };
  ask();
  dispatch(sendToServiceAction.failure(new Error('NO')));
  dispatch(sendToServiceAction.request({vehicleUuid: 'A'}));
  dispatch(sendToServiceAction.success('A'));
  expect(change).not.toHaveBeenCalled();
  ask();
  expect(change).not.toHaveBeenCalled();
  dispatch(sendToServiceAction.success('A'));
  expect(change).toHaveBeenCalledTimes(1);
});
