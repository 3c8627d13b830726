import {act, render} from '@testing-library/react-native';

import {BottomSheetWithHandle} from '../sheets/BottomSheetWithHandle';
import {QrScannerBase} from './QrScannerBase';
import {QrScannerMultiScanOverlay} from './QrScannerMultiScanOverlay';

jest.mock('./QrScannerBase', () => ({QrScannerBase: jest.fn(() => null)}));
jest.mock('../sheets/BottomSheetWithHandle', () => ({BottomSheetWithHandle: jest.fn(() => null)}));

function getScanner() {
  const {isScannerEnabled, isCovered} = jest.mocked(QrScannerBase).mock.lastCall![0];
  if (isCovered) return 'covered';
  return isScannerEnabled ? 'reading' : 'paused';
}
const moveSheet = (index: number) =>
  act(() => jest.mocked(BottomSheetWithHandle).mock.lastCall![0].onChange?.(index, 0, 0 as never));

const overlay = (props: object) => (
  <QrScannerMultiScanOverlay titleId="title" vehiclesCount={1} onVehicleIdentifierDataReceived={() => {}} {...props} />
);

test('the scanner reads unless the sheet is raised or the screen is busy with a vehicle', () => {
  const {rerender} = render(overlay({}));
  expect(getScanner()).toBe('reading');
  moveSheet(1);
  expect(getScanner()).toBe('covered');
  moveSheet(0);
  expect(getScanner()).toBe('reading');
  rerender(overlay({isVehicleScanInProgress: true}));
  expect(getScanner()).toBe('paused');
  rerender(overlay({alreadyScannedVehicleIdentifier: '111-111'}));
  expect(getScanner()).toBe('paused');
});
