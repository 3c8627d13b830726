import {useEffect} from 'react';
import {useDispatch} from 'react-redux';

import {
  getErrorCode,
  isChargerBatterySwapSessionExpiredCode,
  isChargerDoesNotHaveActiveBatterySwapSessionCode,
  isSafetyCheckRequiredBeforeSwapCode,
} from '../../rdx/api/ErrorResponse';
import {dismissOpenBatteryCompartmentStateAction} from '../../rdx/collection/swapBattery/actions';
import {useLatest} from '../../utils/hooks/useLatest';
import {openBatteryReportsList, openPickupReportForm} from '../battery/openBatteryReports';
import type {DisplayableError} from '../dialogs/errorTitleAndMessage';
import {useDialog} from '../dialogs/useDialog';
import {useFormattedError} from '../dialogs/useFormattedError';

/** Tells that the worker has no batteries to swap, and leads to the report that helps. Gives back the error that nobody has told yet. */
export function useBatterySwapSessionErrors(error?: DisplayableError | null) {
  const dispatch = useDispatch();
  const {show} = useDialog();
  const latestFormats = useLatest(useFormattedError());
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
        // The return belongs to a pickup, which the worker chooses in the list.
        if (isExpired) openBatteryReportsList();
        else openPickupReportForm();
      },
    });
  }, [error, isSessionError, isExpired, show, dispatch, latestFormats]);
  return {filteredOpenCompartmentError: isSessionError || isSafetyCheckRequiredBeforeSwapCode(code) ? null : error};
}
