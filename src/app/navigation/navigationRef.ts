import {createNavigationContainerRef} from '@react-navigation/native';
import {fromEventPattern} from 'rxjs';

import type {AppParamList} from './AppParamList';

/** The mounted navigation container, for code outside the screens; empty until it is mounted. */
export const navigationRef = createNavigationContainerRef<AppParamList>();

/** Emits whenever a screen has opened or closed. */
export const navigationChange$ = fromEventPattern(
  listener => navigationRef.addListener('state', listener),
  (_listener, stop: () => void) => stop(),
);
