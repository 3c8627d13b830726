import {fireEvent, screen} from '@testing-library/react-native';
import type * as React from 'react';

import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import {vehicleStateAsyncActions} from '../../../rdx/service/vehicleAndReports/actions';
import {addVehicleToChangeAction, vehiclesMoveToCollectedAsyncAction} from '../../../rdx/service/vehicleOnHold/actions';
import {makeVehicleHandleForUuid} from '../../../rdx/vehicle/vehicleHandles';
import {renderInApp} from '../../../testing/renderInApp';
import {PutOnHoldQrScannerScreen} from './PutOnHoldQrScannerScreen';

jest.mock('../../../components/scanner/QrScannerMultiScanOverlay', () => ({
  QrScannerMultiScanOverlay: ({
    switchSelector,
    children,
  }: {
    switchSelector: {onPress: unknown};
    children: React.ReactNode;
  }) => jest.requireActual<typeof React>('react').createElement('Overlay', switchSelector, children),
}));
jest.mock('./PutOnHoldScannedVehicleList', () => ({PutOnHoldScannedVehicleList: () => null}));

const ids = $tid.screens.OnHolQrScannerScreen;

it('can only submit once the last scanned vehicle has loaded', () => {
  const {dispatch, dispatched} = renderInApp(<PutOnHoldQrScannerScreen />, {
    actions: [addVehicleToChangeAction({uuid: '1', state: 'on_hold'})],
  });
  const countSent = () => dispatched.filter(vehiclesMoveToCollectedAsyncAction.request.match).length;
  fireEvent(screen.UNSAFE_getByType('Overlay' as never), 'press', 'MOVE_TO_COLLECTED');
  dispatch(vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid('2')}));
  fireEvent.press(screen.getByTestId(ids.submitButton));
  expect(countSent()).toBe(0);
  dispatch(vehicleStateAsyncActions.success({vehicle: {uuid: '2', state: 'on_hold'}} as VehicleAndReportsState));
  fireEvent.press(screen.getByTestId(ids.submitButton));
  expect(countSent()).toBe(1);
});
