import {useEffect} from 'react';

import {useLatest} from '../../utils/hooks/useLatest';
import type {DisplayableError} from './errorTitleAndMessage';
import type {InfoDialogProps} from './InfoDialog';
import {useErrorDialog} from './useErrorDialog';

/** A dialog above all screens for an error of the store; it closes as soon as the error is gone. */
export function useStoredErrorDialog(error: DisplayableError | null | undefined, options: InfoDialogProps): void {
  const {showErrorDialog, closeErrorDialog} = useErrorDialog();
  const latest = useLatest(options);
  useEffect(() => {
    if (!error) return;
    showErrorDialog(error, {
      ...latest.current,
      onPrimaryButtonPress: () => latest.current.onPrimaryButtonPress?.(),
      onButtonPress: () => latest.current.onButtonPress?.(),
    });
    return closeErrorDialog;
    // One error may end two deeds, and each is told under its own title.
  }, [error, options.titleIntlId, latest, showErrorDialog, closeErrorDialog]);
}
