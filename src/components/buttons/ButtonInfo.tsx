import {type StyleProp, type ViewStyle} from 'react-native';

import {Colors, getHitSlop, Icon} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';
import {useIconLabel} from './useIconLabel';

interface ButtonInfoProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ButtonInfo = ({onPress, style}: ButtonInfoProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={useIconLabel('info')}
    hitSlop={getHitSlop(12)}
    onPress={onPress}
    style={style}
  >
    <Icon name="info" size={24} color={Colors.neutral600} />
  </TouchableOpacity>
);
