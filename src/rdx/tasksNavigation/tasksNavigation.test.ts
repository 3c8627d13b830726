import {applyMiddleware, legacy_createStore as createStore, type Middleware, type UnknownAction} from 'redux';

import {navigationRef} from '../../app/navigation/navigationRef';
import {navigationService} from '../../app/navigation/navigationService';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {HttpClientError} from '../../http/HttpClientError';
import {
  createBatteryInventoryReportAsyncAction,
  loadBatteryInventoryReportsAsyncAction,
} from '../batteryInventory/reports/actions';
import {ReportType} from '../batteryInventory/reports/types';
import {getTasksNavigationConfigurationAsyncAction} from '../charger/actions';
import {getUserProfileAsyncAction} from '../profile/actions';
import {rootReducer} from '../rootReducer';
import type {RootState} from '../rootState';
import {createEpicMiddleware} from '../store/createEpicMiddleware';
import {getVehicleDetailsAsyncAction} from '../vehicle/details/actions';
import {makeVehicleHandleForId} from '../vehicle/vehicleHandles';
import {
  clearActiveNavigationStateAction,
  clearEndNavigationStateAction,
  endActiveNavigationAction,
  getVehiclesAsyncAction,
  goToNextVehicleAction,
  initNavigationStartAction,
  startNavigationAsyncAction,
  startPollingActiveNavigationVehiclesAction,
} from './actions';
import {tasksNavigationEpic} from './epics';
import {
  selectActiveNavigationHasMoreVehicles,
  selectActiveNavigationId,
  selectCurrentShownVehicles,
  selectNavigationEndRequestError,
  selectServicedVehicleIds,
} from './selectors';

const createVehiclesRevealedAction = (...ids: number[]) =>
  getVehiclesAsyncAction.success({vehicles: ids.map(vehicle_id => ({vehicle_id})), is_navigation_complete: false});
const createNextVehicleAction = (vehicleId: number) => goToNextVehicleAction({vehicleId});

it.each<[string, UnknownAction[], {current: number[]; next: number[][]; hasMore: boolean}]>([
  [
    'the first ones become the current batch',
    [createVehiclesRevealedAction(1, 2)],
    {current: [1, 2], next: [], hasMore: true},
  ],
  [
    'later ones are queued as a batch',
    [createVehiclesRevealedAction(1), createVehiclesRevealedAction(1, 2, 3)],
    {current: [1], next: [[2, 3]], hasMore: true},
  ],
  [
    'the next batch follows when the worker moves on from the current one',
    [createVehiclesRevealedAction(1), createVehiclesRevealedAction(2, 3), createNextVehicleAction(1)],
    {current: [2, 3], next: [], hasMore: true},
  ],
  [
    'there are no more after the last one',
    [createVehiclesRevealedAction(1, 2), createNextVehicleAction(1)],
    {current: [2], next: [], hasMore: false},
  ],
  [
    'queued ones that the worker moves on from are removed from the queue',
    [createVehiclesRevealedAction(1, 2), createVehiclesRevealedAction(1, 2, 3), createNextVehicleAction(3)],
    {current: [1, 2], next: [], hasMore: true},
  ],
  [
    'swapped ones and those that the server no longer lists are skipped',
    [
      createVehiclesRevealedAction(1, 2),
      createVehiclesRevealedAction(1, 2, 3, 4),
      getVehiclesAsyncAction.success({
        vehicles: [{vehicle_id: 1}, {vehicle_id: 3, tasks: []}, {vehicle_id: 4}],
        is_navigation_complete: false,
      }),
      createNextVehicleAction(1),
    ],
    {current: [4], next: [], hasMore: false},
  ],
  [
    'one whose battery has been swapped since the last response is skipped',
    [
      createVehiclesRevealedAction(1, 2, 3),
      getVehicleDetailsAsyncAction.success({
        vehicleHandle: makeVehicleHandleForId(2),
        details: {vehicle_id: 2, vehicle_tasks: []} as unknown as VehicleDetailsRecord,
      }),
      createNextVehicleAction(1),
    ],
    {current: [3], next: [], hasMore: false},
  ],
  [
    'only the given one is left if the server sends empty task lists',
    [
      getVehiclesAsyncAction.success({
        vehicles: [1, 2, 3].map(vehicle_id => ({vehicle_id, tasks: []})),
        is_navigation_complete: false,
      }),
      createNextVehicleAction(1),
    ],
    {current: [2, 3], next: [], hasMore: true},
  ],
  [
    'all swapped ones are left once the navigation is complete',
    [
      createVehiclesRevealedAction(1, 2),
      getVehiclesAsyncAction.success({
        vehicles: [1, 2].map(vehicle_id => ({vehicle_id, tasks: []})),
        is_navigation_complete: true,
      }),
      createNextVehicleAction(1),
    ],
    {current: [], next: [], hasMore: false},
  ],
  [
    'those missing from a response are kept',
    [createVehiclesRevealedAction(1, 2), createVehiclesRevealedAction(2)],
    {current: [1, 2], next: [], hasMore: true},
  ],
  [
    'those that the worker has moved on from are not added again',
    [createVehiclesRevealedAction(1), createNextVehicleAction(1), createVehiclesRevealedAction(1)],
    {current: [], next: [], hasMore: false},
  ],
])('vehicles: %s', (_title, actions, expected) => {
  const state = actions.reduce(rootReducer, rootReducer(undefined, {type: ''})) as RootState;
  const {currentVehicleIds, nextVehicleIds, nextVehicleQueue} = state.tasksNavigation.activeNavigation;
  expect({
    current: [...currentVehicleIds],
    next: nextVehicleQueue,
    hasMore: selectActiveNavigationHasMoreVehicles(state),
  }).toEqual(expected);
  expect([...nextVehicleIds]).toEqual(expected.next.flat());
});

describe('with a backend', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    jest.spyOn(navigationService, 'navigate').mockImplementation(() => undefined);
  });
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  const after = (ms: number, response: unknown) => () =>
    new Promise(resolve => setTimeout(() => resolve(response), ms));

  function run(navigation: object) {
    const actions: UnknownAction[] = [];
    const log: Middleware = () => next => action => {
      actions.push(action as UnknownAction);
      return next(action);
    };
    const client = {
      chargerNavigationStart: jest.fn(after(100, {navigation_id: 5})),
      chargerNavigationGetRevealedVehicles: jest.fn(
        after(6000, {vehicles: [{vehicle_id: 1}], is_navigation_complete: false}),
      ),
      chargerNavigationEnd: jest.fn(after(100, undefined)),
      ...navigation,
    };
    const epics = createEpicMiddleware({dependencies: {serverApi: {rentalOpsNavigation: client}}} as never);
    const store = createStore(rootReducer, applyMiddleware(log, epics as Middleware));
    epics.run(tasksNavigationEpic as never);
    store.dispatch(configure());
    const count = ({type}: {type: string}) => actions.filter(action => action.type === type).length;
    return {client, store, count};
  }
  const configure = (active_navigation_id?: number) =>
    getTasksNavigationConfigurationAsyncAction.success({
      enabled: true,
      client_navigation_polling_interval_seconds: 4,
      active_navigation_id,
    });

  it('starts and ends a navigation in the selected area only once on a double tap', async () => {
    const {client, store} = run({});
    store.dispatch(initNavigationStartAction({cityAreaId: 1003}));
    expect(client.chargerNavigationStart).not.toHaveBeenCalled();
    store.dispatch(initNavigationStartAction({tasksNumber: 3}));
    store.dispatch(initNavigationStartAction({tasksNumber: 3}));
    expect(client.chargerNavigationStart.mock.calls).toEqual([
      [{tasks_to_complete: 3, charger_responsibility_area_id: 1003}],
    ]);
    await jest.advanceTimersByTimeAsync(6200);
    expect(selectCurrentShownVehicles(store.getState())).toEqual([{vehicle_id: 1}]);

    store.dispatch(endActiveNavigationAction());
    store.dispatch(endActiveNavigationAction());
    await jest.advanceTimersByTimeAsync(200);
    expect(navigationService.navigate).toHaveBeenLastCalledWith('TasksNavigationEndScreen');
    // The screen for an open battery compartment has replaced the end screen, and now the worker is back on the map.
    jest.mocked(navigationService.navigate).mockClear();
    store.dispatch(endActiveNavigationAction());
    expect(navigationService.navigate).toHaveBeenLastCalledWith('TasksNavigationEndScreen');
    expect(client.chargerNavigationEnd.mock.calls).toEqual([[{navigation_id: 5}]]);

    // An outdated configuration still contains the navigation that has ended.
    store.dispatch(clearActiveNavigationStateAction());
    store.dispatch(configure(5));
    await jest.advanceTimersByTimeAsync(20_000);
    expect(client.chargerNavigationGetRevealedVehicles).toHaveBeenCalledTimes(1);
    store.dispatch(initNavigationStartAction({tasksNumber: 2}));
    expect(client.chargerNavigationStart).toHaveBeenLastCalledWith({tasks_to_complete: 2});
  });

  it('ends a navigation that the worker canceled while it was starting, without opening the map', async () => {
    const chargerNavigationEnd = jest.fn(after(100, undefined)).mockRejectedValueOnce(new Error('lost'));
    const {client, store} = run({chargerNavigationEnd});
    store.dispatch(initNavigationStartAction({tasksNumber: 3}));
    store.dispatch(endActiveNavigationAction());
    await jest.advanceTimersByTimeAsync(1000);
    expect(chargerNavigationEnd.mock.calls).toEqual([[{navigation_id: 5}]]);
    expect(selectNavigationEndRequestError(store.getState())).toBeUndefined();

    store.dispatch(configure(5));
    await jest.advanceTimersByTimeAsync(1000);
    expect(chargerNavigationEnd).toHaveBeenCalledTimes(2);
    expect(selectActiveNavigationId(store.getState())).toBeNull();
    expect(client.chargerNavigationGetRevealedVehicles).not.toHaveBeenCalled();
    expect(navigationService.navigate).toHaveBeenLastCalledWith(
      'MainStack',
      expect.objectContaining({params: expect.objectContaining({screen: 'CollectionMapScreen'})}),
    );
  });

  it('reloads the configuration if a canceled navigation may have started although the response was lost', async () => {
    const {store, count} = run({chargerNavigationStart: jest.fn(async () => Promise.reject(new Error('lost')))});
    store.dispatch(initNavigationStartAction({tasksNumber: 3}));
    store.dispatch(endActiveNavigationAction());
    await jest.advanceTimersByTimeAsync(100);
    expect(count(getTasksNavigationConfigurationAsyncAction.request)).toBe(1);
  });

  it('ends a navigation later if the first request was lost and the worker has moved on', async () => {
    const lost = new HttpClientError.RequestError('LOST');
    const chargerNavigationEnd = jest.fn(after(100, undefined)).mockRejectedValueOnce(lost);
    const {store, count} = run({chargerNavigationEnd});
    store.dispatch(configure(7));
    store.dispatch(clearEndNavigationStateAction());
    store.dispatch(endActiveNavigationAction());
    await jest.advanceTimersByTimeAsync(40_000);
    expect(count(getTasksNavigationConfigurationAsyncAction.request)).toBe(1);
    store.dispatch(configure(7));
    expect(chargerNavigationEnd).toHaveBeenCalledTimes(2);
  });

  it('ends the navigation in the background when the worker returns its batteries, but not earlier ones', async () => {
    const {client, store} = run({});
    store.dispatch(getUserProfileAsyncAction.success({profile: {id: 101}} as never));
    const list = [
      {id: 12, initiator_id: 103},
      {id: 11, initiator_id: 101},
      {id: 10, initiator_id: 101},
    ].map(pickup_report => ({pickup_report}));
    store.dispatch(loadBatteryInventoryReportsAsyncAction.success({list, pages: {has_next_page: false}} as never));
    store.dispatch(configure(7));
    const returnBatteries = (pickupReportId: number) =>
      store.dispatch(
        createBatteryInventoryReportAsyncAction.request({
          reportType: ReportType.RETURN,
          pickupReportId,
          data: {photos: []},
        }),
      );
    returnBatteries(10);
    expect(client.chargerNavigationEnd).not.toHaveBeenCalled();
    returnBatteries(11);
    await jest.advanceTimersByTimeAsync(200);
    expect(client.chargerNavigationEnd.mock.calls).toEqual([[{navigation_id: 7}]]);
    expect(navigationService.navigate).not.toHaveBeenCalledWith('TasksNavigationEndScreen');
  });

  it('leaves the map if the navigation has ended elsewhere, but not while another one is starting', () => {
    jest.spyOn(navigationService, 'isRouteInStack').mockReturnValue(true);
    const {store} = run({});
    const getShownMap = () => JSON.stringify(jest.mocked(navigationService.navigate).mock.lastCall);
    store.dispatch(configure(7));
    expect(getShownMap()).toContain('NavigationMapScreen');
    store.dispatch(configure());
    expect(getShownMap()).toContain('CollectionMapScreen');
    store.dispatch(initNavigationStartAction({tasksNumber: 3}));
    store.dispatch(configure());
    expect(getShownMap()).toContain('NavigationMapScreen');
  });

  it.each<[string, Error, number]>([
    ['once a minute if the server rejects polls', new Error('NOT_EXISTS'), 2],
    ['not without a connection', new HttpClientError.RequestError('OFFLINE'), 0],
    ['not if there are no tasks', new Error('NO_JOBS_IN_THE_AREA'), 0],
  ])('checks whether the navigation has ended: %s', async (_title, error, expected) => {
    jest.spyOn(navigationService, 'isRouteInStack').mockReturnValue(true);
    const {store, count} = run({chargerNavigationGetRevealedVehicles: jest.fn(async () => Promise.reject(error))});
    store.dispatch(configure(7));
    await jest.advanceTimersByTimeAsync(100_000);
    expect(count(getTasksNavigationConfigurationAsyncAction.request)).toBe(expected);
  });

  it('opens the running navigation only after the worker has left a form', () => {
    let changeScreen = () => {};
    jest.spyOn(navigationRef, 'addListener').mockImplementation((_event, listener) => {
      changeScreen = listener as () => void;
      return () => {};
    });
    const isAtFirstScreen = jest.spyOn(navigationService, 'isAtFirstScreen').mockReturnValue(false);
    const {store, count} = run({});
    store.dispatch(configure(7));
    changeScreen();
    expect(navigationService.navigate).not.toHaveBeenCalled();
    isAtFirstScreen.mockReturnValue(true);
    changeScreen();
    changeScreen();
    expect(navigationService.navigate).toHaveBeenCalledTimes(1);
    expect(count(startPollingActiveNavigationVehiclesAction)).toBe(1);
  });

  it('continues a canceled navigation if the worker starts it again', async () => {
    const {client, store} = run({});
    store.dispatch(initNavigationStartAction({tasksNumber: 3}));
    store.dispatch(endActiveNavigationAction());
    store.dispatch(initNavigationStartAction({tasksNumber: 3}));
    await jest.advanceTimersByTimeAsync(1000);
    expect(client.chargerNavigationStart).toHaveBeenCalledTimes(1);
    expect(client.chargerNavigationEnd).not.toHaveBeenCalled();
    expect(client.chargerNavigationGetRevealedVehicles).toHaveBeenCalledTimes(1);
  });

  it('resumes an unfinished navigation, but ends a finished one and starts another', async () => {
    let is_navigation_complete = false;
    const {client, store} = run({
      chargerNavigationGetRevealedVehicles: jest.fn(async () => ({
        vehicles: [{vehicle_id: 1}],
        is_navigation_complete,
      })),
    });
    store.dispatch(configure(7));
    await jest.advanceTimersByTimeAsync(1000);
    store.dispatch(initNavigationStartAction({tasksNumber: 2}));
    await jest.advanceTimersByTimeAsync(1000);
    expect(client.chargerNavigationEnd).not.toHaveBeenCalled();

    is_navigation_complete = true;
    await jest.advanceTimersByTimeAsync(5000);
    store.dispatch(initNavigationStartAction({tasksNumber: 3}));
    await jest.advanceTimersByTimeAsync(1000);
    expect(client.chargerNavigationEnd.mock.calls).toEqual([[{navigation_id: 7}]]);
    expect(client.chargerNavigationStart.mock.calls).toEqual([[{tasks_to_complete: 3}]]);
    expect(selectActiveNavigationId(store.getState())).toBe(5);
  });

  it('starts the next navigation once the canceled one has ended', async () => {
    const chargerNavigationEnd = jest.fn(after(5000, undefined));
    const {client, store} = run({chargerNavigationEnd});
    store.dispatch(initNavigationStartAction({tasksNumber: 3}));
    store.dispatch(endActiveNavigationAction());
    await jest.advanceTimersByTimeAsync(1000);
    client.chargerNavigationStart.mockImplementation(after(100, {navigation_id: 6}));
    store.dispatch(initNavigationStartAction({tasksNumber: 2}));
    await jest.advanceTimersByTimeAsync(3000);
    expect(client.chargerNavigationStart).toHaveBeenCalledTimes(1);
    await jest.advanceTimersByTimeAsync(3000);
    expect(client.chargerNavigationStart.mock.calls).toEqual([[{tasks_to_complete: 3}], [{tasks_to_complete: 2}]]);
    expect(client.chargerNavigationGetRevealedVehicles.mock.calls).toEqual([[{navigation_id: 6}]]);
  });

  it('reloads the configuration if a pending response may be outdated', async () => {
    const {store, count} = run({});
    const {request} = getTasksNavigationConfigurationAsyncAction;
    store.dispatch(request());
    store.dispatch(initNavigationStartAction({tasksNumber: 3}));
    await jest.advanceTimersByTimeAsync(200);
    expect(count(request)).toBe(2);
    store.dispatch(endActiveNavigationAction());
    await jest.advanceTimersByTimeAsync(200);
    expect(count(request)).toBe(3);
  });

  it('ignores responses that arrive after the end or belong to another navigation', async () => {
    const complete = {vehicles: [], is_navigation_complete: true};
    const {client, store, count} = run({chargerNavigationGetRevealedVehicles: jest.fn(after(3000, complete))});
    store.dispatch(configure(7));
    await jest.advanceTimersByTimeAsync(1000);
    store.dispatch(endActiveNavigationAction());
    await jest.advanceTimersByTimeAsync(1000);
    store.dispatch(startNavigationAsyncAction.success({navigation_id: 8}));
    await jest.advanceTimersByTimeAsync(5000);
    expect(count(getVehiclesAsyncAction.success)).toBe(0);
    expect(client.chargerNavigationEnd).toHaveBeenCalledTimes(1);
    expect(selectActiveNavigationId(store.getState())).toBe(8);
    expect(selectServicedVehicleIds(store.getState()).size).toBe(0);
  });
});
