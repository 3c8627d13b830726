import {useCallback} from 'react';

import {Colors} from '../../uikit/colors/Colors';
import {useLatest} from '../../utils/hooks/useLatest';
import {type ReadableError} from './getErrorTexts';
import {type InfoDialogProps} from './InfoDialog';
import {useDialog} from './useDialog';
import {useFormattedError} from './useFormattedError';

export function useErrorDialog() {
  const {show, close} = useDialog();
  const latestFormats = useLatest(useFormattedError());
  // A text or message id in place of an error is both title and message.
  const showErrorDialog = useCallback(
    (error?: ReadableError | string | null, options?: InfoDialogProps) => {
      const {formatErrorTitle, formatError} = latestFormats.current;
      show({
        titleIntlId: typeof error === 'string' ? error : formatErrorTitle(error),
        messageIntlId: typeof error === 'string' ? error : formatError(error),
        iconName: 'alert',
        iconTint: Colors.red500,
        iconBackgroundColor: Colors.red100,
        ...options,
      });
    },
    [latestFormats, show],
  );
  return {showErrorDialog, closeErrorDialog: close};
}
