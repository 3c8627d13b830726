import {setMapTypeAction, toggleMapSettingsPanelAction} from './actions';
import {mapReducer, type MapSlice} from './reducer';

const getMapSliceAfter = (...actions: Parameters<typeof mapReducer>[1][]) =>
  actions.reduce<MapSlice | undefined>(mapReducer, undefined)!;

it('stores the selected map type', () => {
  expect(getMapSliceAfter({type: 'init'}).mapType).toBe('flat');
  expect(getMapSliceAfter(setMapTypeAction('satellite')).mapType).toBe('satellite');
});

it.each([
  ['opens a closed panel without a payload', [undefined], true],
  ['closes an open panel without a payload', [undefined, undefined], false],
  ['keeps an open panel open with `true`', [true, true], true],
  ['keeps a closed panel closed with `false`', [true, false, false], false],
])('%s', (_name, payloads, isVisible) => {
  expect(getMapSliceAfter(...payloads.map(toggleMapSettingsPanelAction)).isMapSettingsPanelVisible).toBe(isVisible);
});
