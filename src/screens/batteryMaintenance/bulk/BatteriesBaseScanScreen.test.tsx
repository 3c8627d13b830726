import {act, fireEvent, screen} from '@testing-library/react-native';

import type {QrScannerBaseProps} from '../../../components/scanner/QrScannerBase';
import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import {renderInApp} from '../../../testing/renderInApp';
import {BatteriesBaseScanScreen} from './BatteriesBaseScanScreen';

let mockScanner: QrScannerBaseProps<unknown>;
jest.mock('../../../components/scanner/QrScannerBase', () => ({
  QrScannerBase: (props: QrScannerBaseProps<unknown>) => {
    mockScanner = props;
    return null;
  },
}));

it('reads no further battery while it asks about a faulty one', async () => {
  const battery_state = {battery_id: '7', state: BatteryState.COLLECTED, version: 1, last_update: 1};
  const answer = {
    battery_state: {battery_state, allowed_states: [BatteryState.BEING_CHARGED], is_battery_faulty: true},
  };
  renderInApp(
    <BatteriesBaseScanScreen
      titleIntlId="title"
      scannerMessageIntlId="message"
      targetBatteriesState={BatteryState.BEING_CHARGED}
    />,
    {
      serverApi: {
        rentalBatteryReport: {rentalBatteryInventoryBatteryStateGetScannedBatteryState: () => Promise.resolve(answer)},
      },
    },
  );
  expect(mockScanner.isScannerEnabled).toBe(true);
  await act(async () =>
    mockScanner.onVehicleIdentifierDataReceived({byScanner: true, vehicleHandle: {type: 'uuid', value: '7'}}),
  );
  expect(screen.getByText('Faulty battery detected')).toBeTruthy();
  expect(mockScanner.isScannerEnabled).toBe(false);
  fireEvent.press(screen.getByText('Cancel'));
  expect(mockScanner.isScannerEnabled).toBe(true);
});
