import {SearchReportReason} from '../../gen/didodoVazaz/enums/SearchReportReason';
import {renderHookInApp} from '../../testing/renderInApp';
import {createSearchReportAsyncAction, loadSearchReportsAsyncAction} from './actions';
import {selectVehicleSearchReports} from './selectors';

const vehicle_uuid = '123-456';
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
  const values = {reason: SearchReportReason.VEHICLE_NOT_FOUND, comment: 'Nothing there', photo: []};
  dispatch(createSearchReportAsyncAction.request({...values, vehicle_uuid}));
  await flushPromises();
  expect(selectVehicleSearchReports(store.getState(), vehicle_uuid)).toEqual([{comment: 'Nothing there'}]);
});
