import {act, fireEvent, screen} from '@testing-library/react-native';

import type {QrScannerBaseProps} from '../../../components/scanner/QrScannerBase';
import type {BaseBottomSheetProps} from '../../../components/sheets/BaseBottomSheet';
import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import type {BatteryDetailsRecord, FailedBattery} from '../../../gen/didodoVazaz/records/Battery';
import {selectFirstFailure} from '../../../rdx/failures/selectors';
import {createDeferred} from '../../../testing/createDeferred';
import {renderInApp} from '../../../testing/renderInApp';
import {BatteryInspectScanScreen} from './BatteryInspectScanScreen';

let mockScanner: QrScannerBaseProps<unknown>;
jest.mock('../../../components/scanner/QrScannerBase', () => ({
  QrScannerBase: (props: QrScannerBaseProps<unknown>) => {
    mockScanner = props;
    return null;
  },
}));
let mockSheet: BaseBottomSheetProps & {onClosePress: () => void};
jest.mock('../../../components/sheets/BottomSheetWithHandle', () => ({
  BottomSheetWithHandle: (props: typeof mockSheet) => {
    mockSheet = props;
    return props.children;
  },
}));
jest.mock('@gorhom/bottom-sheet', () => ({BottomSheetScrollView: () => null}));

const scanBatteryCode = (value: string) =>
  act(async () => mockScanner.onVehicleIdentifierDataReceived({byScanner: true, vehicleHandle: {type: 'uuid', value}}));

it.each<[string, FailedBattery[], string[] | undefined]>([
  ['success', [], undefined],
  ['rejection', [{battery_id: '5', error_message: 'Outdated'}], ['5']],
])("does not show a late %s on the next battery's card", async (_, failed_batteries, expectedNames) => {
  const response = createDeferred<{failed_batteries: FailedBattery[]}>();
  const {store} = renderInApp(<BatteryInspectScanScreen />, {
    serverApi: {
      rentalBatteryReport: {
        rentalBatteryTriage: async ({scanned_code: battery_id}) => ({
          battery_details: {
            battery_state: {battery_id, version: 1},
            allowed_states: [BatteryState.BEING_CHARGED],
          } as BatteryDetailsRecord,
        }),
        rentalBatteryInventoryBatteryStateSendBatteriesToCharge: () => response.promise,
      },
    },
  });
  await scanBatteryCode('5');
  fireEvent.press(screen.getByText('Send to charge'));
  fireEvent.press(screen.getAllByText('Send to charge').at(-1)!);
  act(() => mockSheet.onClosePress());
  await act(async () => response.resolve({failed_batteries}));
  act(() => mockSheet.onClose!());
  await scanBatteryCode('6');
  expect(screen.getByText('Send to charge')).toBeEnabled();
  expect(screen.queryByText(/successfully sent|was not changed/)).toBeNull();
  expect(selectFirstFailure(store.getState())?.names).toEqual(expectedNames);
});
