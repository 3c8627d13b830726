import {createRef} from 'react';
import type {View} from 'react-native';

/** The mounted `BugButtonViewShot`: all of the app but the bug button. */
export const viewShotRef = createRef<View>();
