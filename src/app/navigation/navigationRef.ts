import {createNavigationContainerRef} from '@react-navigation/native';

import type {AppParamList} from './AppParamList';

/** The mounted navigation container, for code outside the screens; empty until it is mounted. */
export const navigationRef = createNavigationContainerRef<AppParamList>();
