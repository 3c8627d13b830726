import {act} from '@testing-library/react-native';

import {HttpClientError} from '../../http/HttpClientError';
import {SessionActions} from '../../session/SessionActions';
import {renderHookInApp} from '../../testing/renderInApp';
import {sparePartsActions} from '../service/spareParts/actions';

it.each<[string, () => Promise<never>]>([
  ['is still pending', () => new Promise(() => {})],
  ['has lost its response', () => Promise.reject(new HttpClientError.RequestError('cut'))],
])("adds the next worker's part if a log of the previous worker %s", async (_name, respond) => {
  const part = {item_id: 'P', item_code: 'c', item_name: 'P', item_tag: 't', quantity: 1};
  const serviceUsedSparePartReportLog = jest.fn(() => Promise.resolve({})).mockImplementationOnce(respond);
  const {dispatch} = renderHookInApp(() => {}, {
    serverApi: {
      rentalOrderCharger: {
        serviceUsedSparePartReportLog,
        // The server has processed the previous worker's log.
        serviceUsedSparePartReportGetOpen: jest
          .fn(() => Promise.resolve({report: {items: [part]}}))
          .mockResolvedValueOnce({report: {items: []}}),
      } as never,
    },
  });
  const addPart = async () => {
    const items = [{...part, difference: 1, isStale: true}];
    dispatch(sparePartsActions.logAvailableSparePart.request({vehicle_uuid: 'A', items}));
    await act(async () => {});
  };
  await addPart();
  dispatch(SessionActions.logoutAsync.success());
  await addPart();
  expect(serviceUsedSparePartReportLog).toHaveBeenLastCalledWith({vehicle_uuid: 'A', items: [{...part, quantity: 2}]});
});
