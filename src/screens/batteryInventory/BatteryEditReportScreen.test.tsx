import {act, fireEvent, screen} from '@testing-library/react-native';

import type {BatteryReport} from '../../gen/didodoVazaz/records/BatteryReport';
import {loadBatteryInventoryReportsAsyncAction} from '../../rdx/batteryInventory/reports/actions';
import {ReportType} from '../../rdx/batteryInventory/reports/types';
import {renderInApp} from '../../testing/renderInApp';
import {BatteryEditReportScreen} from './BatteryEditReportScreen';

it('keeps and submits the input if a refresh removes the report from the list', async () => {
  const pickup_report = {id: 5, status: 'pending', version: 1, charged_batteries: 3, created: 1} as BatteryReport;
  const load = (list: {pickup_report: BatteryReport}[]) =>
    loadBatteryInventoryReportsAsyncAction.success({list, pages: {has_next_page: false}});
  const confirm = jest.fn(async () => pickup_report);
  const {dispatch} = renderInApp(<BatteryEditReportScreen />, {
    actions: [load([{pickup_report}])],
    params: {reportId: 5, reportType: ReportType.PICKUP},
    serverApi: {rentalBatteryReport: {rentalBatteryInventoryReportConfirmPickup: confirm}},
  });
  fireEvent.changeText(screen.getByDisplayValue('3'), '12');
  dispatch(load([]));
  expect(screen.getByDisplayValue('12')).toBeTruthy();
  await act(async () => fireEvent.press(screen.getByText('Submit')));
  expect(confirm).toHaveBeenCalledWith({id: 5, charged_batteries: 12, comment: null, image_ids: []});
  expect(screen.getByText('Pickup report changed')).toBeTruthy();
});
