import {screen} from '@testing-library/react-native';

import type {VehicleAndReportsState} from '../../gen/didodoVazaz/records/VehicleAndReportsState';
import {vehicleStateAsyncActions, vehicleStateForRepairAsyncActions} from '../../rdx/service/vehicleAndReports/actions';
import {makeVehicleHandleForUuid} from '../../rdx/vehicle/vehicleHandles';
import {renderInApp} from '../../testing/renderInApp';
import {VehicleStateErrorDialog} from './VehicleStateErrorDialog';

it.each([
  ['tells of the vehicle that a map has asked for', {}, true],
  ['says nothing of a reload for a repair card that was left', {inBackground: true}, false],
  ['says nothing of one after a deed there', {inBackground: true, isOutdated: true}, false],
])('%s', (_does, options, isTold) => {
  const {dispatch} = renderInApp(<VehicleStateErrorDialog />, {
    actions: [vehicleStateForRepairAsyncActions.success({vehicle: {uuid: 'A'}} as VehicleAndReportsState)],
  });
  dispatch(vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid('A'), ...options}));
  dispatch(vehicleStateAsyncActions.failure(new Error('No signal')));
  expect(Boolean(screen.queryByText('No signal'))).toBe(isTold);
});
