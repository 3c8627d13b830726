import {act, fireEvent, screen} from '@testing-library/react-native';

import {selectCollectionError} from '../../rdx/collection/collectVehicle/selectors';
import {setIssueReportsAction} from '../../rdx/reportIssues/actions';
import {renderInApp} from '../../testing/renderInApp';
import {ReportIssuesAndCollectConfirmScreen} from './ReportIssuesAndCollectConfirmScreen';

it('asks again after a failed report, and sends the same issues once with the new answer', async () => {
  const report = {vehicle_uuid: '123-456', vehicle_issues: [{vehicle_issue_category_id: 'motor' as const}]};
  const serviceReportIssues = jest.fn(async () => {
    await new Promise(resolve => setTimeout(resolve, 20));
    throw new Error('REFUSED');
  });
  const {store} = renderInApp(<ReportIssuesAndCollectConfirmScreen />, {
    params: {vehicleUuid: report.vehicle_uuid},
    actions: [setIssueReportsAction(report)],
    serverApi: {rentalOrderCharger: {serviceReportIssues}},
  });
  for (const answer of ['Yes', 'No']) {
    // Press twice before the next render.
    act(() => [1, 2].forEach(() => fireEvent.press(screen.getByText(answer))));
    fireEvent.press(await screen.findByText('Dismiss'));
    expect(screen.queryByText('Dismiss')).toBeNull();
    // Otherwise, the map would show the error of "Yes" again.
    expect(selectCollectionError(store.getState())).toBeUndefined();
  }
  expect(serviceReportIssues.mock.calls).toEqual([[{...report, to_collect: true}], [{...report, to_collect: false}]]);
});
