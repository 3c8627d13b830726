import {createRef} from 'react';
import type {View} from 'react-native';

/** The mounted `BugButtonViewShot`, which contains the whole app except for the bug button. */
export const viewShotRef = createRef<View>();
