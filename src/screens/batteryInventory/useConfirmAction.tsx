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
  selectBatteryInventoryReportConfirmError,
  selectIsBatteryInventoryReportConfirmed,
  selectIsBatteryInventoryReportConfirming,
} from '../../rdx/batteryInventory/reports/selectors';
import {type ReportKey, ReportType} from '../../rdx/batteryInventory/reports/types';
import {useSubmitOnce} from '../../utils/hooks/useSubmitOnce';
import {useUnmount} from '../../utils/hooks/useUnmount';

/** Asks before it confirms a report as it stands. The screen draws `dialog`. */
export function useConfirmAction() {
  const dispatch = useDispatch();
  const [target, setTarget] = useState<ReportKey | null>(null);
  const isConfirming = useSelector(selectIsBatteryInventoryReportConfirming);
  const isConfirmed = useSelector(selectIsBatteryInventoryReportConfirmed);
  const error = useSelector(selectBatteryInventoryReportConfirmError);
  const {submitOnce, allowAgain, isSubmitted} = useSubmitOnce((key: ReportKey) =>
    dispatch(confirmBatteryInventoryReportAsyncAction.request(key)),
  );

  useEffect(() => {
    if (!target || !isConfirmed) return;
    setTarget(null);
    allowAgain();
    dispatch(clearConfirmBatteryInventoryReportStateAction());
  }, [target, isConfirmed, allowAgain, dispatch]);
  useUnmount(() => dispatch(clearConfirmBatteryInventoryReportStateAction()));

  const action = useCallback((reportId: number, reportType: ReportType) => setTarget({reportId, reportType}), []);

  const texts = $tk.views.BatteryInventoryReportsList.confirm;
  const dialog =
    target &&
    (error ? (
      <DismissibleErrorDialog
        error={error}
        onDismiss={() => {
          dispatch(dismissConfirmBatteryInventoryReportErrorAction());
          allowAgain();
        }}
      />
    ) : (
      <BottomModalWithButton
        isVisible
        titleIntlId={target.reportType === ReportType.PICKUP ? texts.pickupTitle : texts.returnTitle}
        descriptionIntlId={texts.message}
        buttonPrimaryTitleIntl={$tk.actions.confirm}
        pending={isConfirming}
        onButtonPrimaryPress={() => submitOnce(target)}
        buttonSecondaryTitleIntl={$tk.actions.cancel}
        onButtonSecondaryPress={() => {
          if (!isSubmitted()) setTarget(null);
        }}
      />
    ));
  return {action, dialog};
}
