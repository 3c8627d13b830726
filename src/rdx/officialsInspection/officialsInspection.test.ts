import {act} from '@testing-library/react-native';

import {navigationService} from '../../app/navigation/navigationService';
import {VehicleHandleType} from '../../gen/didodoVazaz/enums/VehicleHandleType';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleHandle} from '../../gen/didodoVazaz/records/VehicleHandle';
import {createDeferred, type Deferred} from '../../testing/createDeferred';
import {renderHookInApp} from '../../testing/renderInApp';
import {changeVehicleLockStateAction} from '../collection/lock/actions';
import {selectIsChangeLockStateInProgress, selectUnlockedUntil} from '../collection/lock/selectors';
import {getVehicleDetailsAsyncAction} from '../vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../vehicle/vehicleHandles';
import {officialsInspectionScanAction} from './actions';
import {selectOfficialsInspectionLastScannedIdentifier, selectOfficialsInspectionScanError} from './selectors';

const frameNumberHandle: VehicleHandle = {type: VehicleHandleType.FRAME_VIN, value: 'LUMFRAME1'};
const code = makeVehicleHandleForUuid('123-456');
const vehicle = (uuid: string | null, fields = {}) =>
  ({vehicle_id: 7, uuid, features: [], ...fields}) as unknown as VehicleDetailsRecord;

/** Renders the app with a fake API. The test resolves or rejects the responses manually, in any order. */
function renderAppWithFakeApi() {
  const responses: Deferred<VehicleDetailsRecord>[] = [];
  const vehicleGetDetailsByIdentifier = jest.fn(() => {
    responses.push(createDeferred());
    return responses.at(-1)!.promise;
  });
  const vehicleUnlockForTest = jest.fn(async () => ({unlocked_for_test_until: 50}));
  const vehicleLockAfterTest = jest.fn(async () => undefined);
  const app = renderHookInApp(() => undefined, {
    serverApi: {rentalOrderCharger: {vehicleGetDetailsByIdentifier, vehicleUnlockForTest, vehicleLockAfterTest}},
  });
  return {
    ...app,
    vehicleGetDetailsByIdentifier,
    vehicleUnlockForTest,
    vehicleLockAfterTest,
    scan: (vehicleHandle: VehicleHandle) =>
      app.dispatch(officialsInspectionScanAction.request({vehicleHandle, isScanned: false})),
    respond: (index: number, details: VehicleDetailsRecord | Error) =>
      act(async () =>
        details instanceof Error ? responses[index]!.reject(details) : responses[index]!.resolve(details),
      ),
    inspected: () => selectOfficialsInspectionLastScannedIdentifier(app.store.getState()),
  };
}

const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => undefined);
beforeEach(() => navigate.mockClear());

it.each([
  ['a frame number', frameNumberHandle, '777-888', null],
  ['a code', code, '123-456', '123-456'],
  ['the frame number of a vehicle without a code', frameNumberHandle, null, null],
])('inspects the vehicle from the response after scanning %s', async (_name, handle, uuid, uuidBeforeResponse) => {
  const app = renderAppWithFakeApi();
  app.scan(code);
  await app.respond(0, vehicle('123-456'));
  app.scan(handle);
  expect(app.inspected()).toBe(uuidBeforeResponse);
  await app.respond(1, vehicle(uuid));
  expect(app.inspected()).toBe(uuid);
});

it('opens the screen before storing the vehicle, and handles only the latest scan', async () => {
  const app = renderAppWithFakeApi();
  const typesAtNavigation: string[][] = [];
  navigate.mockImplementation(() => void typesAtNavigation.push(app.dispatched.map(({type}) => type)));
  app.scan(code);
  app.scan(frameNumberHandle);
  await app.respond(0, vehicle('123-456'));
  expect(navigate).not.toHaveBeenCalled();
  await app.respond(1, vehicle('777-888'));
  const {request, success} = officialsInspectionScanAction;
  expect(typesAtNavigation).toEqual([[request.type, request.type]]);
  expect(app.dispatched.slice(2).map(({type}) => type)).toEqual([
    getVehicleDetailsAsyncAction.success.type,
    success.type,
  ]);
  expect(app.vehicleGetDetailsByIdentifier).toHaveBeenLastCalledWith({
    vehicle_handle: frameNumberHandle,
    is_scanned: false,
  });

  app.scan(code);
  await app.respond(2, new Error('unknown'));
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(selectOfficialsInspectionScanError(app.store.getState())).toEqual(new Error('unknown'));
});

it('locks a vehicle that was last known to be unlocked, no matter how old that information is', async () => {
  const app = renderAppWithFakeApi();
  const toggle = () => act(async () => void app.store.dispatch(changeVehicleLockStateAction('123-456')));
  const learn = (fields: object) =>
    app.dispatch(
      getVehicleDetailsAsyncAction.success({vehicleHandle: frameNumberHandle, details: vehicle('123-456', fields)}),
    );
  learn({unlocked_for_test_until: 1});
  await toggle();
  expect(app.vehicleLockAfterTest).toHaveBeenCalledWith({vehicle_uuid: '123-456'});
  await toggle();
  expect(app.vehicleUnlockForTest).toHaveBeenCalledWith({vehicle_uuid: '123-456'});
  expect(selectUnlockedUntil(app.store.getState(), '123-456')).toBe(50);
  expect(selectIsChangeLockStateInProgress(app.store.getState())).toBe(false);
  learn({});
  await toggle();
  expect(app.vehicleUnlockForTest).toHaveBeenCalledTimes(2);
});
