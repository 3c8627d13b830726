import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useRef, useSyncExternalStore} from 'react';
import type {View} from 'react-native';

import type {ViewNode} from '../../platform/viewTree.types';
import {openModalLayer} from './openModalLayer';

/** True outside the screens too. */
function useIsOnFocusedScreen(): boolean {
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
 * For whatever lies over a screen and waits for an answer: while it is open, neither the focus nor a screen reader
 * reaches what it covers. Give the ref to its outermost view.
 */
export function useModalLayer(isOpen: boolean) {
  const uncover = useRef<() => void>(undefined);
  const isCovering = useIsOnFocusedScreen() && isOpen;
  return useCallback(
    (view: View | null) => {
      uncover.current?.();
      const layer = view as unknown as ViewNode | null;
      // A test renderer draws views without relatives.
      uncover.current = isCovering && layer?.parentElement ? openModalLayer(layer) : undefined;
    },
    [isCovering],
  );
}
