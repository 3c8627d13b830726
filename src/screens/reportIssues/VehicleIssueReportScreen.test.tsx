import {fireEvent, screen} from '@testing-library/react-native';

import type {VehicleIssueToReport} from '../../gen/didodoVazaz/records/VehicleIssueToReport';
import {loadVehicleIssuesToReportAsyncAction} from '../../rdx/reportIssues/actions';
import {renderInApp} from '../../testing/renderInApp';
import {VehicleIssueReportScreen} from './VehicleIssueReportScreen';

const makeVehicleIssue = (vehicle_issue_category_id: 'motor' | 'mudguards') =>
  ({vehicle_issue_category_id, vehicle_issue_category_name: vehicle_issue_category_id}) as VehicleIssueToReport;

it('submits only selected issues that are still listed after a reload', () => {
  const onSubmit = jest.fn();
  const {dispatch} = renderInApp(
    <VehicleIssueReportScreen vehicleUuid="123-456" reportContext="vehicle_collection" onSubmit={onSubmit} />,
  );
  const [motor, mudguards] = [makeVehicleIssue('motor'), makeVehicleIssue('mudguards')];
  dispatch(loadVehicleIssuesToReportAsyncAction.success({issues: [motor, mudguards]}));
  fireEvent.press(screen.getByText('motor'));
  fireEvent.press(screen.getByText('mudguards'));
  dispatch(loadVehicleIssuesToReportAsyncAction.success({issues: [mudguards]}));
  fireEvent.press(screen.getByText('Submit (1)'));
  expect(onSubmit).toHaveBeenCalledWith([{vehicle_issue_category_id: 'mudguards'}]);
});

it("doesn't offer the previous vehicle's issues while the list is loading", () => {
  const report_context = 'vehicle_collection';
  renderInApp(<VehicleIssueReportScreen vehicleUuid="123-456" reportContext={report_context} onSubmit={() => {}} />, {
    actions: [
      loadVehicleIssuesToReportAsyncAction.request({vehicle_uuid: '654-321', report_context}),
      loadVehicleIssuesToReportAsyncAction.success({issues: [makeVehicleIssue('motor')]}),
    ],
  });
  expect(screen.queryByText('motor')).toBeNull();
});
