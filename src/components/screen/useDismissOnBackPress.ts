import type {RefObject} from 'react';

import type {ViewNode} from '../../platform/accessibilityTree.types';
import {useHardwareBackPress} from './useHardwareBackPress';

/**
 * Makes the hardware back button call `dismiss` instead of closing the screen. If several things are open, the one that
 * opened last is dismissed first, so only pass a function while there is something to dismiss. Dialogs and other modal
 * layers must use `useModalLayer` instead, which calls this hook with its own `layer`.
 */
export function useDismissOnBackPress(
  dismiss: (() => void) | false | undefined,
  layer?: RefObject<ViewNode | undefined>,
): void {
  const handler = () => {
    if (dismiss) dismiss();
    return true;
  };
  useHardwareBackPress(handler, Boolean(dismiss), layer);
}
