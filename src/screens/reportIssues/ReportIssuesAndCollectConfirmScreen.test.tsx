import {fireEvent, screen} from '@testing-library/react-native';

import {selectCollectionError} from '../../rdx/collection/collectVehicle/selectors';
import {confirmIssuesReportAction, setIssueReportsAction} from '../../rdx/reportIssues/actions';
import {renderInApp} from '../../testing/renderInApp';
import {ReportIssuesAndCollectConfirmScreen} from './ReportIssuesAndCollectConfirmScreen';

it('asks again after a failed report, and sends the same issues with the new answer', async () => {
  const report = {vehicle_uuid: '123-456', vehicle_issues: [{vehicle_issue_category_id: 'motor' as const}]};
  const serviceReportIssues = jest.fn(async () => {
    throw new Error('REFUSED');
  });
  const {store, dispatch} = renderInApp(<ReportIssuesAndCollectConfirmScreen />, {
    params: {vehicleUuid: report.vehicle_uuid},
    actions: [setIssueReportsAction(report)],
    serverApi: {rentalOrderCharger: {serviceReportIssues}},
  });
  for (const to_collect of [true, false]) {
    dispatch(confirmIssuesReportAction({vehicle_uuid: report.vehicle_uuid, to_collect}));
    fireEvent.press(await screen.findByText('Dismiss'));
    expect(screen.queryByText('Dismiss')).toBeNull();
    // Otherwise, the map would show the error of "Yes" again.
    expect(selectCollectionError(store.getState())).toBeUndefined();
  }
  expect(serviceReportIssues.mock.calls).toEqual([[{...report, to_collect: true}], [{...report, to_collect: false}]]);
});
