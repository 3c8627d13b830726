import {screen} from '@testing-library/react-native';

import type {VehicleAndReportsState} from '../../gen/didodoVazaz/records/VehicleAndReportsState';
import {vehicleStateAsyncActions, vehicleStateForRepairAsyncActions} from '../../rdx/service/vehicleAndReports/actions';
import {makeVehicleHandleForUuid} from '../../rdx/vehicle/vehicleHandles';
import {renderInApp} from '../../testing/renderInApp';
import {VehicleRecordErrorDialog} from './VehicleRecordErrorDialog';

it.each([
  ['shows the error of a request from a map', {}, true],
  ['ignores a failed reload for a repair card that the worker has left', {inBackground: true}, false],
  ['ignores a failed reload after a write request on that card', {inBackground: true, isOutdated: true}, false],
])('%s', (_name, options, isShown) => {
  const {dispatch} = renderInApp(<VehicleRecordErrorDialog />, {
    actions: [vehicleStateForRepairAsyncActions.success({vehicle: {uuid: 'A'}} as VehicleAndReportsState)],
  });
  dispatch(vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid('A'), ...options}));
  dispatch(vehicleStateAsyncActions.failure(new Error('No signal')));
  expect(Boolean(screen.queryByText('No signal'))).toBe(isShown);
});
