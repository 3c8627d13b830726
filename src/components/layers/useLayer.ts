import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useLayoutEffect, useRef, useSyncExternalStore} from 'react';
import type {View} from 'react-native';

import type {ViewNode} from '../../platform/viewTree.types';
import {coverWithLayer} from './coverWithLayer';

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
export function useLayer(isOpen: boolean) {
  const layer = useRef<View>(null);
  const isCovering = useIsOnFocusedScreen() && isOpen;
  useLayoutEffect(() => {
    const view = layer.current as unknown as ViewNode | null;
    // A test renderer draws views without relatives.
    if (isCovering && view?.parentElement) return coverWithLayer(view);
    return undefined;
  }, [isCovering]);
  return layer;
}
