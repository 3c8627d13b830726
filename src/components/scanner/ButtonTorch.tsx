import type {StyleProp, ViewStyle} from 'react-native';

import {Colors} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';
import {useIconLabel} from '../buttons/useIconLabel';
import {RoundIcon} from '../RoundIcon';

interface ButtonTorchProps {
  isEnabled: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ButtonTorch = ({isEnabled, onPress, style}: ButtonTorchProps) => (
  <TouchableArea accessibilityLabel={useIconLabel('torch')} onPress={onPress} style={style} aria-pressed={isEnabled}>
    <RoundIcon
      iconName="torch"
      iconTint={isEnabled ? Colors.black : Colors.white}
      iconBackgroundColor={isEnabled ? Colors.white : Colors.white300}
    />
  </TouchableArea>
);
