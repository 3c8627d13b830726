import {act, fireEvent, screen} from '@testing-library/react-native';

import {updateLicensePlate} from '../../rdx/collection/licensePlateReplacement/actions';
import {markAsBackgroundRequest} from '../../rdx/helpers/lateResponseAction';
import {
  clearReportIssuesStateAction,
  reportIssuesAsyncActions,
  setIssueReportsAction,
  setVehicleToReportIssuesAction,
} from '../../rdx/reportIssues/actions';
import {selectIsVehicleIssuesReportInProgress} from '../../rdx/reportIssues/selectors';
import {renderInApp} from '../../testing/renderInApp';
import {LateFailureDialog} from './LateFailureDialog';

const getDialogTitleAndMessage = () =>
  [$tid.components.Dialog.title, $tid.components.Dialog.message].map(
    id => screen.queryByTestId(id)?.props.children as unknown,
  );

it('shows late failures one by one, each with its vehicle', async () => {
  const rejectFunctions: ((error: Error) => void)[] = [];
  const rejectLater = () => new Promise<never>((_, reject) => rejectFunctions.push(reject));
  const {store, dispatch} = renderInApp(<LateFailureDialog />, {
    // The worker has already started a new report for vehicle B. This must not change which vehicles the errors name.
    actions: [
      setVehicleToReportIssuesAction({vehicle_uuid: 'B'}),
      setIssueReportsAction({vehicle_uuid: 'B', vehicle_issues: [{vehicle_issue_category_id: 'motor'}]}),
    ],
    serverApi: {rentalOrderCharger: {vehicleReplaceLicencePlate: rejectLater, serviceReportIssues: rejectLater}},
  });
  dispatch(updateLicensePlate.request({vehicleUuid: 'A', licensePlate: 'QR77'}));
  for (const vehicle_uuid of ['B', 'C']) {
    const report = reportIssuesAsyncActions.request({vehicle_uuid, vehicle_issues: [], to_collect: false});
    dispatch(markAsBackgroundRequest(report, clearReportIssuesStateAction));
  }
  expect(selectIsVehicleIssuesReportInProgress(store.getState())).toBe(false);
  for (const [index, rejectRequest] of rejectFunctions.entries())
    await act(async () => rejectRequest(new Error(`No ${index}`)));

  const shownDialogs = [];
  while (screen.queryByText('Dismiss')) {
    shownDialogs.push(getDialogTitleAndMessage());
    fireEvent.press(screen.getByText('Dismiss'));
  }
  expect(shownDialogs).toEqual([
    ['Change license plate (A)', 'No 0'],
    ['Report missing battery (B)', 'No 1'],
    ['Report missing battery (C)', 'No 2'],
  ]);
});
