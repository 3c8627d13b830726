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
import type {ReadableError} from '../dialogs/getErrorTexts';
import {useDialog} from '../dialogs/useDialog';
import {useFormattedError} from '../dialogs/useFormattedError';

/** Tells that the worker has no batteries to swap. Gives back the error that nobody has told yet. */
export function useBatterySwapSessionErrors(error?: ReadableError | null) {
  const dispatch = useDispatch();
  const {show} = useDialog();
  const latestFormats = useLatest(useFormattedError());
  const code = getErrorCode(error);
  const isSessionError =
    isChargerDoesNotHaveActiveBatterySwapSessionCode(code) || isChargerBatterySwapSessionExpiredCode(code);
  useEffect(() => {
    if (!isSessionError) return;
    const {formatErrorTitle, formatError} = latestFormats.current;
    show({
      titleIntlId: formatErrorTitle(error),
      messageIntlId: formatError(error),
      buttonIntl: $tk.actions.dismiss,
      onButtonPress: () => dispatch(dismissOpenBatteryCompartmentStateAction()),
    });
  }, [error, isSessionError, show, dispatch, latestFormats]);
  return {filteredOpenCompartmentError: isSessionError || isSafetyCheckRequiredBeforeSwapCode(code) ? null : error};
}
