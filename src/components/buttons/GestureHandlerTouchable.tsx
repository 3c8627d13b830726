import {TouchableOpacity} from 'react-native-gesture-handler';

import type {GestureHandlerTouchableProps} from './GestureHandlerTouchable.types';
import {ACTIVE_OPACITY} from './TouchableArea';

/** For what lies inside sheets, modals and other gestures. */
export const GestureHandlerTouchable = ({isEnabled = true, ...rest}: GestureHandlerTouchableProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={ACTIVE_OPACITY} {...rest} disabled={!isEnabled} />
);
