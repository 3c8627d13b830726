import {act} from '@testing-library/react-native';
import type {UnknownAction} from 'redux';

import {createDeferred, type Deferred} from '../../testing/createDeferred';
import {renderHookInApp} from '../../testing/renderInApp';
import {batterySendToBeingServicedAsyncAction} from '../batteryInventory/maintenance/actions';
import {
  selectBatterySendToBeingServicedState,
  selectIsBatterySendToBeingServicedInProgress,
} from '../batteryInventory/maintenance/selectors';
import {unlockForTestAsyncActions} from '../collection/lock/actions';
import {selectChangeLockStateError, selectIsChangeLockStateInProgress} from '../collection/lock/selectors';
import {openBatteryCompartmentAction} from '../collection/swapBattery/actions';
import {selectIsOpenCompartmentStarted, selectOpenCompartmentError} from '../collection/swapBattery/selectors';
import type {RootState} from '../rootState';
import {beingServicedAsyncActions} from '../service/transitions/actions';
import {getBeingServicedRequestErrorState, selectIsRepairCardLoading} from '../service/transitions/selectors';
import {unlockVehicleHelmetAsyncAction} from '../vehicle/equipment/actions';
import {selectIsVehicleHelmetUnlockStarted, selectVehicleHelmetLockCode} from '../vehicle/equipment/selectors';
import {unlockVehicleStartAction} from '../vehicle/lock/actions';
import {selectLockUnlockVehicleError, selectUnlockIsStarted} from '../vehicle/lock/selectors';
import {setFocusedVehicleAction} from './focusedVehicle';

/** Renders the app with a fake API. The test resolves or rejects the responses manually, in any order. */
function renderAppWithFakeApi() {
  const responses: Deferred<unknown>[] = [];
  const respondLater = () => {
    responses.push(createDeferred());
    return responses.at(-1)!.promise;
  };
  const service = new Proxy({}, {get: () => respondLater});
  const {store, dispatch} = renderHookInApp(() => undefined, {
    serverApi: {rentalOrderCharger: service, rentalBatteryReport: service},
  });
  return {
    responses,
    dispatch,
    select: <Value>(selector: (state: RootState) => Value) => selector(store.getState()),
    goTo: (vehicle: string | null) => dispatch(setFocusedVehicleAction(vehicle)),
    getShownFailures: () => store.getState().failures.map(({names, error}) => [...names, error.message]),
  };
}

interface VehicleOperationCase {
  request: (uuid: string) => UnknownAction;
  isBusy: (state: RootState) => boolean;
  getError: (state: RootState) => unknown;
}

const vehicleOperationCases: Record<string, VehicleOperationCase> = {
  'unlocking a vehicle': {
    request: vehicleUuid => unlockVehicleStartAction({vehicleUuid, vehicleState: 'operational'}),
    isBusy: selectUnlockIsStarted,
    getError: selectLockUnlockVehicleError,
  },
  'unlocking a vehicle as a city official': {
    request: vehicle_uuid => unlockForTestAsyncActions.request({vehicle_uuid}),
    isBusy: selectIsChangeLockStateInProgress,
    getError: selectChangeLockStateError,
  },
  'opening a battery compartment': {
    request: vehicle_uuid => openBatteryCompartmentAction({vehicle_uuid}),
    isBusy: selectIsOpenCompartmentStarted,
    getError: selectOpenCompartmentError,
  },
  'starting a vehicle repair': {
    request: vehicleUuid => beingServicedAsyncActions.request({vehicleUuid}),
    isBusy: selectIsRepairCardLoading,
    getError: state => getBeingServicedRequestErrorState(state).error,
  },
  'starting a battery repair': {
    request: battery_id => batterySendToBeingServicedAsyncAction.request({battery_id}),
    isBusy: selectIsBatterySendToBeingServicedInProgress,
    getError: state => selectBatterySendToBeingServicedState(state).requestError,
  },
};

it.each(Object.entries(vehicleOperationCases))(
  '%s shows progress and errors only for the vehicle in question',
  async (_name, {request, isBusy, getError}) => {
    const {responses, dispatch, select, goTo, getShownFailures} = renderAppWithFakeApi();
    const reject = (index: number, message: string) => act(async () => responses[index]!.reject(new Error(message)));
    goTo('A');
    dispatch(request('A'));
    goTo('B');
    expect(select(isBusy)).toBe(false);
    // Sending the same request for B must not hide the failure for A.
    dispatch(request('B'));
    goTo('A');
    expect(select(isBusy)).toBe(true);
    goTo('B');
    await reject(0, 'Rejected at A');
    expect([select(isBusy), select(getError)]).toEqual([true, undefined]);
    await reject(1, 'Rejected at B');
    expect(select(getError)).toEqual(new Error('Rejected at B'));
    goTo('A');
    expect([select(isBusy), select(getError)]).toEqual([false, undefined]);
    expect(getShownFailures()).toEqual([['A', 'Rejected at A']]);
  },
);

it('stores a late success for the vehicle that it belongs to', async () => {
  const {responses, dispatch, select, goTo} = renderAppWithFakeApi();
  goTo('A');
  dispatch(unlockVehicleHelmetAsyncAction.request({vehicle_uuid: 'A'}));
  goTo(null);
  goTo('B');
  await act(async () => responses[0]!.resolve({helmet_lock_code: '0042'}));
  expect(select(selectVehicleHelmetLockCode)).toBeUndefined();
  goTo('A');
  expect([select(selectIsVehicleHelmetUnlockStarted), select(selectVehicleHelmetLockCode)]).toEqual([false, '0042']);
});
