import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {setActiveCityAction} from '../activeCity/actions';
import {pollCollectableVehiclesStartAction, rescheduleCollectableVehiclesPollingAction} from '../collection/actions';
import {collectionReducer} from '../collection/reducer';
import {flagsReducer} from '../flags/flagsService';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import {firstSensorPositionAction} from '../position/actions';
import type {RootState} from '../rootState';
import {
  getChargerConfigurationAsync,
  getChargerSearchConfigurationAsync,
  getTasksNavigationConfigurationAsyncAction,
  setChargerFeatureFlag,
} from './actions';
import {chargerEpic} from './epics';
import {chargerReducer} from './reducer';
import {
  selectIsAreasStatisticsEnabled,
  selectIsCityBluetoothEnabled,
  selectIsTasksNavigationEnabled,
  selectIsVehicleBeaconSearchEnabled,
  selectSafetyCheckTimeoutMs,
} from './selectors';

const start = {type: '@@INIT'};
const firstPosition = firstSensorPositionAction({coords: {latitude: 1, longitude: 2}, timestamp: 3} as never);

function getStateAfter(...actions: {type: string}[]): RootState {
  const charger = actions.reduce(chargerReducer, chargerReducer(undefined, start));
  const collection = actions.reduce(collectionReducer, collectionReducer(undefined, start));
  const flags = {...flagsReducer(undefined, start), vehicleBeaconSearch: {enabled: true}};
  return {activeCity: {selected: null as number | null}, charger, collection, flags} as RootState;
}

it('keeps the last configuration if a reload fails', () => {
  const state = getStateAfter(
    getChargerConfigurationAsync.success({safety_check_timeout: 30}),
    getChargerConfigurationAsync.request(),
    getChargerConfigurationAsync.failure(new Error('offline')),
  );
  expect(selectSafetyCheckTimeoutMs(state)).toBe(30000);
});

it('returns default values if the configuration or its fields are missing', () => {
  expect(selectIsCityBluetoothEnabled(getStateAfter())).toBe(false);
  expect(selectIsCityBluetoothEnabled(getStateAfter(getChargerConfigurationAsync.success({})))).toBe(true);
  const odd = getTasksNavigationConfigurationAsyncAction.success({enabled: 1 as unknown as boolean});
  expect(selectIsTasksNavigationEnabled(getStateAfter(odd))).toBe(false);
});

it("prefers this device's override to the feature flag and the city's configuration", () => {
  const noBluetooth = getChargerConfigurationAsync.success({bluetooth_enabled: false});
  expect(selectIsVehicleBeaconSearchEnabled(getStateAfter(noBluetooth))).toBe(false);
  const overridden = getStateAfter(
    noBluetooth,
    setChargerFeatureFlag({vehicleBeaconSearch: {enabled: true}}),
    setChargerFeatureFlag({areasStatistics: {}}),
  );
  expect(selectIsVehicleBeaconSearchEnabled(overridden)).toBe(true);
  expect(selectIsAreasStatisticsEnabled(overridden)).toBe(false);
});

const restored = CredentialsAuthActions.restoreSessionAsync.success({refreshToken: 'r', accessToken: 'a'});

it.each([
  [
    'a city is selected (even 0), but not when the selection is reset',
    setActiveCityAction(null),
    setActiveCityAction(0),
    null,
  ],
  ['the session is restored with a selected city', start, restored, 7],
  ['the first position is known, but not when the session is restored without a city', restored, firstPosition, null],
])('reloads when %s', (_, ignored, trigger, selected) => {
  runEpicMarbles(({hot, run, expectObservable}) => {
    const actions = hot('n--c', {n: ignored, c: trigger});
    const never = () => new Promise(() => {});
    const serverApi = {
      rentalOrderCharger: {chargerConfiguration: never},
      rentalOpsSearch: {chargerSearchConfiguration: never},
      rentalOpsNavigation: {chargerNavigationConfiguration: never},
    };
    const state = {...getStateAfter(), activeCity: {selected}};
    expectObservable(run(chargerEpic, actions, state, {serverApi})).toBe('---(abc)', {
      a: getChargerConfigurationAsync.request(),
      b: getChargerSearchConfigurationAsync.request(),
      c: getTasksNavigationConfigurationAsyncAction.request(),
    });
  });
});

it.each([
  [true, [pollCollectableVehiclesStartAction({startImmediately: true})], '(sr)'],
  [false, [pollCollectableVehiclesStartAction({startImmediately: true})], 's'],
  [true, [], 's'],
])(
  'restarts the vehicle poll only if it is running and clustering changes (to %s)',
  (is_cra_clusterization_enabled, before, expected) => {
    runEpicMarbles(({hot, cold, run, expectObservable}) => {
      const response = {is_cra_clusterization_enabled};
      const serverApi = {rentalOpsSearch: {chargerSearchConfiguration: () => cold('(r|)', {r: response})}};
      const actions = hot('q', {q: getChargerSearchConfigurationAsync.request()});
      expectObservable(run(chargerEpic, actions, getStateAfter(...before), {serverApi})).toBe(expected, {
        s: getChargerSearchConfigurationAsync.success(response),
        r: rescheduleCollectableVehiclesPollingAction({startImmediately: true}),
      });
    });
  },
);
