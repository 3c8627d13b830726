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
  ['preparing a deployment', DeploySessionScannerScreen, [deploySessionPrepare.failure(error), deploySessionClear()]],
  [
    'preparing a deployment with warnings',
    DeploySessionScannerScreen,
    [
      deploySessionPrepare.success({vehicle_id: 1, unlocked_until: 1, vehicle_charge: 1, warnings}),
      deploySessionClear(),
    ],
  ],
  [
    'locking all vehicles',
    DeploySessionScannerScreen,
    [deploySessionLockAllVehicles.failure(error), deploySessionClear()],
  ],
  [
    'loading vehicle details',
    DeploySessionScannerScreen,
    [getVehicleDetailsAsyncAction.failure({vehicleHandle: makeVehicleHandleForUuid('1'), error})],
  ],
  ['finishing a deployment', DeploySessionConfirmScreen, [deploySessionFinish.failure(error), deploySessionClear()]],
  ['scanning a vehicle to collect', CollectionQRScannerScreen, [scannedVehicleOperationFailureAction(error)]],
  [
    'scanning a vehicle as a city official',
    OfficialsInspectionQrScannerScreen,
    [officialsInspectionScanAction.failure(error)],
  ],
  ['loading the IoT status', IotLogsScreen, [iotStatusAsyncActions.failure(error)]],
])('does not show an old error from %s when the screen opens', async (_name, Screen, actions) => {
  renderInApp(<Screen />, {actions, params: {uuid: '1'}});
  await act(async () => {});
  expect(screen.queryByTestId($tid.components.Dialog.view)).toBeNull();
});
