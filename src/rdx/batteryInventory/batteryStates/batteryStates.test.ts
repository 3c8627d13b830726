import type {BatterySummaryRecord} from '../../../gen/didodoVazaz/records/Battery';
import {rootReducer} from '../../rootReducer';
import {
  addBatteryToChangeAction,
  loadBatterySummaryAsyncAction,
  removeBatteryToChangeAction,
  sendBatteriesToChargeAsyncAction,
} from './actions';
import {selectBatteriesToChange, selectBatteriesToChangeApiPayload, selectBatterySummary} from './selectors';

const makeBatterySummary = (battery_id: string, version = 1): BatterySummaryRecord => ({
  battery_state: {battery_id, state: 'collected', version, last_update: 1},
  allowed_states: ['being_charged'],
  is_battery_faulty: false,
});
const add = (id: string, version?: number) =>
  addBatteryToChangeAction({...makeBatterySummary(id, version), scanned_code: id});
const getStateAfterActions = (...actions: Parameters<typeof rootReducer>[1][]) =>
  actions.reduce((state, action) => rootReducer(state, action), rootReducer(undefined, {type: 'start'}));

it('sorts numeric IDs first, and does not change the state of rejected batteries', () => {
  const batteries = ['3', '20', 'B7', 'gone'].map(battery_id => ({battery_id, state_version: 1}));
  const state = getStateAfterActions(
    add('B7'),
    add('20'),
    add('A1'),
    add('3'),
    add('B7', 2),
    removeBatteryToChangeAction({batteryId: 'A1'}),
    sendBatteriesToChargeAsyncAction.success({batteries, failed_batteries: [{battery_id: '20', error_message: ''}]}),
  );
  expect(selectBatteriesToChange(state).map(({battery_state}) => battery_state.state)).toEqual([
    'being_charged',
    'collected',
    'being_charged',
  ]);
  expect(selectBatteriesToChangeApiPayload(state)).toEqual([
    {battery_id: '3', state_version: 1},
    {battery_id: '20', state_version: 1},
    {battery_id: 'B7', state_version: 2},
  ]);
});

it('keeps the battery while the same code is looked up again, but not for another code', () => {
  const lookUp = (scannedCode: string) => loadBatterySummaryAsyncAction.request({scannedCode});
  const found = [lookUp('a'), loadBatterySummaryAsyncAction.success({battery_state: makeBatterySummary('1')})];
  expect(selectBatterySummary(getStateAfterActions(...found, lookUp('a')), 'a')).toMatchObject({scanned_code: 'a'});
  expect(selectBatterySummary(getStateAfterActions(...found), 'b')).toBeUndefined();
  expect(selectBatterySummary(getStateAfterActions(...found, lookUp('b')), 'b')).toBeNull();
});
