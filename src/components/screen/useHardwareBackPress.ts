import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect} from 'react';

import {backButton} from '../../platform/backButton';
import {type BackPressHandler} from '../../platform/backButton.types';
import {useLatestRef} from '../../utils/hooks/useLatestRef';

/**
 * Handles the hardware back button while the screen is focused. The handler enabled last runs first. If it returns
 * true, the other handlers don't run.
 */
export function useHardwareBackPress(handler: BackPressHandler, isEnabled = true): void {
  const navigation = useContext(NavigationContext);
  // Don't register a handler again when it changes. Otherwise, the handler of a screen could run before that of an open
  // dialog.
  const latestHandler = useLatestRef(handler);
  useEffect(() => {
    if (!isEnabled) return undefined;
    return backButton.addHandler(() => (navigation?.isFocused() ?? true) && latestHandler.current());
  }, [navigation, latestHandler, isEnabled]);
}
