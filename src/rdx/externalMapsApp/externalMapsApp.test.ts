import {Linking} from 'react-native';
import {Subject} from 'rxjs';

import {translationsEnUS} from '../../i18n/translations/enUS/translationsEnUS';
import {showAlert} from '../../platform/showAlert';
import {asyncStorage} from '../../utils/asyncStorage/asyncStorage';
import type {EpicDependencies} from '../epicDependencies';
import type {RootState} from '../rootState';
import {loadSelectedExternalMapsAppAction, openNavigationAppAction, setExternalMapApplicationAction} from './actions';
import {externalMapsAppEpic} from './epics';
import type {NavigationAppId} from './NavigationAppId';
import {getAvailableNavigationApps} from './navigationApps';

jest.mock('../../platform/showAlert', () => ({showAlert: jest.fn()}));

const canOpenURLSpy = jest.spyOn(Linking, 'canOpenURL');
const openURLSpy = jest.spyOn(Linking, 'openURL');
const flushPromises = () => new Promise(resolve => setTimeout(resolve));

function runExternalMapsAppEpic(
  selectedApp: NavigationAppId,
  sensorData: object | null = {coords: {latitude: 54, longitude: 25}, timestamp: 1},
) {
  const action$ = new Subject<never>();
  const value = {
    externalMapsApp: {selectedApp},
    position: {sensorData},
    locale: {locale: 'de-DE', translations: translationsEnUS},
  } as unknown as RootState;
  const emitted: unknown[] = [];
  externalMapsAppEpic(action$, {value} as never, {} as EpicDependencies).subscribe(action => emitted.push(action));
  return {dispatch: (action: object) => action$.next(action as never), emitted};
}

beforeEach(async () => {
  jest.clearAllMocks();
  await asyncStorage.clear();
  canOpenURLSpy.mockResolvedValue(true);
  openURLSpy.mockResolvedValue(true);
});

it('offers the two apps that exist for this platform', () => {
  expect(getAvailableNavigationApps()).toEqual(['google-maps', 'waze']);
});

it.each([
  ['"waze"', ['waze']],
  ['"apple-maps"', ['apple-maps']],
  ['"toString"', []],
  ['not json', []],
  [null, []],
])('loads a stored %s as %j', async (text, expected) => {
  if (text) await asyncStorage.setItem('external_maps_app', text);
  const {dispatch, emitted} = runExternalMapsAppEpic('google-maps');
  dispatch(loadSelectedExternalMapsAppAction());
  await flushPromises();
  expect(emitted).toEqual((expected as NavigationAppId[]).map(id => setExternalMapApplicationAction(id)));
});

it('stores the selected app as JSON', async () => {
  runExternalMapsAppEpic('waze').dispatch(setExternalMapApplicationAction('waze'));
  await flushPromises();
  expect(await asyncStorage.getItem('external_maps_app')).toBe('"waze"');
});

const target = {lat: 1.5, lng: -2};

it.each([
  ['google-maps', true, 'https://www.google.com/maps/dir/?api=1&origin=54%2C25&destination=1.5%2C-2'],
  ['google-maps', false, 'https://www.google.com/maps/dir/?api=1&destination=1.5%2C-2'],
  ['waze', true, 'https://waze.com/ul?ll=1.5%2C-2&navigate=yes&from=ll.54%2C25'],
] as const)('opens %s (with directions: %s)', async (app, withDirection, link) => {
  runExternalMapsAppEpic(app).dispatch(openNavigationAppAction({target, withDirection}));
  await flushPromises();
  expect(openURLSpy.mock.calls).toEqual([[link]]);
  expect(showAlert).not.toHaveBeenCalled();
});

it("opens no route while the worker's position is unknown", async () => {
  runExternalMapsAppEpic('waze', null).dispatch(openNavigationAppAction({target, withDirection: true}));
  await flushPromises();
  expect(canOpenURLSpy).not.toHaveBeenCalled();
});

it.each([
  ['is not installed', () => canOpenURLSpy.mockResolvedValue(false)],
  ['cannot be checked', () => canOpenURLSpy.mockRejectedValue(new Error())],
  ['fails to open', () => openURLSpy.mockRejectedValue(new Error())],
])('shows an error if the app %s', async (_name, prepare) => {
  prepare();
  runExternalMapsAppEpic('waze').dispatch(openNavigationAppAction({target, withDirection: true}));
  await flushPromises();
  expect(showAlert).toHaveBeenCalledWith('Unable to use navigation app', 'Looks like the Waze app is not installed.');
});

it('ignores the failure of a request that was replaced by a newer one', async () => {
  canOpenURLSpy.mockResolvedValueOnce(false);
  const {dispatch} = runExternalMapsAppEpic('waze');
  dispatch(openNavigationAppAction({target, withDirection: true}));
  dispatch(openNavigationAppAction({target, withDirection: true}));
  await flushPromises();
  expect(openURLSpy).toHaveBeenCalledTimes(1);
  expect(showAlert).not.toHaveBeenCalled();
});
