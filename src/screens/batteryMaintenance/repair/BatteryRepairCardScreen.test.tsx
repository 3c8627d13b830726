import {act, fireEvent, screen} from '@testing-library/react-native';

import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import type {BatteryDetailsRecord} from '../../../gen/didodoVazaz/records/Battery';
import type {SparePart} from '../../../gen/didodoVazaz/records/SparePart';
import {HttpClientError} from '../../../http/HttpClientError';
import {
  batteryGetAvailableSparePartListAsyncAction,
  batteryGetOpenUsedSparePartsAsyncAction,
  batteryLoadDetailsForServiceAsyncAction,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {selectBatterySparePartsUsageCount} from '../../../rdx/batteryInventory/maintenance/selectors';
import {renderInApp} from '../../../testing/renderInApp';
import {BatteryRepairCardScreen} from './BatteryRepairCardScreen';

const battery_details = {
  battery_state: {battery_id: '7', state: BatteryState.BEING_SERVICED},
  battery_issues: [] as BatteryDetailsRecord['battery_issues'],
  battery_repairs: [] as BatteryDetailsRecord['battery_repairs'],
  battery_recycle_reasons: [] as BatteryDetailsRecord['battery_recycle_reasons'],
} as BatteryDetailsRecord;
const sparePart: SparePart = {id: 'P', name: 'P', code: 'p', tag: 't', quantity: 9};
const sparePartReportItem = {item_id: 'P', item_name: 'P', item_code: 'p', item_tag: 't'};

function renderRepairCard() {
  const responses: {resolve: () => void; reject: (error: Error) => void}[] = [];
  const log = jest.fn(
    () => new Promise<unknown>((resolve, reject) => responses.push({resolve: () => resolve({}), reject})),
  );
  const toCollected = jest.fn(() => Promise.resolve({}));
  const app = renderInApp(<BatteryRepairCardScreen />, {
    params: {scannedBatteryCode: '7'},
    actions: [
      batteryLoadDetailsForServiceAsyncAction.request({scanned_code: '7'}),
      batteryLoadDetailsForServiceAsyncAction.success({battery_details}),
      batteryGetAvailableSparePartListAsyncAction.request({battery_id: '7'}),
      batteryGetAvailableSparePartListAsyncAction.success({list: [sparePart]}),
      batteryGetOpenUsedSparePartsAsyncAction.request({battery_id: '7'}),
      batteryGetOpenUsedSparePartsAsyncAction.success({report: {items: [{...sparePartReportItem, quantity: 1}]}}),
    ],
    serverApi: {
      rentalBatteryReport: {
        serviceBatteryUsedSparePartReportLog: log,
        serviceBatteryToCollected: toCollected,
        serviceBatteryUsedSparePartReportGetOpen: () => new Promise<never>(() => undefined),
      },
    },
  });
  const logged = () =>
    (log.mock.calls as unknown as [{items: {quantity: number}[]}][]).map(([{items}]) => items[0]!.quantity);
  return {...app, responses, logged, toCollected};
}

const advanceTime = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const pressEndRepairButton = () => fireEvent.press(screen.getByRole('button', {name: 'End repair'}));
const pressPlusButton = () => fireEvent.press(screen.getByLabelText('Plus'));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

it('sends no log if the counts are back to their original values', async () => {
  const {logged} = renderRepairCard();
  pressPlusButton();
  await advanceTime(400);
  fireEvent.press(screen.getByLabelText('Minus'));
  await advanceTime(2000);
  expect(logged()).toEqual([]);
});

it('sends parts counted during a log in a second log', async () => {
  const {responses, logged, store} = renderRepairCard();
  pressPlusButton();
  pressPlusButton();
  await advanceTime(500);
  pressPlusButton();
  await advanceTime(2000);
  expect(logged()).toEqual([3]);
  responses[0]!.resolve();
  await advanceTime(0);
  expect(selectBatterySparePartsUsageCount(store.getState())).toEqual({P: 3});
  await advanceTime(500);
  expect(logged()).toEqual([3, 4]);
});

it.each([
  ['ends the repair after the last log has succeeded', false, true],
  ['ends the repair after the last log, even if the worker has left the card', true, true],
  ['does not end the repair if the last log fails', false, false],
])('%s', async (_name, isLeft, isLogSuccessful) => {
  const {responses, logged, toCollected, unmount} = renderRepairCard();
  pressPlusButton();
  await advanceTime(500);
  // Return to the original count while the request with the higher count is in flight.
  fireEvent.press(screen.getByLabelText('Minus'));
  pressEndRepairButton();
  pressEndRepairButton();
  if (isLeft) unmount();
  await advanceTime(2000);
  expect(logged()).toEqual([2]);
  responses[0]!.resolve();
  await advanceTime(2000);
  expect(logged()).toEqual([2, 1]);
  expect(toCollected).not.toHaveBeenCalled();
  if (isLogSuccessful) responses[1]!.resolve();
  else responses[1]!.reject(new Error('REFUSED'));
  await advanceTime(2000);
  expect(toCollected).toHaveBeenCalledTimes(isLogSuccessful ? 1 : 0);
  expect(logged()).toEqual([2, 1]);
});

it('sends pending counts when the worker leaves the card, right after the log in flight', async () => {
  const {responses, logged, unmount} = renderRepairCard();
  pressPlusButton();
  await advanceTime(500);
  pressPlusButton();
  unmount();
  await advanceTime(0);
  expect(logged()).toEqual([2]);
  responses[0]!.resolve();
  await advanceTime(0);
  expect(logged()).toEqual([2, 3]);
});

it.each([
  ['no further change', undefined, undefined, 2, [2]],
  ['a retry before the counts are reloaded', undefined, 'Plus', 2, [2]],
  ['a retry of a log that was not processed', undefined, 'Plus', 1, [2, 2]],
  ['one more piece counted during the log', 'Plus', undefined, 2, [2, 3]],
  ['the removal of the piece during the log', 'Minus', undefined, 2, [2, 1]],
  ['the removal of the piece during a log that was not processed', 'Minus', undefined, 1, [2]],
])('counts each piece once after a lost response and %s', async (_name, during, after, stored, expected) => {
  const {responses, logged, dispatch} = renderRepairCard();
  pressPlusButton();
  await advanceTime(500);
  if (during) fireEvent.press(screen.getByLabelText(during));
  responses[0]!.reject(new HttpClientError.RequestError('lost'));
  await advanceTime(0);
  fireEvent.press(screen.getByRole('button', {name: 'Dismiss'}));
  await advanceTime(1000);
  if (after) fireEvent.press(screen.getByLabelText(after));
  await advanceTime(1000);
  dispatch(
    batteryGetOpenUsedSparePartsAsyncAction.success({report: {items: [{...sparePartReportItem, quantity: stored}]}}),
  );
  await advanceTime(1000);
  expect(logged()).toEqual(expected);
  expect(screen.getByText(String(expected[1] ?? stored))).toBeTruthy();
});

it.each([0, 1, 2, 6])(
  'does not resend a failed log if a report with a count of %i arrives before the error is dismissed',
  async stored => {
    const {responses, logged, dispatch} = renderRepairCard();
    const respondWithReport = () =>
      dispatch(
        batteryGetOpenUsedSparePartsAsyncAction.success({
          report: {items: [{...sparePartReportItem, quantity: stored}]},
        }),
      );
    pressPlusButton();
    await advanceTime(500);
    dispatch(batteryGetOpenUsedSparePartsAsyncAction.request({battery_id: '7'}));
    responses[0]!.reject(new HttpClientError.RequestError('lost'));
    await advanceTime(0);
    respondWithReport();
    fireEvent.press(screen.getByRole('button', {name: 'Dismiss'}));
    await advanceTime(0);
    respondWithReport();
    await advanceTime(1000);
    expect(logged()).toEqual([2]);
  },
);
