import {useCallback, useRef} from 'react';
import type {View} from 'react-native';

import type {ViewNode} from '../../platform/accessibilityTree.types';
import {usePreventReload} from '../../utils/hooks/usePreventReload';
import {useDismissOnBackPress} from '../screen/useDismissOnBackPress';
import {openModalLayer} from './openModalLayer';
import {useIsOnFocusedScreen} from './useIsOnFocusedScreen';

/**
 * For dialogs and anything else that covers a screen until the worker responds. While the layer is open, keyboard focus
 * and screen readers can't reach anything behind it. The hardware back button calls `dismiss`. Without `dismiss`, it
 * closes the screen. Attach the returned ref to the outermost view.
 */
export function useModalLayer(isOpen: boolean, dismiss?: () => void) {
  const openLayer = useRef<ViewNode>(undefined);
  const closeLayer = useRef<() => void>(undefined);
  const isCovering = useIsOnFocusedScreen() && isOpen;
  useDismissOnBackPress(isOpen && dismiss, openLayer);
  // The layer may show an error that the worker hasn't seen yet.
  usePreventReload(isOpen);
  return useCallback(
    (view: View | null) => {
      closeLayer.current?.();
      const layer = view as unknown as ViewNode | null;
      // Don't open a layer in unit tests, where views have no parent.
      openLayer.current = isCovering && layer?.parentElement ? layer : undefined;
      closeLayer.current = openLayer.current && openModalLayer(openLayer.current);
    },
    [isCovering],
  );
}
