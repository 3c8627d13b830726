import {createRef} from 'react';
import type {View} from 'react-native';

/** The mounted `BugButtonViewShot`. */
export const viewShotRef = createRef<View>();
