import {useCallback} from 'react';
import {useDispatch} from 'react-redux';

import {errorDismissedAction} from '../../rdx/failures/actions';
import {Colors} from '../../uikit/colors/Colors';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {type DisplayableError} from './errorTitleAndMessage';
import {type InfoDialogProps} from './InfoDialog';
import {useDialog} from './useDialog';
import {useFormattedError} from './useFormattedError';

/** See `useDialog` for `idPrefix`. */
export function useErrorDialog(idPrefix?: string) {
  const {show, close} = useDialog(idPrefix);
  const dispatch = useDispatch();
  const latestFormats = useLatestRef(useFormattedError());
  // If `error` is a string (a text or a message ID), the dialog uses it as both title and message.
  const showErrorDialog = useCallback(
    (error?: DisplayableError | string | null, options?: InfoDialogProps) => {
      const {formatErrorTitle, formatError} = latestFormats.current;
      show({
        titleIntlId: typeof error === 'string' ? error : formatErrorTitle(error),
        messageIntlId: typeof error === 'string' ? error : formatError(error),
        iconName: 'alert',
        iconTint: Colors.red500,
        iconBackgroundColor: Colors.red100,
        ...options,
        onButtonPress: () => {
          options?.onButtonPress?.();
          if (typeof error === 'object' && error) dispatch(errorDismissedAction(error));
        },
      });
    },
    [dispatch, latestFormats, show],
  );
  return {showErrorDialog, closeErrorDialog: close};
}
