import type {UnknownAction} from 'redux';

import {getTasksNavigationConfigurationAsyncAction} from '../rdx/charger/actions';
import {collectVehicleAsyncAction} from '../rdx/collection/collectVehicle/actions';
import {openBatteryCompartmentAsyncActions} from '../rdx/collection/swapBattery/actions';
import {deployVehicleAsyncAction, deployVehicleShowErrorAction} from '../rdx/deploy/deployVehicle/actions';
import {createAction, createAsyncAction} from '../rdx/helpers/actions';
import {createPollEpic} from '../rdx/helpers/createPollEpic';
import {createRequestEpic} from '../rdx/helpers/epics';
import {runEpicMarbles} from '../rdx/helpers/runEpicMarbles';
import {officialsInspectionScanAction} from '../rdx/officialsInspection/actions';
import {rootReducer} from '../rdx/rootReducer';
import {restartOnWorkerChange} from '../rdx/store/resetOnWorkerChange';
import {
  getVehiclesAsyncAction,
  goToNextVehicleAction,
  startNavigationAsyncAction,
} from '../rdx/tasksNavigation/actions';
import {setSelectedVehicleAction} from '../rdx/vehicle/actions';
import {CredentialsAuthActions} from './CredentialsAuthActions';
import {SessionActions} from './SessionActions';

const makeAccessToken = (charger_id: number) => `.${btoa(JSON.stringify({data: {charger_id}}))}.`;
const createLoginSuccessAction = (workerId: number) =>
  CredentialsAuthActions.authenticateAsync.success({refreshToken: 'r', accessToken: makeAccessToken(workerId)});
const logout = SessionActions.logoutAsync.success();
const getStateAfter = (...actions: UnknownAction[]) =>
  actions.reduce(rootReducer, rootReducer(undefined, {type: '@@INIT'}));

const opened = openBatteryCompartmentAsyncActions.success({
  vehicle_uuid: '123-456',
  should_block_screen: true,
  should_block_screen_immediately: true,
  opened_by: 1,
} as never);

it.each<[string, UnknownAction]>([
  ['an open battery compartment', opened],
  ['a collected vehicle', collectVehicleAsyncAction.success('123-456')],
  ['a deployed vehicle', deployVehicleAsyncAction.success({vehicleUuid: '222-333'})],
  ['a failed deployment', deployVehicleShowErrorAction(new Error('NO'))],
  ['a failed scan', officialsInspectionScanAction.failure(new Error('NO'))],
  ['the selected vehicle', setSelectedVehicleAction(11)],
  ['the navigation settings', getTasksNavigationConfigurationAsyncAction.success({enabled: true} as never)],
])('does not show the next worker %s', (_name, action) => {
  const see = (...actions: UnknownAction[]) => ({...getStateAfter(...actions), session: undefined});
  expect(see(createLoginSuccessAction(1), action)).not.toEqual(see(createLoginSuccessAction(2)));
  expect(see(createLoginSuccessAction(1), action, createLoginSuccessAction(2))).toEqual(
    see(createLoginSuccessAction(2)),
  );
});

it('remembers an open compartment if the session expires, but not after a logout', () => {
  const getVehicle = (...actions: UnknownAction[]) =>
    getStateAfter(createLoginSuccessAction(1), opened, ...actions).collection.swapBattery.lastOpenBatteryCompartment
      .vehicleUuid;
  expect([getVehicle(createLoginSuccessAction(1)), getVehicle(logout, createLoginSuccessAction(1))]).toEqual([
    '123-456',
    undefined,
  ]);
});

it('resumes the navigation for the same worker, but not for the next one', () => {
  const configure = (active_navigation_id: number) =>
    getTasksNavigationConfigurationAsyncAction.success({enabled: true, active_navigation_id} as never);
  const getNavigation = (...actions: UnknownAction[]) =>
    getStateAfter(
      createLoginSuccessAction(1),
      startNavigationAsyncAction.success({navigation_id: 7} as never),
      getVehiclesAsyncAction.success({vehicles: [{vehicle_id: 11}, {vehicle_id: 12}]} as never),
      goToNextVehicleAction({vehicleId: 11}),
      ...actions,
    ).tasksNavigation.activeNavigation;
  expect(getNavigation(logout, createLoginSuccessAction(1))).toMatchObject({activeNavigationId: null, vehicles: []});
  expect(getNavigation(logout, createLoginSuccessAction(1), configure(7))).toMatchObject({
    activeNavigationId: 7,
    servicedVehicleIds: new Set([11]),
  });
  expect(getNavigation(logout, createLoginSuccessAction(2), configure(8))).toMatchObject({
    activeNavigationId: 8,
    servicedVehicleIds: new Set(),
  });
});

it("does not wait for responses to the previous worker's requests", () => {
  const load = createAsyncAction<void, string>('LOAD_START');
  const start = createAction('START');
  const epic = restartOnWorkerChange([
    createRequestEpic(load, () => new Promise<string>(() => {})),
    createPollEpic(load, {start: [start], stop: [], periodMs: () => 3, initialDelayMs: () => 1}),
  ]);
  runEpicMarbles(({hot, run, expectObservable}) => {
    const actions = {s: start(), r: load.request(), l: createLoginSuccessAction(2)};
    // The second worker's poll sends a request even though the first worker's request never got a response.
    expectObservable(run(epic, hot('sr--l-s', actions)), '^--------!').toBe('-------r', {r: load.request()});
  });
});
