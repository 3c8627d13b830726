import {NavigationContext} from '@react-navigation/native';
import {useContext, useSyncExternalStore} from 'react';

import {navigationRef} from '../../app/navigation/navigationRef';

// Check after every navigation, because React Navigation emits no `blur` event if two screens cover this one at once.
const watchNavigation = (onChange: () => void) => navigationRef.addListener('state', onChange);

/** True if the component's screen is focused, or if the component isn't part of any screen. */
export function useIsOnFocusedScreen(): boolean {
  const navigation = useContext(NavigationContext);
  return useSyncExternalStore(watchNavigation, () => navigation?.isFocused() ?? true);
}
