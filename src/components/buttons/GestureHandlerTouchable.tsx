import {TouchableOpacity} from 'react-native-gesture-handler';

import type {GestureHandlerTouchableProps} from './GestureHandlerTouchable.types';
import {ACTIVE_OPACITY} from './TouchableArea';

/** Use this for buttons inside sheets, modals and other components that handle gestures. */
export const GestureHandlerTouchable = ({isEnabled = true, ...rest}: GestureHandlerTouchableProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={ACTIVE_OPACITY} {...rest} disabled={!isEnabled} />
);
