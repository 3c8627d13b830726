import {type ComponentProps} from 'react';
import {TouchableOpacity} from 'react-native-gesture-handler';

import {ACTIVE_OPACITY} from './TouchableArea';

export interface GestureHandlerTouchableProps extends ComponentProps<typeof TouchableOpacity> {
  isEnabled?: boolean;
}

/** For what lies inside sheets, modals and other gestures. */
export const GestureHandlerTouchable = ({isEnabled = true, ...rest}: GestureHandlerTouchableProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={ACTIVE_OPACITY} {...rest} disabled={!isEnabled} />
);
