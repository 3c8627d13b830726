import {act, screen} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import type {UnknownAction} from 'redux';

import {scannedVehicleOperationFailureAction} from '../rdx/collection/scanner/actions';
import {
  deploySessionClear,
  deploySessionFinish,
  deploySessionLockAllVehicles,
  deploySessionPrepare,
} from '../rdx/deploy/deploySession/actions';
import {officialsInspectionScanAction} from '../rdx/officialsInspection/actions';
import {iotStatusAsyncActions} from '../rdx/service/iotLogs/actions';
import {getVehicleDetailsAsyncAction} from '../rdx/vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../rdx/vehicle/vehicleHandles';
import {CollectionQRScannerScreen} from '../screens/collection/CollectionQRScannerScreen';
import {DeploySessionConfirmScreen} from '../screens/deploy/DeploySessionConfirmScreen';
import {DeploySessionScannerScreen} from '../screens/deploy/DeploySessionScannerScreen';
import {OfficialsInspectionQrScannerScreen} from '../screens/officialsInspection/OfficialsInspectionQrScannerScreen';
import {IotLogsScreen} from '../screens/repair/iot/IotLogsScreen';
import {renderInApp} from '../testing/renderInApp';

const error = new Error('OLD');
const warnings = [{title: 'OLD', text: 'OLD'}];

it.each<[string, ComponentType, UnknownAction[]]>([
  ['a preparation', DeploySessionScannerScreen, [deploySessionPrepare.failure(error), deploySessionClear()]],
  [
    'a warned preparation',
    DeploySessionScannerScreen,
    [
      deploySessionPrepare.success({vehicle_id: 1, unlocked_until: 1, vehicle_charge: 1, warnings}),
      deploySessionClear(),
    ],
  ],
  ['a lock of all', DeploySessionScannerScreen, [deploySessionLockAllVehicles.failure(error), deploySessionClear()]],
  [
    'details of a vehicle',
    DeploySessionScannerScreen,
    [getVehicleDetailsAsyncAction.failure({vehicleHandle: makeVehicleHandleForUuid('1'), error})],
  ],
  ['a finish', DeploySessionConfirmScreen, [deploySessionFinish.failure(error), deploySessionClear()]],
  ['a scan to collect', CollectionQRScannerScreen, [scannedVehicleOperationFailureAction(error)]],
  ['a scan of an official', OfficialsInspectionQrScannerScreen, [officialsInspectionScanAction.failure(error)]],
  ['an IoT status', IotLogsScreen, [iotStatusAsyncActions.failure(error)]],
])('the failure of %s greets at no later visit', async (_name, Screen, actions) => {
  renderInApp(<Screen />, {actions, params: {uuid: '1'}});
  await act(async () => {});
  expect(screen.queryByTestId($tid.components.Dialog.view)).toBeNull();
});
