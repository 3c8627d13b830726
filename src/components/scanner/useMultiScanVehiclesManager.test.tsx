import {act, fireEvent, screen} from '@testing-library/react-native';

import type {VehicleAndReportsState} from '../../gen/didodoVazaz/records/VehicleAndReportsState';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {vehicleStateAsyncActions} from '../../rdx/service/vehicleAndReports/actions';
import {getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../../rdx/vehicle/vehicleHandles';
import {renderInApp} from '../../testing/renderInApp';
import {type MultiScanVehiclesManager, useMultiScanVehiclesManager} from './useMultiScanVehiclesManager';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const createVehicleRecordLoadedAction = (uuid: string, {state = 'collected', model = 'A'} = {}) =>
  vehicleStateAsyncActions.success({vehicle: {uuid, state, model}} as VehicleAndReportsState);

function renderMultiScanManager() {
  let manager: MultiScanVehiclesManager;
  const onAddVehicle = jest.fn();
  const Scanner = () => {
    manager = useMultiScanVehiclesManager({allowedStates: ['collected'], onAddVehicle});
    return manager.notificationsContainer;
  };
  // Start with a record that is left over from an earlier repair. It must not be mistaken for the response to a scan.
  const {dispatch, dispatched, rerender} = renderInApp(<Scanner />, {
    actions: [createVehicleRecordLoadedAction('000-001')],
  });
  const receive = (uuid: string, byScanner: boolean) =>
    act(() => manager.onVehicleIdentifierDataReceived({byScanner, vehicleHandle: {type: 'uuid', value: uuid}}));
  const respond = (uuid: string, fields?: {state?: string; model?: string}, scanned = uuid) => {
    const details = {vehicle_id: Number(uuid.slice(-1)), uuid} as VehicleDetailsRecord;
    dispatch(getVehicleDetailsAsyncAction.success({vehicleHandle: makeVehicleHandleForUuid(scanned), details}));
    dispatch(createVehicleRecordLoadedAction(uuid, fields));
  };
  return {
    reopen() {
      rerender(<></>);
      rerender(<Scanner />);
    },
    scan: (uuid: string) => receive(uuid, true),
    type: (uuid: string) => receive(uuid, false),
    respond,
    act: (change: (current: MultiScanVehiclesManager) => void) => act(() => change(manager)),
    list: () => manager.vehicleHandleList.map(({value}) => value),
    added: () => onAddVehicle.mock.calls.map(([{vehicle_id}]) => vehicle_id),
    countLoads: () => dispatched.filter(getVehicleDetailsAsyncAction.request.match).length,
  };
}

it('adds each vehicle once, after the responses for it have arrived', () => {
  const {scan, type, respond, list, added, countLoads, act: change} = renderMultiScanManager();
  scan('000-001');
  expect(list()).toEqual([]);
  respond('000-001');
  respond('000-001');
  scan('000-001');
  expect(countLoads()).toBe(1);
  for (const uuid of ['000-002', '000-003', '000-003']) type(uuid);
  change(manager => manager.onRemoveScannedVehicle('000-001'));
  expect(countLoads()).toBe(2);
  respond('000-002');
  expect(list()).toEqual(['000-002']);
  respond('000-003');
  expect(list()).toEqual(['000-002', '000-003']);
  scan('000-001');
  respond('000-001');
  expect(list()).toEqual(['000-002', '000-003', '000-001']);
  expect(added()).toEqual([1, 2, 3, 1]);

  // The server returns vehicle 6 for code 4. Vehicle 6 isn't added, and the next code is still processed.
  for (const uuid of ['000-004', '000-005']) type(uuid);
  respond('000-006', {}, '000-004');
  respond('000-005');
  expect(list()).toEqual(['000-002', '000-003', '000-001', '000-005']);
});

it.each([
  [{state: 'on_hold'}, 'Vehicle need to be moved to service state before action'],
  [{model: 'B'}, 'Vehicles should be of the same model'],
])('rejects a vehicle with %j, even after the list was cleared', (fields, message) => {
  const {scan, type, respond, list, countLoads, act: change} = renderMultiScanManager();
  scan('000-001');
  respond('000-001');
  change(manager => manager.onClearScannedVehicleList());
  scan('000-002');
  type('000-003');
  respond('000-002', fields);
  expect(screen.getByText('Oops! (000-002)')).toBeTruthy();
  expect(screen.getByText(message)).toBeTruthy();
  expect(list()).toEqual([]);
  // The keyboard is still open behind the dialog, so the worker can type another code. The vehicle with that code is
  // only loaded after the dialog has been dismissed.
  type('000-004');
  expect(countLoads()).toBe(2);
  fireEvent.press(screen.getByText('Dismiss'));
  expect(countLoads()).toBe(3);
});

it('loads the next vehicle if the worker has left during a slow lookup and returns', () => {
  const {scan, reopen, countLoads} = renderMultiScanManager();
  scan('000-001');
  reopen();
  scan('000-002');
  expect(countLoads()).toBe(2);
});
