import {act, fireEvent, screen} from '@testing-library/react-native';

import type {QrScannerBaseProps} from '../../../components/scanner/QrScannerBase';
import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import type {FailedBattery} from '../../../gen/didodoVazaz/records/Battery';
import {HttpClientError} from '../../../http/HttpClientError';
import {
  loadBatterySummaryAsyncAction,
  sendBatteriesToChargeAsyncAction,
  sendBatteriesToServiceAsyncAction,
  sendBatteriesToServicedAsyncAction,
} from '../../../rdx/batteryInventory/batteryStates/actions';
import {batteryLoadDetailsForServiceAsyncAction} from '../../../rdx/batteryInventory/maintenance/actions';
import {renderInApp} from '../../../testing/renderInApp';
import {BatteriesBaseScanScreen} from './BatteriesBaseScanScreen';

let mockScanner: QrScannerBaseProps<unknown>;
jest.mock('../../../components/scanner/QrScannerBase', () => ({
  QrScannerBase: (props: QrScannerBaseProps<unknown>) => {
    mockScanner = props;
    return null;
  },
}));

let isOffline: boolean;
beforeEach(() => {
  isOffline = false;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const isFaultyDialogShown = () => screen.queryByText('Faulty battery detected') !== null;
const scanBatteryCode = (value: string) =>
  act(async () => mockScanner.onVehicleIdentifierDataReceived({byScanner: true, vehicleHandle: {type: 'uuid', value}}));

function renderScanScreen(send?: () => Promise<{failed_batteries: FailedBattery[]}>) {
  return renderInApp(
    <BatteriesBaseScanScreen
      titleIntlId="title"
      scannerMessageIntlId="message"
      targetBatteriesState={BatteryState.BEING_CHARGED}
    />,
    {
      serverApi: {
        rentalBatteryReport: {
          rentalBatteryInventoryBatteryStateGetScannedBatteryState: async ({scanned_code}) => {
            if (isOffline || scanned_code === 'unknown') throw new Error('Not found');
            const battery_id = scanned_code.replace('label-', '');
            return {
              battery_state: {
                battery_state: {battery_id, state: BatteryState.COLLECTED, version: 1, last_update: 1},
                allowed_states: battery_id === 'lost' ? [] : [BatteryState.BEING_CHARGED],
                is_battery_faulty: battery_id !== 'empty',
              },
            };
          },
          rentalBatteryInventoryBatteryStateSendBatteriesToService: send,
        },
      },
    },
  );
}

it.each([
  ['is faulty', '7', 'Cancel'],
  ["can't move to the target state", 'lost', 'OK'],
  ["can't be looked up", 'unknown', 'Dismiss'],
])('disables the scanner while a dialog says that a battery %s', async (_, code, button) => {
  renderScanScreen();
  expect(mockScanner.isScannerEnabled).toBe(true);
  await scanBatteryCode(code);
  expect(mockScanner.isScannerEnabled).toBe(false);
  await act(async () => fireEvent.press(screen.getByText(button)));
  expect(mockScanner.isScannerEnabled).toBe(true);
});

it('looks up a listed battery only once, although the code on its label is not its ID', async () => {
  const {dispatched} = renderScanScreen();
  await scanBatteryCode('label-empty');
  await scanBatteryCode('label-empty');
  expect(dispatched.filter(loadBatterySummaryAsyncAction.request.match)).toHaveLength(1);
});

it('keeps asking about the next faulty battery if the request for the previous one fails', async () => {
  let fail!: (error: Error) => void;
  renderScanScreen(() => new Promise((_resolve, reject) => (fail = reject)));
  await scanBatteryCode('7');
  await act(async () => fireEvent.press(screen.getByText('Send to service')));
  fireEvent.press(screen.getByText('Cancel'));
  expect(isFaultyDialogShown()).toBe(false);
  await scanBatteryCode('8');
  expect(isFaultyDialogShown()).toBe(true);
  await act(async () => fail(new Error('Refused')));
  expect(isFaultyDialogShown()).toBe(false);
  await act(async () => fireEvent.press(screen.getByText('Dismiss')));
  expect(isFaultyDialogShown()).toBe(true);
});

const createSend =
  (...failed_batteries: FailedBattery[]) =>
  async () => ({failed_batteries});

it.each([
  ['ignores the label of a battery that was sent', createSend(), true],
  ['ignores the label if the response was lost', () => Promise.reject(new HttpClientError.RequestError('LOST')), true],
  ['keeps reading the label if the request failed', () => Promise.reject(new Error('Rejected')), false],
  ['keeps reading the label of a rejected battery', createSend({battery_id: '7', error_message: 'Outdated'}), false],
])('%s', async (_title, send, isFinished) => {
  renderScanScreen(send);
  await scanBatteryCode('label-7');
  expect(mockScanner.isCodeFinished!('label-7')).toBe(false);
  await act(async () => fireEvent.press(screen.getByText('Send to service')));
  expect(mockScanner.isCodeFinished!('label-7')).toBe(isFinished);
});

it('reads the label again after a lost response, so that the worker can retry', async () => {
  renderScanScreen(() => Promise.reject(new HttpClientError.RequestError('LOST')));
  await scanBatteryCode('label-7');
  await act(async () => fireEvent.press(screen.getByText('Send to service')));
  await act(async () => fireEvent.press(screen.getByText('Dismiss')));
  expect(mockScanner.isCodeFinished!('label-7')).toBe(false);
});

it('reads the label of a sent battery again at once if the next lookup fails', async () => {
  renderScanScreen(createSend());
  await scanBatteryCode('label-7');
  await act(async () => fireEvent.press(screen.getByText('Send to service')));
  isOffline = true;
  await scanBatteryCode('label-7');
  expect(mockScanner.isCodeFinished!('label-7')).toBe(false);
});

it('accepts a battery right after its service or repair, but not right after it was sent to charge', () => {
  const {dispatch} = renderScanScreen();
  const send = (battery_id: string) => ({batteries: [{battery_id, state_version: 1, repairs: []}]});
  dispatch(sendBatteriesToServicedAsyncAction.request(send('serviced')));
  dispatch(sendBatteriesToChargeAsyncAction.request(send('charging')));
  dispatch(sendBatteriesToServiceAsyncAction.request(send('repaired') as never));
  const battery_details = {battery_state: {battery_id: 'repaired'}};
  dispatch(batteryLoadDetailsForServiceAsyncAction.success({battery_details} as never));
  expect(['serviced', 'repaired', 'charging'].map(mockScanner.isCodeFinished!)).toEqual([false, false, true]);
});
