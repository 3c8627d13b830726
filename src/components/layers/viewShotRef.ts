import {createRef} from 'react';
import type {View} from 'react-native';

/** The mounted `BugButtonViewShot`. It contains the screens, but not the bug button, toasts and app-wide dialogs. */
export const viewShotRef = createRef<View>();
