import {screen} from '@testing-library/react-native';

import type {BatteryReport} from '../../gen/didodoVazaz/records/BatteryReport';
import {
  createBatteryInventoryReportAsyncAction,
  loadBatteryInventoryReportsAsyncAction,
  loadMoreBatteryInventoryReportsAsyncAction,
} from '../../rdx/batteryInventory/reports/actions';
import {ReportType} from '../../rdx/batteryInventory/reports/types';
import {renderInApp} from '../../testing/renderInApp';
import {BatteryReportsListScreen} from './BatteryReportsListScreen';

it('shows a report only once, with its return, if the next page contains it again', () => {
  const makeReport = (id: number) => ({id, status: 'pending', created: 1}) as BatteryReport;
  const page = {list: [{pickup_report: makeReport(4)}], pages: {has_next_page: false}};
  renderInApp(<BatteryReportsListScreen />, {
    actions: [
      loadBatteryInventoryReportsAsyncAction.success(page),
      loadMoreBatteryInventoryReportsAsyncAction.success(page),
      createBatteryInventoryReportAsyncAction.success({
        reportType: ReportType.RETURN,
        reportId: 5,
        pickupReportId: 4,
        returnReport: makeReport(5),
      }),
    ],
  });
  expect(screen.getAllByText(/^(Pickup|Return) \(/).map(({props}) => props.children)).toEqual([
    'Pickup (4)',
    'Return (5)',
  ]);
});
