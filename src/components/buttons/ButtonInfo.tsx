import {type StyleProp, TouchableOpacity, type ViewStyle} from 'react-native';

import {Colors, Icon} from '../../uikit';

interface ButtonInfoProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ButtonInfo = ({onPress, style}: ButtonInfoProps) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel="Info" onPress={onPress} style={style}>
    <Icon name="info" size={24} color={Colors.neutral600} />
  </TouchableOpacity>
);
