import {navigationService} from '../../app/navigation/navigationService';
import {SearchReportReason} from '../../gen/didodoVazaz/enums/SearchReportReason';
import {HttpClientError} from '../../http/HttpClientError';
import {renderHookInApp} from '../../testing/renderInApp';
import {
  clearCreateSearchReportStateAction,
  createSearchReportAsyncAction,
  loadSearchReportsAsyncAction,
} from './actions';
import {selectVehicleSearchReports} from './selectors';

const vehicle_uuid = '123-456';
const values = {reason: SearchReportReason.VEHICLE_NOT_FOUND, comment: 'Nothing there', photo: []};
const flushPromises = () => new Promise(resolve => setTimeout(resolve));

it('adds a new report to the list behind the form', async () => {
  const reports: object[] = [];
  const {store, dispatch} = renderHookInApp(() => null, {
    serverApi: {
      rentalOrderCharger: {
        searchReportGetList: async () => ({reports: [...reports]}) as never,
        searchReportCreate: async ({comment}) => void reports.push({comment}) as never,
      },
    },
  });
  dispatch(loadSearchReportsAsyncAction.request({vehicle_uuid}));
  await flushPromises();
  dispatch(createSearchReportAsyncAction.request({...values, vehicle_uuid}));
  await flushPromises();
  expect(selectVehicleSearchReports(store.getState(), vehicle_uuid)).toEqual([{comment: 'Nothing there'}]);
});

it('files a report once after a lost response, even if the worker has seen an equal one about another vehicle', async () => {
  jest.spyOn(navigationService, 'getOpenRouteNames').mockReturnValue(['VehicleTaskDetailsScreen']);
  const reports: Record<string, unknown>[] = [{...values, id: 1, vehicle_uuid: '999-999'}];
  const {dispatch} = renderHookInApp(() => null, {
    serverApi: {
      rentalOrderCharger: {
        searchReportGetList: async query =>
          ({reports: reports.filter(report => report.vehicle_uuid === query.vehicle_uuid)}) as never,
        searchReportCreate: async ({type: reason, ...report}) => {
          reports.push({...report, id: reports.length + 1, reason});
          throw new HttpClientError.RequestError('LOST');
        },
      },
    },
  });
  for (const action of [
    createSearchReportAsyncAction.request({...values, vehicle_uuid}),
    clearCreateSearchReportStateAction(),
    loadSearchReportsAsyncAction.request({vehicle_uuid: '999-999'}),
    clearCreateSearchReportStateAction(),
    createSearchReportAsyncAction.request({...values, vehicle_uuid}),
  ]) {
    dispatch(action);
    await flushPromises();
  }
  expect(reports).toHaveLength(2);
});
