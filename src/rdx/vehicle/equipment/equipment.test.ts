import {navigationService} from '../../../app/navigation/navigationService';
import {SessionActions} from '../../../session/SessionActions';
import {NetworkRequestState} from '../../helpers/requestState';
import {runEpicMarbles} from '../../helpers/runEpicMarbles';
import type {RootState} from '../../rootState';
import {resetOnWorkerChange, restartOnWorkerChange} from '../../store/resetOnWorkerChange';
import {vehicleReducer} from '../reducer';
import {
  clearVehicleHelmetLockStateAction,
  lockUnlockVehicleCableDismissErrorAction,
  lockVehicleCableAsyncAction,
  takePhotoAsyncAction,
  unlockVehicleCableAsyncAction,
  unlockVehicleHelmetAsyncAction,
} from './actions';
import {vehicleCableLockUnlockEpic, vehicleHelmetLockEpic, vehicleTakePhotoEpic} from './epics';
import {
  selectIsVehicleCableLockStarted,
  selectIsVehicleCableUnlockSuccessful,
  selectVehicleCableLockError,
  selectVehicleCableUnlockError,
  selectVehicleHelmetLockCode,
  selectVehicleTakePhotoState,
} from './selectors';

const {reduce} = resetOnWorkerChange({reduce: vehicleReducer});
const getStateAfterActions = (...actions: {type: string}[]) =>
  ({vehicle: actions.reduce(reduce, vehicleReducer(undefined, {type: '@@INIT'}))}) as RootState;
const [a, b] = [{vehicle_uuid: 'a'}, {vehicle_uuid: 'b'}];
const logout = SessionActions.logoutAsync.success();
const error = new Error('NO');

it('unlocks the cables of two vehicles at the same time', () => {
  const {request, success, failure} = unlockVehicleCableAsyncAction;
  runEpicMarbles(({hot, cold, run, expectObservable}) => {
    const actions$ = hot('a-b', {a: request(a), b: request(b)});
    const vehicleCableLockUnlock = ({vehicle_uuid}: typeof a) =>
      vehicle_uuid === 'a' ? cold('-----(x|)') : cold('-#', undefined, error);
    const serverApi = {rentalOrderCharger: {vehicleCableLockUnlock}};
    expectObservable(run(vehicleCableLockUnlockEpic, actions$, {}, {serverApi})).toBe('---f-s', {
      f: failure({...b, error}),
      s: success(a),
    });
  });
  const state = getStateAfterActions(
    request(a),
    lockVehicleCableAsyncAction.request(b),
    failure({...b, error}),
    success(a),
  );
  expect(selectIsVehicleCableUnlockSuccessful(state, 'a')).toBe(true);
  expect(selectIsVehicleCableLockStarted(state, 'b')).toBe(false);
  expect([selectVehicleCableLockError(state, 'b'), selectVehicleCableUnlockError(state, 'b')]).toEqual([error, error]);
  const dismissed = vehicleReducer(state.vehicle, lockUnlockVehicleCableDismissErrorAction(b));
  expect(selectVehicleCableLockError({vehicle: dismissed} as RootState, 'b')).toBeUndefined();
});

it('clears the helmet code after use and on logout', () => {
  const {request, success} = unlockVehicleHelmetAsyncAction;
  const unlocked = success({helmet_lock_code: '0042'});
  expect(selectVehicleHelmetLockCode(getStateAfterActions(request(a), unlocked))).toBe('0042');
  for (const end of [clearVehicleHelmetLockStateAction(), logout]) {
    expect(getStateAfterActions(request(a), unlocked, end).vehicle.vehicleHelmetLock).toEqual(
      getStateAfterActions().vehicle.vehicleHelmetLock,
    );
  }
  runEpicMarbles(({hot, cold, run, expectObservable}) => {
    const actions$ = hot('r-c 9ms r-l', {r: request(a), c: clearVehicleHelmetLockStateAction(), l: logout});
    const serverApi = {rentalOrderCharger: {vehicleHelmetUnlock: () => cold('----(x|)', {x: unlocked.payload})}};
    expectObservable(run(restartOnWorkerChange([vehicleHelmetLockEpic]), actions$, {}, {serverApi})).toBe('----s', {
      s: unlocked,
    });
  });
});

it('opens the photo of a vehicle, but not after a logout', () => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue();
  const {request, success} = takePhotoAsyncAction;
  const response = {image_url: 'http://photo'};
  runEpicMarbles(({hot, cold, run, expectObservable}) => {
    const actions$ = hot('r 9ms r-l', {r: request(a), l: logout});
    const serverApi = {rentalOrderCharger: {vehicleAiModuleTakePhoto: () => cold('----(x|)', {x: response})}};
    expectObservable(run(restartOnWorkerChange([vehicleTakePhotoEpic]), actions$, {}, {serverApi})).toBe('----s', {
      s: success(response),
    });
  });
  expect(navigate.mock.calls).toEqual([
    ['MediaViewerScreen', {mediaList: [expect.objectContaining({mediaUri: 'http://photo'})]}],
  ]);
  expect(selectVehicleTakePhotoState(getStateAfterActions(request(a), success(response)))).toEqual({
    requestState: NetworkRequestState.SUCCESS,
  });
});
