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
