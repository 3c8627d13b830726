import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useRef, useSyncExternalStore} from 'react';
import type {View} from 'react-native';

import type {ViewNode} from '../../platform/accessibilityTree.types';
import {usePreventReload} from '../../utils/hooks/usePreventReload';
import {useDismissOnBackPress} from '../screen/useDismissOnBackPress';
import {openModalLayer} from './openModalLayer';

/** True if the component's screen is focused, or if the component isn't part of any screen. */
export function useIsOnFocusedScreen(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const removers = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => removers.forEach(remove => remove?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

/**
 * For dialogs and anything else that covers a screen until the worker responds. While the layer is open, keyboard focus
 * and screen readers can't reach anything behind it. The hardware back button calls `dismiss`. Without `dismiss`, it
 * closes the screen. Attach the returned ref to the outermost view.
 */
export function useModalLayer(isOpen: boolean, dismiss?: () => void) {
  const openLayer = useRef<ViewNode>(undefined);
  const uncover = useRef<() => void>(undefined);
  const isCovering = useIsOnFocusedScreen() && isOpen;
  useDismissOnBackPress(isOpen && dismiss, openLayer);
  // The layer may show an error that the worker hasn't seen yet.
  usePreventReload(isOpen);
  return useCallback(
    (view: View | null) => {
      uncover.current?.();
      const layer = view as unknown as ViewNode | null;
      // Don't open a layer in unit tests, where views have no parent.
      openLayer.current = isCovering && layer?.parentElement ? layer : undefined;
      uncover.current = openLayer.current && openModalLayer(openLayer.current);
    },
    [isCovering],
  );
}
