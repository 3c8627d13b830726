import {useEffect, useState} from 'react';

import {isResponseLost} from '../../http/isResponseLost';
import {useStoredErrorDialog} from './useStoredErrorDialog';

interface SparePartCountsReloadDialogOptions {
  /** Error from the last attempt to log spare parts. Reset when the worker dismisses it. */
  logError?: Error | null;
  /** True if the counts have loaded and nothing has changed them since. */
  isLoaded: boolean;
  loadError?: Error | null;
  reload: () => void;
}

/**
 * If the response to logging spare parts is lost, the counts on the screen may be wrong, so they have to be reloaded.
 * If that reload fails, this hook shows an error dialog with a retry button. Other failed reloads show no error, and
 * the old counts stay on the screen. Returns true while the counts may be wrong.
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
