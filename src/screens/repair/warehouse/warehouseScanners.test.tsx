import {act} from '@testing-library/react-native';

import {CameraView} from '../../../platform/camera/CameraView';
import {appStateChangedAction} from '../../../rdx/appState/actions';
import {scanVehicleForTransitAsyncAction} from '../../../rdx/service/transit/actions';
import {getVehicleDetailsAsyncAction} from '../../../rdx/vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../../../rdx/vehicle/vehicleHandles';
import {renderInApp} from '../../../testing/renderInApp';
import {AddSparePartsScreen} from '../spareParts/AddSparePartsScreen';
import {PutOnHoldQrScannerScreen} from './PutOnHoldQrScannerScreen';
import {TransitScreen} from './TransitScreen';

jest.mock('@gorhom/bottom-sheet', () => require('@gorhom/bottom-sheet/mock'));
jest.mock('../../../platform/camera/CameraView', () => ({CameraView: jest.fn(() => null)}));
jest.mock('../../../platform/camera/hasBackCamera', () => ({hasBackCamera: async () => true}));
jest.mock('../../../components/scanner/QrScannerMask', () => ({QrScannerMask: () => null}));

it.each([
  ['transit', TransitScreen, scanVehicleForTransitAsyncAction, {vehicle_uuid: '111-222'}],
  [
    'on-hold',
    PutOnHoldQrScannerScreen,
    getVehicleDetailsAsyncAction,
    {vehicleHandle: makeVehicleHandleForUuid('111-222')},
  ],
  [
    'missing parts',
    AddSparePartsScreen,
    getVehicleDetailsAsyncAction,
    {vehicleHandle: makeVehicleHandleForUuid('111-222')},
  ],
])(
  'the %s scanner ignores the barcode on a frame, then looks up a short code',
  async (_name, Screen, {request}, payload) => {
    const {dispatched} = renderInApp(<Screen />, {actions: [appStateChangedAction('active')]});
    await act(async () => undefined);
    const boundingBox = {left: 120, right: 630, top: 412, bottom: 922};
    for (const data of ['LMR00000000000011', '111-222']) {
      act(() => jest.mocked(CameraView).mock.lastCall![0].onCodesRead!([{data, boundingBox}]));
    }
    expect(dispatched.filter(request.match)).toMatchObject([{payload}]);
  },
);
