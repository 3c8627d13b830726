import {act} from '@testing-library/react-native';

import {renderInApp} from '../../testing/renderInApp';
import {BottomSheetWithHandle} from '../sheets/BottomSheetWithHandle';
import {QrScannerBase} from './QrScannerBase';
import {QrScannerMultiScanOverlay} from './QrScannerMultiScanOverlay';

jest.mock('./QrScannerBase', () => ({QrScannerBase: jest.fn(() => null)}));
jest.mock('../sheets/BottomSheetWithHandle', () => ({BottomSheetWithHandle: jest.fn(() => null)}));

function getScannerState() {
  const {isScannerEnabled, isCovered} = jest.mocked(QrScannerBase).mock.lastCall![0];
  if (isCovered) return 'covered';
  return isScannerEnabled ? 'reading' : 'paused';
}
const changeSheetIndex = (index: number) =>
  act(() => jest.mocked(BottomSheetWithHandle).mock.lastCall![0].onChange?.(index, 0, 0 as never));

const createMultiScanOverlay = (props: object) => (
  <QrScannerMultiScanOverlay titleId="title" vehiclesCount={1} onVehicleIdentifierDataReceived={() => {}} {...props} />
);

test('scans unless the sheet is expanded or the last scan is still being handled', () => {
  const {rerender} = renderInApp(createMultiScanOverlay({}));
  expect(getScannerState()).toBe('reading');
  changeSheetIndex(1);
  expect(getScannerState()).toBe('covered');
  changeSheetIndex(0);
  expect(getScannerState()).toBe('reading');
  rerender(createMultiScanOverlay({isVehicleScanInProgress: true}));
  expect(getScannerState()).toBe('paused');
  rerender(createMultiScanOverlay({alreadyScannedVehicleIdentifier: '111-111'}));
  expect(getScannerState()).toBe('paused');
});
