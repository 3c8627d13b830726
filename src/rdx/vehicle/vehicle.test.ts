import type {UnknownAction} from 'redux';
import {StateObservable} from 'redux-observable';
import {Subject} from 'rxjs';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {renderHookInApp} from '../../testing/renderInApp';
import {collectVehicleAsyncAction} from '../collection/collectVehicle/actions';
import {deployVehicleAsyncAction} from '../deploy/deployVehicle/actions';
import type {RootState} from '../rootState';
import {
  getVehicleParkingPhotoAction,
  getVehicleRecentTrackAction,
  removeSelectedVehicleAction,
  setSelectedVehicleAction,
} from './actions';
import {getVehicleDetailsAsyncAction} from './details/actions';
import {vehicleEpic} from './epics';
import {vehicleReducer} from './reducer';
import {
  getSelectedVehiclePhoto,
  selectIsSelectedVehicleDead,
  selectIsUUIDTheSameAsSelected,
  selectIsVehicleEquippedWithHelmet,
  selectSelectedVehicleDetails,
  selectSelectedVehicleId,
  selectSelectedVehicleRecentTrack,
} from './selectors';
import {makeVehicleHandleForId, makeVehicleHandleForUuid} from './vehicleHandles';

const getStateAfterActions = (actions: UnknownAction[]) =>
  ({vehicle: actions.reduce(vehicleReducer, undefined as never)}) as unknown as RootState;

const details = (fields: object) =>
  getVehicleDetailsAsyncAction.success({
    vehicleHandle: makeVehicleHandleForId(1),
    details: {vehicle_id: 1, uuid: 'A', features: ['helmet'], ...fields} as VehicleDetailsRecord,
  });

it.each<[string, UnknownAction[], unknown[]]>([
  [
    'none selected',
    [details({state: 'dead'}), setSelectedVehicleAction(1), removeSelectedVehicleAction()],
    [null, null, false, false, false],
  ],
  ['not loaded yet', [setSelectedVehicleAction(1)], [1, null, false, false, false]],
  ['lost', [setSelectedVehicleAction(1), details({state: 'lost'})], [1, expect.anything(), false, true, true]],
  ['sold', [setSelectedVehicleAction(1), details({state: 'sold'})], [1, expect.anything(), true, true, true]],
])('returns data of the selected vehicle: %s', (_name, actions, expected) => {
  const state = getStateAfterActions(actions);
  expect([
    selectSelectedVehicleId(state),
    selectSelectedVehicleDetails(state),
    selectIsSelectedVehicleDead(state),
    selectIsVehicleEquippedWithHelmet(state),
    selectIsUUIDTheSameAsSelected(state, 'A'),
  ]).toEqual(expected);
});

it('stores the track and photo of the last requested vehicle, and keeps the track if a reload fails', async () => {
  const actions$ = new Subject<UnknownAction>();
  let state = getStateAfterActions([setSelectedVehicleAction(2)]);
  const dispatch = (action: UnknownAction) => {
    state = {vehicle: vehicleReducer(state.vehicle, action)} as RootState;
    actions$.next(action);
  };
  const track = [{lat: 1, lng: 2}];
  const vehicleGetRecentTrack = jest.fn(async ({vehicle_id}) => ({
    vehicle_recent_track: vehicle_id === 2 ? track : [],
  }));
  const chargerGetVehicleParkingPhoto = jest.fn(async (): Promise<object> => ({
    photo: {lat: 1, lng: 2, created: 3, path: 'a.png'},
  }));
  const serverApi = {rentalOrderCharger: {vehicleGetRecentTrack}, rentalUploader: {chargerGetVehicleParkingPhoto}};
  vehicleEpic(actions$, new StateObservable(new Subject<RootState>(), state), {serverApi} as never).subscribe(dispatch);
  const flushPromises = () => new Promise(resolve => setTimeout(resolve));

  dispatch(getVehicleRecentTrackAction(1));
  dispatch(getVehicleRecentTrackAction(2));
  dispatch(getVehicleParkingPhotoAction(2));
  await flushPromises();
  expect(state.vehicle.recentTracksById).toEqual({2: track});
  expect(getSelectedVehiclePhoto(state)).toEqual({lat: 1, lng: 2, timestamp: 3000, url: 'a.png'});

  vehicleGetRecentTrack.mockRejectedValueOnce(new Error('NO'));
  chargerGetVehicleParkingPhoto.mockResolvedValueOnce({});
  dispatch(getVehicleRecentTrackAction(2));
  dispatch(getVehicleParkingPhotoAction(2));
  await flushPromises();
  expect(selectSelectedVehicleRecentTrack(state)).toBe(track);
  expect(state.vehicle.photosById).toEqual({2: null});
});

it.each([
  ['collected', collectVehicleAsyncAction.success],
  ['deployed', (vehicleUuid: string) => deployVehicleAsyncAction.success({vehicleUuid})],
])('deselects a vehicle that was %s, unless the worker has selected another one', (_name, makeSuccess) => {
  const {store, dispatch} = renderHookInApp(() => undefined, {
    actions: ['A', 'B'].map((uuid, vehicle_id) =>
      getVehicleDetailsAsyncAction.success({
        vehicleHandle: makeVehicleHandleForUuid(uuid),
        details: {vehicle_id, uuid} as VehicleDetailsRecord,
      }),
    ),
    serverApi: {},
  });
  dispatch(setSelectedVehicleAction(1));
  dispatch(makeSuccess('A'));
  expect(selectSelectedVehicleId(store.getState())).toBe(1);
  dispatch(makeSuccess('B'));
  expect(selectSelectedVehicleId(store.getState())).toBeNull();
});
