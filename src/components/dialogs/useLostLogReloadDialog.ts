import {useEffect, useState} from 'react';

import {isAnswerLost} from '../../http/isAnswerLost';
import {useStoredErrorDialog} from './useStoredErrorDialog';

interface LostLogReload {
  /** Until it is dismissed. */
  logError?: Error | null;
  /** Nothing has made the counts old since they were loaded. */
  isLoaded: boolean;
  loadError?: Error | null;
  reload: () => void;
}

/**
 * Counts that fail to load anew stay on the screen without a word, but not after a log whose answer was lost: they may
 * be wrong then. Gives whether they are in such doubt.
 */
export function useLostLogReloadDialog({logError, isLoaded, loadError, reload}: LostLogReload): boolean {
  const [isInDoubt, setIsInDoubt] = useState(false);
  useEffect(() => {
    if (isAnswerLost(logError)) setIsInDoubt(true);
    else if (isLoaded) setIsInDoubt(false);
  }, [logError, isLoaded]);
  useStoredErrorDialog(isInDoubt && !logError ? loadError : null, {
    titleIntlId: $tk.views.SparePartsScreen.countsNotLoadedTitle,
    primaryButtonIntl: $tk.actions.tryAgain,
    onPrimaryButtonPress: reload,
    buttonIntl: $tk.actions.dismiss,
  });
  return isInDoubt;
}
