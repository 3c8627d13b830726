import type {ComponentProps} from 'react';
import type {TouchableOpacity} from 'react-native-gesture-handler';

export interface GestureHandlerTouchableProps extends ComponentProps<typeof TouchableOpacity> {
  isEnabled?: boolean;
}
