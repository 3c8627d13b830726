import {useDispatch, useSelector} from 'react-redux';

import {VehicleIssueCategoryId} from '../../gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {VehicleIssueSubcategoryId} from '../../gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {markAsBackgroundRequest} from '../../rdx/helpers/lateResponseAction';
import {clearReportIssuesStateAction, reportIssuesAsyncActions} from '../../rdx/reportIssues/actions';
import type {RootState} from '../../rdx/rootState';
import {selectShouldAllowReportIssues} from '../../rdx/vehicle/details/selectors';
import {useDialog} from '../dialogs/useDialog';

const missingBatteryIssue = {
  vehicle_issue_category_id: VehicleIssueCategoryId.BATTERY_SYSTEM,
  vehicle_issue_subcategory_id: VehicleIssueSubcategoryId.BATTERY_MISSING,
};

/** Returns a function that reports a missing battery. Returns undefined if the vehicle's state isn't "operational". */
export function useReportMissingBattery({vehicle_id, uuid}: VehicleDetailsRecord): (() => void) | undefined {
  const dispatch = useDispatch();
  const {show} = useDialog();
  const isAllowed = useSelector((state: RootState) => selectShouldAllowReportIssues(state, vehicle_id));
  if (!isAllowed) return undefined;
  return () =>
    show({
      titleIntlId: $tk.views.VehicleCard.missingBatteryConfirmTitle,
      messageIntlId: $tk.views.VehicleCard.missingBatteryConfirmMessage,
      primaryButtonIntl: $tk.actions.confirm,
      onPrimaryButtonPress() {
        if (!uuid) return;
        const report = {vehicle_uuid: uuid, vehicle_issues: [missingBatteryIssue], to_collect: false};
        // Send the report in the background. The card doesn't show the result, and the request must not interfere with
        // the screens for reporting issues.
        dispatch(markAsBackgroundRequest(reportIssuesAsyncActions.request(report), clearReportIssuesStateAction));
      },
      buttonIntl: $tk.actions.cancel,
    });
}
