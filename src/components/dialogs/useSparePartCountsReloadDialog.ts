import {useEffect, useState} from 'react';

import {isResponseLost} from '../../http/isResponseLost';
import {useStoredErrorDialog} from './useStoredErrorDialog';

interface SparePartCountsReloadDialogOptions {
  /** Error from the last attempt to record used or missing spare parts. Reset when the worker dismisses it. */
  logError?: Error | null;
  /** True if the spare part counts have loaded and no request has changed them since. */
  isLoaded: boolean;
  loadError?: Error | null;
  reload: () => void;
}

/**
 * If the response to recording spare parts is lost, the part counts on the screen may be wrong until they're reloaded.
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
