import {type StyleProp, type ViewStyle} from 'react-native';

import {Colors, getHitSlop, Icon} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';
import {useIconLabel} from './useIconLabel';

interface ButtonInfoProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function ButtonInfo({onPress, style}: ButtonInfoProps) {
  const label = useIconLabel('info');
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={getHitSlop(12)}
      onPress={onPress}
      style={style}
    >
      <Icon name="info" size={24} color={Colors.neutral600} />
    </TouchableOpacity>
  );
}
