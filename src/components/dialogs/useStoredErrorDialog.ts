import {useEffect, useId} from 'react';

import {useLatestRef} from '../../utils/hooks/useLatestRef';
import type {DisplayableError} from './errorTitleAndMessage';
import type {InfoDialogProps} from './InfoDialog';
import {useErrorDialog} from './useErrorDialog';

/** Shows a dialog on top of all screens as long as the store contains the error. */
export function useStoredErrorDialog(error: DisplayableError | null | undefined, options: InfoDialogProps): void {
  // Two requests can fail with the same text. Show both dialogs, because dismissing each one resets a different error.
  const {showErrorDialog, closeErrorDialog} = useErrorDialog(useId());
  const latest = useLatestRef(options);
  useEffect(() => {
    if (!error) return;
    showErrorDialog(error, {
      ...latest.current,
      onPrimaryButtonPress: () => latest.current.onPrimaryButtonPress?.(),
      onButtonPress: () => latest.current.onButtonPress?.(),
    });
    return closeErrorDialog;
    // Two requests can fail with the same error object, but their dialogs have different titles. Depend on the title as
    // well, so that both dialogs appear.
  }, [error, options.titleIntlId, latest, showErrorDialog, closeErrorDialog]);
}
