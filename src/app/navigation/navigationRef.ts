import {createNavigationContainerRef} from '@react-navigation/native';
import {fromEventPattern} from 'rxjs';

import type {AppParamList} from './AppParamList';

/**
 * Lets code outside of components use the navigation container. Check `isReady()` first, because the container may not
 * have mounted yet.
 */
export const navigationRef = createNavigationContainerRef<AppParamList>();

/** Emits on every change of the navigation state, for example when a screen opens or closes. */
export const navigationChange$ = fromEventPattern(
  listener => navigationRef.addListener('state', listener),
  (_listener, stop: () => void) => stop(),
);
