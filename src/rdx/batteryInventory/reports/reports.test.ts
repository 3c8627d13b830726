import {applyMiddleware, legacy_createStore as createStore, type Middleware, type UnknownAction} from 'redux';

import {navigationService} from '../../../app/navigation/navigationService';
import {ChargerType} from '../../../gen/didodoVazaz/enums/ChargerType';
import type {BatteryReport, BatteryReportPair} from '../../../gen/didodoVazaz/records/BatteryReport';
import type {UserProfile} from '../../../gen/didodoVazaz/records/UserProfile';
import {HttpClientError} from '../../../http/HttpClientError';
import {selectFirstFailure} from '../../failures/selectors';
import {getUserProfileAsyncAction} from '../../profile/actions';
import {rootReducer} from '../../rootReducer';
import {createEpicMiddleware} from '../../store/createEpicMiddleware';
import {
  clearCreateBatteryInventoryReportStateAction,
  confirmBatteryInventoryReportAsyncAction,
  createBatteryInventoryReportAsyncAction,
  dismissCreateBatteryInventoryReportErrorAction,
  editBatteryInventoryReportAsyncAction,
  loadBatteryInventoryReportsAsyncAction,
  loadMoreBatteryInventoryReportsAsyncAction,
} from './actions';
import {batteryInventoryReportsEpic} from './epics';
import {
  selectBatteryInventoryReport,
  selectBatteryInventoryReportConfirmError,
  selectBatteryInventoryReportCreateError,
  selectBatteryInventoryReports,
  selectBatteryInventoryReportsPages,
  selectIsBatteryInventoryReportCreated,
  selectIsPickupReportModerationAllowed,
} from './selectors';
import {ReportType} from './types';

const makeReport = (id: number, fields: Partial<BatteryReport> = {}): BatteryReport => ({
  id,
  status: 'pending',
  version: 1,
  initiator_id: 101,
  created: 1_750_000_000,
  charged_batteries: 10,
  comment: 'stored',
  ...fields,
});
const makeReportsPage = (...ids: number[]) => ({
  list: ids.map((id): BatteryReportPair => ({pickup_report: makeReport(id)})),
  pages: {has_next_page: true},
});

const batteryReportApiMock = {
  rentalBatteryInventoryReportGetPaginatedList: jest.fn(),
  rentalBatteryInventoryReportImageUpload: jest.fn(),
  rentalBatteryInventoryReportAddPickup: jest.fn(),
  rentalBatteryInventoryReportAddReturn: jest.fn(),
  rentalBatteryInventoryReportConfirmPickup: jest.fn(),
  rentalBatteryInventoryReportConfirmReturn: jest.fn(),
};

function makeStore() {
  const epics = createEpicMiddleware({dependencies: {serverApi: {rentalBatteryReport: batteryReportApiMock}}} as never);
  const store = createStore(rootReducer, applyMiddleware(epics as Middleware));
  epics.run(batteryInventoryReportsEpic as never);
  return store;
}

const flushPromises = () => new Promise(resolve => setTimeout(resolve));
const loadReportsAsyncAction = loadBatteryInventoryReportsAsyncAction;
const loadMore = loadMoreBatteryInventoryReportsAsyncAction;
const create = createBatteryInventoryReportAsyncAction;
const photos = ['a', 'b', 'c'].map(name => ({uri: `/${name}.jpg`, fileName: name}));

beforeEach(() => {
  jest.resetAllMocks();
  batteryReportApiMock.rentalBatteryInventoryReportImageUpload.mockImplementation(async ({file}) => ({
    image_id: `id of ${file.name}`,
  }));
});

it('ignores a pending page after the list was reloaded', async () => {
  const {dispatch, getState} = makeStore();
  const resolvers: ((page: object) => void)[] = [];
  batteryReportApiMock.rentalBatteryInventoryReportGetPaginatedList.mockImplementation(
    () => new Promise(done => resolvers.push(done)),
  );
  dispatch(loadReportsAsyncAction.success(makeReportsPage(9, 8)));
  dispatch(loadMore.success(makeReportsPage(7)));
  dispatch(loadMore.request());
  dispatch(loadReportsAsyncAction.request());
  resolvers[1]!(makeReportsPage(10, 9));
  await flushPromises();
  resolvers[0]!(makeReportsPage(6));
  await flushPromises();
  expect(batteryReportApiMock.rentalBatteryInventoryReportGetPaginatedList.mock.calls).toEqual([
    [{page: 3, items_per_page: 10}],
    [{page: 1, items_per_page: 10}],
  ]);
  expect(selectBatteryInventoryReports(getState())?.map(({pickup_report}) => pickup_report.id)).toEqual([10, 9]);
  expect(selectBatteryInventoryReportsPages(getState())).toBe(1);
});

it('loads the list again if a report is created in the meantime', async () => {
  const {dispatch, getState} = makeStore();
  batteryReportApiMock.rentalBatteryInventoryReportGetPaginatedList
    .mockResolvedValueOnce(makeReportsPage(4))
    .mockResolvedValue(makeReportsPage(5, 4));
  dispatch(loadReportsAsyncAction.request());
  dispatch(create.success({reportType: ReportType.PICKUP, reportId: 5, pickupReport: makeReport(5)}));
  await flushPromises();
  expect(selectBatteryInventoryReports(getState())?.map(({pickup_report}) => pickup_report.id)).toEqual([5, 4]);
});

describe('when the worker leaves the form during the request', () => {
  const request = create.request({reportType: ReportType.PICKUP, data: {charged_batteries: 1, photos: []}});

  it('adds the report to the list without showing a success message', async () => {
    const {dispatch, getState} = makeStore();
    batteryReportApiMock.rentalBatteryInventoryReportAddPickup.mockResolvedValue(makeReport(5));
    dispatch(loadReportsAsyncAction.success(makeReportsPage(4)));
    dispatch(request);
    dispatch(clearCreateBatteryInventoryReportStateAction());
    await flushPromises();
    expect(selectBatteryInventoryReports(getState())?.map(({pickup_report}) => pickup_report.id)).toEqual([5, 4]);
    expect(selectIsBatteryInventoryReportCreated(getState())).toBe(false);
  });

  it('shows the error in a global dialog, and not on the next form', async () => {
    const {dispatch, getState} = makeStore();
    batteryReportApiMock.rentalBatteryInventoryReportAddPickup.mockRejectedValue(new Error('offline'));
    dispatch(request);
    dispatch(clearCreateBatteryInventoryReportStateAction());
    await flushPromises();
    expect(selectBatteryInventoryReportCreateError(getState())).toBeNull();
    expect(selectFirstFailure(getState())?.titleIntlId).toBe($tk.actions.createReport);
  });
});

describe('when the worker files a pickup report again in a new form', () => {
  const {rentalBatteryInventoryReportAddPickup: add, rentalBatteryInventoryReportGetPaginatedList: getList} =
    batteryReportApiMock;
  const makeRequest = (comment = 'x', charged_batteries = 10) =>
    create.request({
      reportType: ReportType.PICKUP,
      data: {charged_batteries, comment, photos: [{uri: `/${Math.random()}.jpg`, fileName: 'a'}]},
    });
  const openOrCloseForm = clearCreateBatteryInventoryReportStateAction();

  /** Starts the first request in a form, and opens the next form before the response arrives. */
  async function start() {
    const store = makeStore();
    store.dispatch(getUserProfileAsyncAction.success({profile: {id: 101} as UserProfile}));
    const responses: {resolve: (report: BatteryReport) => void; reject: (error: Error) => void}[] = [];
    add.mockImplementation(() => new Promise((resolve, reject) => responses.push({resolve, reject})));
    getList.mockResolvedValue(makeReportsPage());
    store.dispatch(makeRequest());
    await flushPromises();
    store.dispatch(openOrCloseForm);
    store.dispatch(openOrCloseForm);
    return {...store, first: responses[0]!};
  }

  const lost = new HttpClientError.RequestError('LOST');
  describe.each(['before', 'after'])('and the first response arrives %s the second request', when => {
    it.each([
      ['succeeded', undefined, [5], 1],
      ['was processed, but its response was lost', lost, [5], 1],
      ['was lost before it was processed', lost, [], 2],
      ['was rejected', new Error('REJECTED'), [], 2],
    ])('files one report if the first request %s', async (_what, error, stored, requests) => {
      const {dispatch, first} = await start();
      if (when === 'after') dispatch(makeRequest());
      await flushPromises();
      getList.mockResolvedValue(makeReportsPage(...stored));
      if (error) first.reject(error);
      else first.resolve(makeReport(5));
      await flushPromises();
      if (when === 'before') dispatch(makeRequest());
      await flushPromises();
      expect(add).toHaveBeenCalledTimes(requests);
    });
  });

  it('finds the first report even if the response to a different one was lost in the meantime', async () => {
    const {dispatch, first} = await start();
    getList.mockResolvedValue(makeReportsPage(5));
    add.mockRejectedValue(lost);
    dispatch(makeRequest('x', 3));
    await flushPromises();
    first.reject(lost);
    await flushPromises();
    dispatch(makeRequest());
    await flushPromises();
    expect(add).toHaveBeenCalledTimes(2);
  });

  it('files two if the worker could see the first one in the list, or if they differ', async () => {
    const {dispatch, first} = await start();
    dispatch(makeRequest('y'));
    await flushPromises();
    expect(add).toHaveBeenCalledTimes(2);
    first.resolve(makeReport(5));
    await flushPromises();
    dispatch(openOrCloseForm);
    await flushPromises();
    dispatch(makeRequest());
    await flushPromises();
    expect(add).toHaveBeenCalledTimes(3);
  });

  describe('and the first one was stored, but its response was lost', () => {
    afterEach(() => jest.restoreAllMocks());

    const loadList = loadReportsAsyncAction.request();
    const screen = 'BatteryInventoryReportsListScreen';
    it.each<[filed: number, when: string, actions: UnknownAction[], options?: {screen?: string; minutes?: number}]>([
      [1, 'the worker has only been on the map', [openOrCloseForm, loadList]],
      [1, 'the worker has filed a different one', [openOrCloseForm, makeRequest('x', 3)]],
      [
        1,
        'the list does not show it yet',
        [openOrCloseForm, loadReportsAsyncAction.success(makeReportsPage())],
        {screen},
      ],
      [2, 'the worker has seen it in the list', [openOrCloseForm, loadList], {screen}],
      [2, 'its form has found it', [loadList]],
      [2, 'the next form has found it', [openOrCloseForm, makeRequest()]],
      [2, 'more than ten minutes have passed', [openOrCloseForm], {minutes: 11}],
    ])(
      'files %i if %s',
      async (filed, _when, actions, {screen: openScreen = 'CollectionMapScreen', minutes = 0} = {}) => {
        const {dispatch} = makeStore();
        const dispatchAll = async (...all: UnknownAction[]) => {
          for (const action of all) {
            dispatch(action);
            await flushPromises();
          }
        };
        const stored: BatteryReport[] = [];
        getList.mockImplementation(async () => ({
          list: stored.map(pickup_report => ({pickup_report})),
          pages: {has_next_page: false},
        }));
        add.mockImplementation(async ({charged_batteries}) => {
          stored.push(makeReport(stored.length, {charged_batteries}));
          if (stored.length === 1) throw lost;
          return stored.at(-1);
        });
        jest.spyOn(navigationService, 'getOpenRouteNames').mockReturnValue([openScreen]);
        await dispatchAll(
          getUserProfileAsyncAction.success({profile: {id: 101} as UserProfile}),
          openOrCloseForm,
          makeRequest(),
          dismissCreateBatteryInventoryReportErrorAction(),
          ...actions,
        );
        jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
        await dispatchAll(openOrCloseForm, makeRequest());
        expect(stored.filter(({charged_batteries}) => charged_batteries === 10)).toHaveLength(filed);
      },
    );
  });
});

it('files a report again after a lost response if the server rejects the request for the list', async () => {
  const {dispatch, getState} = makeStore();
  batteryReportApiMock.rentalBatteryInventoryReportGetPaginatedList.mockRejectedValue(new Error('REJECTED'));
  batteryReportApiMock.rentalBatteryInventoryReportAddPickup
    .mockRejectedValueOnce(new HttpClientError.RequestError('LOST'))
    .mockResolvedValue(makeReport(5));
  for (const isCreated of [false, true]) {
    dispatch(create.request({reportType: ReportType.PICKUP, data: {charged_batteries: 1, photos: []}}));
    await flushPromises();
    expect(selectIsBatteryInventoryReportCreated(getState())).toBe(isCreated);
  }
});

it('files a return report with its photo IDs in order, and attaches it to its pickup report', async () => {
  const {dispatch, getState} = makeStore();
  batteryReportApiMock.rentalBatteryInventoryReportAddReturn.mockResolvedValue(makeReport(6));
  dispatch(loadReportsAsyncAction.success(makeReportsPage(5, 4)));
  dispatch(
    create.request({
      reportType: ReportType.RETURN,
      pickupReportId: 4,
      data: {discharged_batteries: 3, comment: '', photos},
    }),
  );
  await flushPromises();
  expect(batteryReportApiMock.rentalBatteryInventoryReportAddReturn).toHaveBeenCalledWith({
    charged_batteries: 0,
    discharged_batteries: 3,
    damaged_batteries: 0,
    comment: null,
    image_ids: ['id of a', 'id of b', 'id of c'],
    pickup_report_id: 4,
  });
  expect(selectBatteryInventoryReports(getState())?.map(({return_report}) => return_report?.id)).toEqual([
    undefined,
    6,
  ]);
});

it('files the return of an older pickup only once if the response is lost', async () => {
  const {dispatch, getState} = makeStore();
  const pair: BatteryReportPair = {pickup_report: makeReport(4)};
  const {rentalBatteryInventoryReportAddReturn: add, rentalBatteryInventoryReportGetPaginatedList: getList} =
    batteryReportApiMock;
  getList.mockImplementation(async ({page}) =>
    page === 1 ? makeReportsPage(20) : {list: [{...pair}], pages: {has_next_page: false}},
  );
  add.mockImplementation(async () => {
    pair.return_report = makeReport(6);
    throw new HttpClientError.RequestError('LOST');
  });
  dispatch(getUserProfileAsyncAction.success({profile: {id: 101} as UserProfile}));
  for (const isCreated of [false, true]) {
    dispatch(
      create.request({reportType: ReportType.RETURN, pickupReportId: 4, data: {charged_batteries: 10, photos: []}}),
    );
    await flushPromises();
    expect(selectIsBatteryInventoryReportCreated(getState())).toBe(isCreated);
  }
  expect(add).toHaveBeenCalledTimes(1);
});

it('uploads photos one at a time, and does not file the report if an upload fails', async () => {
  const {dispatch, getState} = makeStore();
  const lost = new Error('lost');
  batteryReportApiMock.rentalBatteryInventoryReportImageUpload
    .mockResolvedValueOnce({image_id: 1})
    .mockRejectedValueOnce(lost);
  dispatch(create.request({reportType: ReportType.PICKUP, data: {charged_batteries: 1, photos}}));
  await flushPromises();
  expect(batteryReportApiMock.rentalBatteryInventoryReportImageUpload).toHaveBeenCalledTimes(2);
  expect(batteryReportApiMock.rentalBatteryInventoryReportAddPickup).not.toHaveBeenCalled();
  expect(selectBatteryInventoryReportCreateError(getState())).toBe(lost);
});

describe('reviewing a report', () => {
  const stored = makeReport(5, {charged_batteries: 2, discharged_batteries: 8});
  const list = [{pickup_report: makeReport(4), return_report: stored}];
  const key = {reportId: 5, reportType: ReportType.RETURN};
  const unchanged = {id: 5, charged_batteries: 2, discharged_batteries: 8, damaged_batteries: 0, comment: 'stored'};

  it.each([
    ['the stored values', confirmBatteryInventoryReportAsyncAction.request(key), unchanged],
    [
      'a count of 0 and an empty comment',
      editBatteryInventoryReportAsyncAction.request({...key, data: {charged_batteries: 0, comment: '', photos: []}}),
      {...unchanged, charged_batteries: 0, comment: ''},
    ],
  ])('sends %s', async (_what, request, body) => {
    const {dispatch, getState} = makeStore();
    batteryReportApiMock.rentalBatteryInventoryReportConfirmReturn.mockResolvedValue({
      ...stored,
      status: 'confirmed',
      version: 2,
    });
    dispatch(loadReportsAsyncAction.success({list, pages: {has_next_page: false}}));
    dispatch(request);
    await flushPromises();
    expect(batteryReportApiMock.rentalBatteryInventoryReportConfirmReturn.mock.calls).toEqual([
      [{...body, image_ids: []}],
    ]);
    expect(selectBatteryInventoryReport(getState(), 5, ReportType.RETURN)?.status).toBe('updated');
  });

  it('fails if the report is not in the list', async () => {
    const {dispatch, getState} = makeStore();
    dispatch(confirmBatteryInventoryReportAsyncAction.request(key));
    await flushPromises();
    expect(selectBatteryInventoryReportConfirmError(getState())?.message).toBe('Report not found');
  });

  it.each<[ChargerType, Partial<BatteryReport>, boolean]>([
    [ChargerType.ADMIN, {}, true],
    [ChargerType.MECHANIC, {}, true],
    [ChargerType.CONTRACTOR, {}, false],
    [ChargerType.ADMIN, {initiator_id: 7}, false],
    [ChargerType.ADMIN, {status: 'confirmed'}, false],
  ])('is possible for user 7 with role %s and a report with %j: %s', (role, fields, expected) => {
    const {dispatch, getState} = makeStore();
    dispatch(getUserProfileAsyncAction.success({profile: {id: 7, roles: [role]} as UserProfile}));
    dispatch(
      loadReportsAsyncAction.success({list: [{pickup_report: makeReport(1, fields)}], pages: {has_next_page: false}}),
    );
    const [item] = selectBatteryInventoryReports(getState())!;
    expect(selectIsPickupReportModerationAllowed(getState(), item!)).toBe(expected);
  });
});
