import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect} from 'react';

import {backButton} from '../../platform/backButton';
import {type BackPressHandler} from '../../platform/backButton.types';

/** Takes over the back button while its screen is in front; the newest handler is asked first. */
export function useHardwareBackPress(handler: BackPressHandler): void {
  const navigation = useContext(NavigationContext);
  useEffect(() => backButton.addHandler(() => (navigation?.isFocused() ?? true) && handler()), [navigation, handler]);
}
