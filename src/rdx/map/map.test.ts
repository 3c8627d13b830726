import {setMapTypeAction, toggleMapSettingsPanelAction} from './actions';
import {mapReducer, type MapSlice} from './reducer';

const getStateAfter = (...actions: Parameters<typeof mapReducer>[1][]) =>
  actions.reduce<MapSlice | undefined>(mapReducer, undefined)!;

it('stores the selected map type', () => {
  expect(getStateAfter({type: 'init'}).mapType).toBe('flat');
  expect(getStateAfter(setMapTypeAction('satellite')).mapType).toBe('satellite');
});

it.each([
  ['opens a closed panel without a payload', [undefined], true],
  ['closes an open panel without a payload', [undefined, undefined], false],
  ['keeps an open panel open with `true`', [true, true], true],
  ['keeps a closed panel closed with `false`', [true, false, false], false],
])('%s', (_name, payloads, isVisible) => {
  expect(getStateAfter(...payloads.map(toggleMapSettingsPanelAction)).isMapSettingsPanelVisible).toBe(isVisible);
});
