import {useIsFocused} from '@react-navigation/native';

import {useCollectErrorDialogs} from './useCollectErrorDialogs';

function Dialogs() {
  useCollectErrorDialogs();
  return null;
}

/**
 * Tells what went wrong with the main actions. Each map screen draws it once. Several maps stay mounted, so only the
 * focused one speaks; an error that comes while none is focused waits for the next.
 */
export function MainActionDialogs() {
  return useIsFocused() && <Dialogs />;
}
