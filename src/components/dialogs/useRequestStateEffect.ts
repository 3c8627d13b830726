import {useEffect} from 'react';

import {NetworkRequestState, type RequestSlice} from '../../rdx/helpers/requestState';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {type DisplayableError} from './errorTitleAndMessage';
import {useErrorDialog} from './useErrorDialog';

interface RequestStateEffectOptions<Failure extends DisplayableError> {
  requestState: Pick<RequestSlice<unknown, unknown, Failure>, 'requestState' | 'requestError'>;
  onSuccess?: () => void;
  /** Called instead of showing the error dialog. */
  onError?: (error?: Failure | null) => void;
  onErrorDismiss?: () => void;
}

/**
 * Calls `onSuccess` or `onError` once each time a request succeeds or fails. Without `onError`, a failure opens an
 * error dialog.
 */
export function useRequestStateEffect<Failure extends DisplayableError>(
  options: RequestStateEffectOptions<Failure>,
): void {
  const {showErrorDialog} = useErrorDialog();
  const latest = useLatestRef(options);
  const {requestState} = options.requestState;

  useEffect(() => {
    const {
      onSuccess,
      onError,
      requestState: {requestError},
    } = latest.current;
    if (requestState === NetworkRequestState.SUCCESS) onSuccess?.();
    if (requestState !== NetworkRequestState.ERROR) return;
    if (onError) {
      onError(requestError);
    } else if (requestError) {
      showErrorDialog(requestError, {
        buttonIntl: $tk.actions.dismiss,
        onButtonPress: () => latest.current.onErrorDismiss?.(),
      });
    }
  }, [requestState, latest, showErrorDialog]);
}
