import {TouchableOpacity} from 'react-native-gesture-handler';

import type {GestureHandlerTouchableProps} from './GestureHandlerTouchable.types';
import {ACTIVE_OPACITY} from './TouchableArea';

/** In a browser the library draws a button around the one that we ask for; the outer one alone takes the keys. */
export const GestureHandlerTouchable = ({
  isEnabled = true,
  accessibilityRole = 'button',
  accessibilityLabel,
  ...rest
}: GestureHandlerTouchableProps) => (
  <TouchableOpacity
    activeOpacity={ACTIVE_OPACITY}
    {...rest}
    accessibilityRole="none"
    disabled={!isEnabled}
    extraButtonProps={{accessibilityRole, accessibilityLabel, 'aria-disabled': !isEnabled} as object}
  />
);
