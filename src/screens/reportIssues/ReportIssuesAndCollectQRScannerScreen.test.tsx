import {act, fireEvent, screen} from '@testing-library/react-native';

import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {renderInApp} from '../../testing/renderInApp';
import {ReportIssuesAndCollectQRScannerScreen} from './ReportIssuesAndCollectQRScannerScreen';

jest.mock('../../components/scanner/QrScannerBase', () => ({QrScannerBase: jest.fn(() => null)}));

it('shows an error for an unknown code, then scans again', async () => {
  const vehicleGetDetailsByIdentifier = () => Promise.reject(new Error('Vehicle not found'));
  renderInApp(<ReportIssuesAndCollectQRScannerScreen />, {
    serverApi: {rentalOrderCharger: {vehicleGetDetailsByIdentifier}},
  });
  const getScanner = () => jest.mocked(QrScannerBase).mock.lastCall![0];
  const vehicleHandle = {type: 'uuid', value: '999-999'} as const;
  await act(async () => getScanner().onVehicleIdentifierDataReceived({byScanner: false, vehicleHandle}));
  expect(screen.getByText('Vehicle not found')).toBeTruthy();
  expect(getScanner().isScannerEnabled).toBe(false);
  fireEvent.press(screen.getByText('Dismiss'));
  expect(screen.queryByText('Vehicle not found')).toBeNull();
  expect(getScanner().isScannerEnabled).toBe(true);
});
