import {TouchableOpacity} from 'react-native-gesture-handler';

import type {GestureHandlerTouchableProps} from './GestureHandlerTouchable.types';
import {ACTIVE_OPACITY} from './TouchableArea';

/**
 * In a browser, the library renders an extra button around the touchable, and only that outer button responds to the
 * keyboard. So the role and the label are set on the outer button.
 */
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
