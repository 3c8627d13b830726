import {TouchableOpacity} from 'react-native-gesture-handler';

import {usePressAfterRender} from '../../utils/hooks/usePressAfterRender';
import type {GestureHandlerTouchableProps} from './GestureHandlerTouchable.types';
import {ACTIVE_OPACITY} from './TouchableArea';

/**
 * Use this for buttons inside sheets and other components that handle gestures. It doesn't receive presses inside React
 * Native's `Modal`.
 */
export function GestureHandlerTouchable({isEnabled = true, onPress, ...rest}: GestureHandlerTouchableProps) {
  const handlePress = usePressAfterRender(isEnabled ? onPress : undefined);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY}
      {...rest}
      disabled={!isEnabled}
      onPress={handlePress}
    />
  );
}
