import {act, fireEvent, screen} from '@testing-library/react-native';

import type {SparePart} from '../../../gen/didodoVazaz/records/SparePart';
import type {BatteryDetails} from '../../../rdx/batteryInventory/batteryStates/types';
import {
  batteryGetAvailableSparePartListAsyncAction,
  batteryGetOpenUsedSparePartsAsyncAction,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {selectBatterySparePartsUsageCount} from '../../../rdx/batteryInventory/maintenance/selectors';
import {renderInApp} from '../../../testing/renderInApp';
import {BatteryRepairUsedSparePartsSection} from './BatteryRepairUsedSparePartsSection';

const details = {battery_state: {battery_id: '7'}, scanned_code: '7'} as BatteryDetails;
const part: SparePart = {id: 'P', name: 'P', code: 'p', tag: 't', quantity: 9};
const line = {item_id: 'P', item_name: 'P', item_code: 'p', item_tag: 't'};

function renderSection() {
  const answers: {resolve: () => void; reject: (error: Error) => void}[] = [];
  const log = jest.fn(
    () => new Promise<unknown>((resolve, reject) => answers.push({resolve: () => resolve({}), reject})),
  );
  const onAllLogged = jest.fn();
  const render = (isEnding: boolean) => (
    <BatteryRepairUsedSparePartsSection
      details={details}
      isEnding={isEnding}
      onAllLogged={onAllLogged}
      onLogFailure={jest.fn()}
      isLocked={isEnding}
    />
  );
  const app = renderInApp(render(false), {
    actions: [
      batteryGetAvailableSparePartListAsyncAction.request({battery_id: '7'}),
      batteryGetAvailableSparePartListAsyncAction.success({list: [part]}),
      batteryGetOpenUsedSparePartsAsyncAction.request({battery_id: '7'}),
      batteryGetOpenUsedSparePartsAsyncAction.success({report: {items: [{...line, quantity: 1}]}}),
    ],
    serverApi: {rentalBatteryReport: {serviceBatteryUsedSparePartReportLog: log}},
  });
  const logged = () =>
    (log.mock.calls as unknown as [{items: {quantity: number}[]}][]).map(([{items}]) => items[0]!.quantity);
  return {...app, answers, logged, onAllLogged, end: () => app.rerender(render(true))};
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const plus = () => fireEvent.press(screen.getByLabelText('Plus'));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

it('logs nothing when the counts are the old ones again', async () => {
  const {logged} = renderSection();
  plus();
  await wait(400);
  fireEvent.press(screen.getByLabelText('Minus'));
  await wait(2000);
  expect(logged()).toEqual([]);
});

it('logs what was counted during a log after it, and ends only when all is logged', async () => {
  const {answers, logged, onAllLogged, end, store} = renderSection();
  plus();
  plus();
  await wait(500);
  plus();
  end();
  await wait(2000);
  expect(logged()).toEqual([3]);
  answers[0]!.resolve();
  await wait(0);
  expect(selectBatterySparePartsUsageCount(store.getState())).toEqual({P: 3});
  expect(logged()).toEqual([3, 4]);
  expect(onAllLogged).not.toHaveBeenCalled();
  answers[1]!.resolve();
  await wait(0);
  expect(onAllLogged).toHaveBeenCalledTimes(1);
});

it('logs at once what waits when the repair card is left, after the log that still runs', async () => {
  const {answers, logged, unmount} = renderSection();
  plus();
  await wait(500);
  plus();
  unmount();
  await wait(0);
  expect(logged()).toEqual([2]);
  answers[0]!.resolve();
  await wait(0);
  expect(logged()).toEqual([2, 3]);
});
