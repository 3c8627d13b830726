import {useDispatch} from 'react-redux';

import {getErrorType} from '../../rdx/api/ErrorResponse';
import {errorDismissedAction} from '../../rdx/failures/actions';
import {ErrorDialog, type ErrorDialogProps} from './ErrorDialog';
import {type DisplayableError} from './errorTitleAndMessage';
import {useFormattedError} from './useFormattedError';

interface DismissibleErrorDialogProps extends Pick<
  ErrorDialogProps,
  'errorType' | 'buttonIntl' | 'targetName' | 'primaryButtonIntl' | 'onPrimaryButtonPress'
> {
  error?: DisplayableError | null;
  /** Must reset the error, because the dialog stays open as long as `error` is set. */
  onDismiss?: () => void;
  defaultTitleIntlId?: string;
}

export function DismissibleErrorDialog({
  error,
  onDismiss,
  defaultTitleIntlId,
  errorType,
  buttonIntl,
  ...options
}: DismissibleErrorDialogProps) {
  const dispatch = useDispatch();
  const {formatErrorTitle, formatError} = useFormattedError();
  return (
    <ErrorDialog
      {...options}
      isVisible={!!error}
      errorType={errorType ?? getErrorType(error)}
      errorTitleIntl={formatErrorTitle(error) || defaultTitleIntlId}
      errorMessageIntl={formatError(error)}
      buttonIntl={buttonIntl || $tk.actions.dismiss}
      onDialogButtonPress={() => {
        onDismiss?.();
        if (error) dispatch(errorDismissedAction(error));
      }}
    />
  );
}
