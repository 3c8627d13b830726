import {act} from '@testing-library/react-native';
import type {UnknownAction} from 'redux';

import type {SparePart} from '../../../gen/didodoVazaz/records/SparePart';
import {renderHookInApp} from '../../../testing/renderInApp';
import {makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {sparePartsActions as actions} from './actions';
import {
  selectAreUsedSparePartCountsStale,
  selectAvailableSparePartsStatus,
  selectLatestUsedSparePartAction,
  selectLogAvailableSparePartError,
  selectSparePartsReportListForBulkRemove,
  selectSparePartsUsedActionsLog,
  selectSparePartsWithUsage,
} from './selectors';

const createSparePart = (id: string): SparePart => ({id, code: `C${id}`, name: `N${id}`, tag: 'T'});
const createReportItem = (id: string, quantity: number) => ({
  item_id: id,
  item_code: `C${id}`,
  item_name: `N${id}`,
  item_tag: 'T',
  quantity,
});
const sparePartsLoadedAction = actions.loadAvailableSpareParts.success({
  list: [createSparePart('P'), createSparePart('Q')],
});
const increaseUsageAction = actions.increaseUsage({id: 'P', updateImmediately: true, vehicleUuid: 'A'});

/** Starts the app with a fake backend. The test decides when each request succeeds or fails. */
function start(...before: UnknownAction[]) {
  const calls: {body: unknown; respond(data?: unknown): Promise<void>; refuse(): Promise<void>}[] = [];
  const method = (body: unknown) =>
    new Promise<never>((resolve, reject) =>
      calls.push({
        body,
        respond: data => act(async () => resolve(data as never)),
        refuse: () => act(async () => reject(new Error('NO'))),
      }),
    );
  const app = renderHookInApp(() => null, {
    actions: before,
    serverApi: {
      rentalInventory: {chargerInventoryGetAvailableList: method},
      rentalOrderCharger: {
        serviceUsedSparePartReportLog: method,
        serviceUsedSparePartReportGetOpen: method,
        serviceMissingSparePartReportBulkUpdate: method,
      },
    },
  });
  const outcomes = () =>
    app.dispatched
      .map(({type}) => type)
      .filter(type =>
        [actions.logAvailableSparePart.success.type, actions.logAvailableSparePart.failure.type].includes(type),
      );
  return {...app, calls, outcomes};
}

it('sends counts one at a time, and reports only the last result', async () => {
  const {dispatch, calls, outcomes} = start(sparePartsLoadedAction);
  [increaseUsageAction, increaseUsageAction, increaseUsageAction].forEach(dispatch);
  expect(calls).toHaveLength(1);
  for (const index of [0, 1, 2]) {
    expect(calls[index]!.body).toEqual({vehicle_uuid: 'A', items: [createReportItem('P', index + 1)]});
    expect(outcomes()).toEqual([]);
    await calls[index]!.respond();
  }
  expect(outcomes()).toEqual([actions.logAvailableSparePart.success.type]);
});

it('reports a failed count even if a later one succeeds', async () => {
  const {dispatch, calls, outcomes} = start(sparePartsLoadedAction);
  [increaseUsageAction, increaseUsageAction].forEach(dispatch);
  await calls[0]!.refuse();
  await calls[1]!.respond();
  expect(outcomes()).toEqual([actions.logAvailableSparePart.failure.type]);
});

it('still sends pending counts after the worker has left the card, and does not show errors on the next one', async () => {
  const {store, dispatch, calls} = start(sparePartsLoadedAction);
  dispatch(actions.loadOpenUsedReportList.request({vehicle_uuid: 'A'}));
  [increaseUsageAction, increaseUsageAction, actions.clearState()].forEach(dispatch);
  await calls[0]!.respond({report: {items: [createReportItem('P', 5)]}});
  await calls[1]!.refuse();
  await calls[2]!.respond();
  expect(calls[2]!.body).toEqual({vehicle_uuid: 'A', items: [createReportItem('P', 2)]});
  expect(store.getState().failures).toMatchObject([{names: ['A'], error: new Error('NO')}]);
  expect(selectLogAvailableSparePartError(store.getState())).toBeNull();
  expect(selectAreUsedSparePartCountsStale(store.getState())).toBe(true);
});

it('loads the counts of a reopened card only after pending counts have been sent', async () => {
  const {dispatch, calls} = start(sparePartsLoadedAction);
  [
    increaseUsageAction,
    increaseUsageAction,
    actions.clearState(),
    actions.loadOpenUsedReportList.request({vehicle_uuid: 'A'}),
  ].forEach(dispatch);
  await calls[0]!.respond();
  expect(calls.map(({body}) => body)).toEqual(
    [1, 2].map(count => ({vehicle_uuid: 'A', items: [createReportItem('P', count)]})),
  );
  await calls[1]!.refuse();
  expect(calls[2]!.body).toEqual({vehicle_uuid: 'A'});
});

it('shows a loading state only for the first load, and keeps the list without an error if a reload fails', async () => {
  const {store, dispatch, calls} = start();
  const load = actions.loadAvailableSpareParts.request({vehicle_model: 'dragon'});
  const isLoading = () => selectAvailableSparePartsStatus(store.getState()).isAvailableSparePartsLoading;
  dispatch(load);
  expect(isLoading()).toBe(true);
  await calls[0]!.respond({list: [createSparePart('P')]});
  dispatch(load);
  expect(isLoading()).toBe(false);
  await calls[1]!.refuse();
  expect(selectSparePartsWithUsage(store.getState())).toEqual([{...createSparePart('P'), count: 0}]);
  expect(selectAvailableSparePartsStatus(store.getState()).availableSparePartsError).toBeUndefined();
});

it('stores the last ten changes', () => {
  const {store, dispatch} = start(sparePartsLoadedAction);
  for (let index = 0; index < 10; index++) dispatch(actions.increaseUsage({id: 'P'}));
  dispatch(actions.decreaseUsage({id: 'Q'}));
  expect(selectSparePartsUsedActionsLog(store.getState())).toHaveLength(10);
  expect(selectLatestUsedSparePartAction(store.getState())).toEqual({
    action: actions.decreaseUsage({id: 'Q'}),
    item: createSparePart('Q'),
  });
});

it('submits exactly the reports that were validated', async () => {
  const {dispatch, calls} = start();
  const reports = [{items: [createReportItem('P', 3)], vehicle_handle: makeVehicleHandleForUuid('A')}];
  dispatch(actions.addOpenMissingReportsValidation.request({reports}));
  dispatch(actions.loadOpenMissingReportList.failure(new Error('DOWN')));
  await calls[0]!.respond();
  expect(calls.map(({body}) => body)).toEqual([
    {reports, with_available_sp_validation: true},
    {reports, with_available_sp_validation: false},
  ]);
});

it('removes a selected part from every report, even if the reports were reloaded after the selection', () => {
  const {store, dispatch} = start();
  const {request, success} = actions.loadOpenMissingReportList;
  const firstReport = {entity_id: '11', items: [createReportItem('P', 2), createReportItem('Q', 1)]};
  dispatch(success({reports: [firstReport]}));
  dispatch(actions.toggleSparePartItemToRemove('P'));
  dispatch(request({vehicle_handles: []}));
  dispatch(success({reports: [firstReport, {entity_id: '12', items: [createReportItem('P', 1)]}]}));
  expect(selectSparePartsReportListForBulkRemove(store.getState())).toEqual([
    {items: [createReportItem('Q', 1)], vehicle_handle: {type: 'id', value: 11}},
    {items: [], vehicle_handle: {type: 'id', value: 12}},
  ]);
});
