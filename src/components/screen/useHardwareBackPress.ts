import {NavigationContext} from '@react-navigation/native';
import {type RefObject, useContext, useEffect} from 'react';

import {navigationService} from '../../app/navigation/navigationService';
import type {ViewNode} from '../../platform/accessibilityTree.types';
import {backButton} from '../../platform/backButton';
import {type BackPressHandler} from '../../platform/backButton.types';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {isRenderPending, useDelayPressesUntilRender} from '../../utils/hooks/usePressAfterRender';
import {isBehindModalLayer} from '../layers/openModalLayer';

/**
 * Handles the hardware back button while the screen is focused and neither the menu nor a modal layer covers it. The
 * handler enabled last runs first. If it returns true, the other handlers don't run. If the handler belongs to a modal
 * layer, pass this `layer`, because it doesn't cover itself.
 */
export function useHardwareBackPress(
  handler: BackPressHandler,
  isEnabled = true,
  layer?: RefObject<ViewNode | undefined>,
): void {
  const navigation = useContext(NavigationContext);
  // Don't register a handler again when it changes. Otherwise, the handler of a screen could run before that of its open
  // search.
  const latestHandler = useLatestRef(handler);
  const delayPresses = useDelayPressesUntilRender();
  useEffect(() => {
    if (!isEnabled) return undefined;
    // Dialogs on top of all screens, including the menu, have no `navigation`.
    const isInFront = () =>
      (!navigation || (navigation.isFocused() && !navigationService.isMenuOpen())) &&
      !isBehindModalLayer(layer?.current);
    return backButton.addHandler(() => {
      if (!isInFront()) return false;
      // The previous press may already have closed what this one is about to close.
      if (isRenderPending()) return true;
      const isHandled = latestHandler.current();
      if (isHandled) delayPresses();
      return isHandled;
    });
  }, [navigation, latestHandler, delayPresses, isEnabled, layer]);
}
