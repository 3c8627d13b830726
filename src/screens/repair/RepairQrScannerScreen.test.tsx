import {act} from '@testing-library/react-native';

import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {selectVehicleRecordErrorToShow} from '../../rdx/service/vehicleAndReports/selectors';
import {createDeferred} from '../../testing/createDeferred';
import {renderInApp} from '../../testing/renderInApp';
import {RepairQrScannerScreen} from './RepairQrScannerScreen';

jest.mock('../../components/scanner/QrScannerBase', () => ({QrScannerBase: jest.fn(() => null)}));

const vehicleHandle = {type: 'uuid', value: '123-456'} as const;

it.each(['before', 'after'])('drops the error of a lookup that fails %s the worker leaves', async when => {
  const lookup = createDeferred<never>();
  const {rerender, store} = renderInApp(<RepairQrScannerScreen />, {
    serverApi: {
      rentalOrderCharger: {
        serviceGetVehicleState: () => lookup.promise,
        vehicleGetDetailsByIdentifier: () => lookup.promise,
      },
    },
  });
  act(() =>
    jest.mocked(QrScannerBase).mock.lastCall![0].onVehicleIdentifierDataReceived({vehicleHandle, byScanner: true}),
  );
  const fail = () => act(async () => lookup.reject(new Error('Vehicle not found')));
  if (when === 'before') await fail();
  rerender(<></>);
  if (when === 'after') await fail();
  expect(selectVehicleRecordErrorToShow(store.getState())).toBeUndefined();
});
