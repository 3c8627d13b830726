import {createRef} from 'react';
import type {View} from 'react-native';

/**
 * View that the bug button takes screenshots of. It contains the screens and their dialogs, but not the bug button,
 * toasts, agreements, and the prompts about permissions, Bluetooth and the network.
 */
export const viewShotRef = createRef<View>();
