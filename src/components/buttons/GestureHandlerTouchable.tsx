import {TouchableOpacity} from 'react-native-gesture-handler';

import {usePressAfterRender} from '../../utils/hooks/usePressAfterRender';
import type {GestureHandlerTouchableProps} from './GestureHandlerTouchable.types';
import {ACTIVE_OPACITY} from './TouchableArea';

/**
 * Use this for buttons inside sheets and other components that handle gestures. It doesn't receive presses inside React
 * Native's `Modal`.
 */
export const GestureHandlerTouchable = ({isEnabled = true, onPress, ...rest}: GestureHandlerTouchableProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={ACTIVE_OPACITY}
    {...rest}
    disabled={!isEnabled}
    onPress={usePressAfterRender(isEnabled ? onPress : undefined)}
  />
);
