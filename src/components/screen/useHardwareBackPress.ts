import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect} from 'react';

import {backButton} from '../../platform/backButton';
import {type BackPressHandler} from '../../platform/backButton.types';

/**
 * Handles the hardware back button while the screen is focused. The handler registered last runs first. If it returns
 * true, the other handlers don't run.
 */
export function useHardwareBackPress(handler: BackPressHandler): void {
  const navigation = useContext(NavigationContext);
  useEffect(() => backButton.addHandler(() => (navigation?.isFocused() ?? true) && handler()), [navigation, handler]);
}
