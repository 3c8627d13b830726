import {useCallback, useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {BottomModalWithButton} from '../../components/modals/BottomModalWithButton';
import {
  clearConfirmBatteryInventoryReportStateAction,
  confirmBatteryInventoryReportAsyncAction,
  dismissConfirmBatteryInventoryReportErrorAction,
} from '../../rdx/batteryInventory/reports/actions';
import {
  selectBatteryInventoryReport,
  selectBatteryInventoryReportConfirmError,
  selectIsBatteryInventoryReportConfirmed,
  selectIsBatteryInventoryReportConfirming,
} from '../../rdx/batteryInventory/reports/selectors';
import {type ReportKey, ReportStatus, ReportType} from '../../rdx/batteryInventory/reports/types';
import type {RootState} from '../../rdx/rootState';
import {useUnmount} from '../../utils/hooks/useUnmount';

/** Asks the worker to confirm a report, then sends the confirmation. The screen must render `dialog`. */
export function useConfirmAction() {
  const dispatch = useDispatch();
  const [target, setTarget] = useState<ReportKey | null>(null);
  const isConfirming = useSelector(selectIsBatteryInventoryReportConfirming);
  const isConfirmed = useSelector(selectIsBatteryInventoryReportConfirmed);
  const error = useSelector(selectBatteryInventoryReportConfirmError);
  // True if the report has already been confirmed, either by a colleague or by an earlier request whose response was
  // lost.
  const isSettled = useSelector((state: RootState) => {
    const report = target && selectBatteryInventoryReport(state, target.reportId, target.reportType);
    return !!report && report.status !== ReportStatus.PENDING;
  });

  useEffect(() => {
    if (!target || error || !(isConfirmed || isSettled)) return;
    setTarget(null);
    dispatch(clearConfirmBatteryInventoryReportStateAction());
  }, [target, error, isConfirmed, isSettled, dispatch]);
  useUnmount(() => dispatch(clearConfirmBatteryInventoryReportStateAction()));

  const action = useCallback((reportId: number, reportType: ReportType) => setTarget({reportId, reportType}), []);

  const intlIds = $tk.views.BatteryInventoryReportsList.confirm;
  const dialog =
    target &&
    (error ? (
      <DismissibleErrorDialog
        error={error}
        onDismiss={() => dispatch(dismissConfirmBatteryInventoryReportErrorAction())}
      />
    ) : (
      <BottomModalWithButton
        isVisible
        titleIntlId={target.reportType === ReportType.PICKUP ? intlIds.pickupTitle : intlIds.returnTitle}
        descriptionIntlId={intlIds.message}
        buttonPrimaryTitleIntl={$tk.actions.confirm}
        pending={isConfirming}
        onButtonPrimaryPress={() => {
          if (!isConfirming) dispatch(confirmBatteryInventoryReportAsyncAction.request(target));
        }}
        buttonSecondaryTitleIntl={$tk.actions.cancel}
        // Without this function, the back button leaves the screen, and the request continues.
        onButtonSecondaryPress={isConfirming ? undefined : () => setTarget(null)}
      />
    ));
  return {action, dialog};
}
