import {useHardwareBackPress} from './useHardwareBackPress';

/**
 * Makes the hardware back button call `dismiss` instead of closing the screen. If several things are open, the one that
 * opened last is dismissed first, so only pass a function while there is something to dismiss. Dialogs and other modal
 * layers must use `useModalLayer` instead.
 */
export function useDismissOnBackPress(dismiss: (() => void) | false | undefined): void {
  useHardwareBackPress(() => {
    if (dismiss) dismiss();
    return true;
  }, Boolean(dismiss));
}
