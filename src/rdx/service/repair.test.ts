import {act} from '@testing-library/react-native';
import type {UnknownAction} from 'redux';

import type {VehicleAndReportsState} from '../../gen/didodoVazaz/records/VehicleAndReportsState';
import {renderHookInApp} from '../../testing/renderInApp';
import {reportIssuesAsyncActions} from '../reportIssues/actions';
import {getVehicleDetailsAsyncAction} from '../vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../vehicle/vehicleHandles';
import {reportVehicleInspectionAsyncAction} from './reportVehicleInspection/actions';
import {beingServicedAsyncActions, toCollectedResetAction, toCollectedV2AsyncAction} from './transitions/actions';
import {selectIsToCollectedV2Successful} from './transitions/selectors';
import {
  vehicleStateAsyncActions,
  vehicleStateForRepairAsyncActions,
  vehicleStateForRepairResetStateAction,
} from './vehicleAndReports/actions';
import {selectIsVehicleServiced, selectReportedVehicle, selectUpToDateVehicle} from './vehicleAndReports/selectors';

const record = (uuid: string, state = 'waiting_for_service') => ({vehicle: {uuid, state}}) as VehicleAndReportsState;
const createVehicleForRepairLoadedAction = (uuid: string, state?: string) =>
  vehicleStateForRepairAsyncActions.success(record(uuid, state));
const scan = (uuid: string) =>
  vehicleStateForRepairAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid(uuid), is_scanned: true});
const reload = (uuid: string) =>
  vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid(uuid), inBackground: true});

/** Starts the app with a fake backend. The test decides when each request succeeds or fails. */
function start(...actions: UnknownAction[]) {
  const calls: {
    name: string;
    body: unknown;
    respond(data?: unknown): Promise<void>;
    refuse(error: Error): Promise<void>;
  }[] = [];
  const method = (name: string) => (body: unknown) =>
    new Promise((resolve, reject) =>
      calls.push({
        name,
        body,
        respond: data => act(async () => resolve(data)),
        refuse: error => act(async () => reject(error)),
      }),
    );
  const names = [
    'GetVehicleState',
    'ToWaitingForService',
    'BeingServiced',
    'ToCollectedV2',
    'ReportVehicleInspection',
    'ReportIssues',
  ];
  const rentalOrderCharger = Object.fromEntries(names.map(name => [`service${name}`, method(name)]));
  const app = renderHookInApp(() => null, {actions, serverApi: {rentalOrderCharger}});
  return {...app, calls, names: () => calls.map(({name}) => name)};
}

describe('the vehicle under repair', () => {
  it.each([
    ['a scan', scan('B'), 'B'],
    ['a reset', vehicleStateForRepairResetStateAction(), undefined],
  ])('is not replaced by a reload that started before %s', async (_name, action, expected) => {
    const {store, dispatch, calls} = start(createVehicleForRepairLoadedAction('A'));
    dispatch(reload('A'));
    expect(selectReportedVehicle(store.getState())?.uuid).toBe('A');
    dispatch(action);
    expect(selectReportedVehicle(store.getState())).toBeUndefined();
    expect(selectIsVehicleServiced(store.getState())).toBe(true);
    await calls[1]?.respond(record('B'));
    await calls[0]!.respond(record('A'));
    expect(selectReportedVehicle(store.getState())?.uuid).toBe(expected);
  });

  it.each([
    ['is reloaded after its inspection', [], 1],
    ['is not reloaded if the inspection completes while another vehicle is being scanned', [scan('B')], 0],
    [
      'is not reloaded if the inspection completes after another vehicle was scanned',
      [createVehicleForRepairLoadedAction('B')],
      0,
    ],
  ])('%s', async (_name, meanwhile, reloads) => {
    const {dispatch, dispatched, calls} = start(createVehicleForRepairLoadedAction('A'));
    const report = {vehicle_uuid: 'A', vehicle_issues: [], rejected_vehicle_issues: [], put_to_service: true};
    dispatch(reportVehicleInspectionAsyncAction.request(report));
    meanwhile.forEach(dispatch);
    await calls[0]!.respond();
    expect(dispatched.filter(action => getVehicleDetailsAsyncAction.request.match(action))).toHaveLength(reloads);
  });

  it('is kept if a background reload fails', async () => {
    const {store, dispatch, calls} = start(createVehicleForRepairLoadedAction('A'));
    dispatch(reload('A'));
    await calls[0]!.refuse(new Error('DOWN'));
    expect(selectReportedVehicle(store.getState())?.uuid).toBe('A');
  });
});

it('reloads the record if it was loaded while the worker was reporting an issue', async () => {
  const {store, dispatch, calls, names} = start();
  const report = reportIssuesAsyncActions.request({vehicle_uuid: 'A', to_collect: false, vehicle_issues: []});
  dispatch(reload('A'));
  dispatch(report);
  await calls[0]!.respond(record('A'));
  await calls[1]!.respond();
  expect(names()).toEqual(['GetVehicleState', 'ReportIssues', 'GetVehicleState']);
  await calls[2]!.respond(record('A'));
  dispatch(report);
  // The record is outdated now, but it stays in the store, because collecting the vehicle depends on it.
  expect(selectUpToDateVehicle(store.getState())).toBeUndefined();
  expect(selectReportedVehicle(store.getState())?.uuid).toBe('A');
});

it('keeps the scanned vehicle if the server responds late to an issue report about the previous one', async () => {
  const {store, dispatch, calls} = start();
  dispatch(vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForUuid('A')}));
  dispatch(reportIssuesAsyncActions.request({vehicle_uuid: 'A', to_collect: false, vehicle_issues: []}));
  dispatch(scan('B'));
  await calls[2]!.respond(record('B'));
  await calls[1]!.respond();
  expect(selectReportedVehicle(store.getState())?.uuid).toBe('B');
});

describe('starting a repair', () => {
  const begin = beingServicedAsyncActions.request({vehicleUuid: 'A'});

  it('sends one request if the vehicle is waiting for service, then reloads its record', async () => {
    const {dispatch, calls, names} = start(createVehicleForRepairLoadedAction('A'));
    dispatch(begin);
    await calls[0]!.respond();
    expect(names()).toEqual(['BeingServiced', 'GetVehicleState']);
    expect(calls[1]!.body).toEqual({vehicle_handle: makeVehicleHandleForUuid('A'), inBackground: true});
  });

  it('first sends a collected vehicle to service, and stops if that fails', async () => {
    const {dispatch, dispatched, calls, names} = start(createVehicleForRepairLoadedAction('A', 'collected'));
    dispatch(begin);
    const error = new Error('NO');
    await calls[0]!.refuse(error);
    expect(names()).toEqual(['ToWaitingForService']);
    expect(dispatched).toContainEqual(beingServicedAsyncActions.failure(error));
    dispatch(begin);
    await calls[1]!.respond();
    expect(names()).toEqual(['ToWaitingForService', 'ToWaitingForService', 'BeingServiced']);
  });

  it('does not reload the record if another vehicle is under repair', async () => {
    const {dispatch, calls, names} = start(createVehicleForRepairLoadedAction('A'));
    dispatch(begin);
    dispatch(createVehicleForRepairLoadedAction('B'));
    await calls[0]!.respond();
    expect(names()).toEqual(['BeingServiced']);
  });
});

it('ends the repair of the stored vehicle, and shows only failures after the worker has left the card', async () => {
  const {store, dispatch, calls} = start(createVehicleForRepairLoadedAction('A', 'being_serviced'));
  dispatch(toCollectedV2AsyncAction.request());
  expect(calls[0]!.body).toEqual({vehicle_uuid: 'A'});
  dispatch(toCollectedResetAction());
  await calls[0]!.respond();
  expect(selectIsToCollectedV2Successful(store.getState())).toBe(false);

  dispatch(toCollectedV2AsyncAction.request());
  dispatch(toCollectedResetAction());
  await calls[1]!.refuse(new Error('NO'));
  expect(store.getState().failures).toMatchObject([{error: new Error('NO')}]);
});
