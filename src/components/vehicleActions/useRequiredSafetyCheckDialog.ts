import {useEffect} from 'react';

import {getErrorCode} from '../../rdx/api/ErrorResponse';
import {useLatest} from '../../utils/hooks/useLatest';
import type {ReadableError} from '../dialogs/getErrorTexts';
import {useDialog} from '../dialogs/useDialog';
import {useFormattedError} from '../dialogs/useFormattedError';

interface RequiredSafetyCheckOptions {
  error?: ReadableError | null;
  dismissError: () => void;
  shouldShowDialog: (code?: number) => boolean;
}

/** Tells that the vehicle must be checked before the worker can go on with it. */
export function useRequiredSafetyCheckDialog({
  error,
  dismissError,
  shouldShowDialog,
}: RequiredSafetyCheckOptions): void {
  const {show} = useDialog();
  const latest = useLatest({...useFormattedError(), dismissError, shouldShowDialog});
  useEffect(() => {
    const {formatErrorTitle, formatError} = latest.current;
    if (!error || !latest.current.shouldShowDialog(getErrorCode(error))) return;
    show({
      titleIntlId: formatErrorTitle(error),
      messageIntlId: formatError(error),
      buttonIntl: $tk.actions.cancel,
      onButtonPress: () => latest.current.dismissError(),
    });
  }, [error, show, latest]);
}
