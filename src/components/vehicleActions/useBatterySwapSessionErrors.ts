import {useEffect} from 'react';
import {useDispatch} from 'react-redux';

import {
  getErrorCode,
  isChargerBatterySwapSessionExpiredCode,
  isChargerDoesNotHaveActiveBatterySwapSessionCode,
  isSafetyCheckRequiredBeforeSwapCode,
} from '../../rdx/api/ErrorResponse';
import {dismissOpenBatteryCompartmentStateAction} from '../../rdx/collection/swapBattery/actions';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {openBatteryReportList, openPickupReportForm} from '../battery/openBatteryReports';
import type {DisplayableError} from '../dialogs/errorTitleAndMessage';
import {useDialog} from '../dialogs/useDialog';
import {useFormattedError} from '../dialogs/useFormattedError';

/**
 * If the worker has no active battery swap session, shows a dialog with a button for filing the required battery
 * report. Returns all other errors, except for a missing safety check, which `useRequiredSafetyCheckDialog` handles.
 */
export function useBatterySwapSessionErrors(error?: DisplayableError | null) {
  const dispatch = useDispatch();
  const {show} = useDialog();
  const latestFormats = useLatestRef(useFormattedError());
  const code = getErrorCode(error);
  const isExpired = isChargerBatterySwapSessionExpiredCode(code);
  const isSessionError = isExpired || isChargerDoesNotHaveActiveBatterySwapSessionCode(code);
  useEffect(() => {
    if (!isSessionError) return;
    const {formatErrorTitle, formatError} = latestFormats.current;
    show({
      titleIntlId: formatErrorTitle(error),
      messageIntlId: formatError(error),
      primaryButtonIntl: $tk.actions.createReport,
      primaryButtonIconName: isExpired ? 'task-collect' : 'task-deploy',
      onPrimaryButtonPress: () => {
        dispatch(dismissOpenBatteryCompartmentStateAction());
        // An expired session needs a return report. To file one, the worker has to select the matching pickup report in
        // the list.
        if (isExpired) openBatteryReportList();
        else openPickupReportForm();
      },
    });
  }, [error, isSessionError, isExpired, show, dispatch, latestFormats]);
  return {filteredOpenCompartmentError: isSessionError || isSafetyCheckRequiredBeforeSwapCode(code) ? null : error};
}
