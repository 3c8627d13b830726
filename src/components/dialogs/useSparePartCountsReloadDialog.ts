import {useEffect, useState} from 'react';

import {isResponseLost} from '../../http/isResponseLost';
import {useStoredErrorDialog} from './useStoredErrorDialog';

interface SparePartCountsReloadDialogOptions {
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
export function useSparePartCountsReloadDialog({
  logError,
  isLoaded,
  loadError,
  reload,
}: SparePartCountsReloadDialogOptions): boolean {
  const [areCountsUncertain, setAreCountsUncertain] = useState(false);
  useEffect(() => {
    if (isResponseLost(logError)) setAreCountsUncertain(true);
    else if (isLoaded) setAreCountsUncertain(false);
  }, [logError, isLoaded]);
  useStoredErrorDialog(areCountsUncertain && !logError ? loadError : null, {
    titleIntlId: $tk.views.SparePartsScreen.countsNotLoadedTitle,
    primaryButtonIntl: $tk.actions.tryAgain,
    onPrimaryButtonPress: reload,
    buttonIntl: $tk.actions.dismiss,
  });
  return areCountsUncertain;
}
