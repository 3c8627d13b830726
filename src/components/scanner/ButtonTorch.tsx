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

export function ButtonTorch({isEnabled, onPress, style}: ButtonTorchProps) {
  const label = useIconLabel('torch');
  return (
    <TouchableArea accessibilityLabel={label} onPress={onPress} style={style} aria-pressed={isEnabled}>
      <RoundIcon
        iconName="torch"
        iconTint={isEnabled ? Colors.black : Colors.white}
        iconBackgroundColor={isEnabled ? Colors.white : Colors.white300}
      />
    </TouchableArea>
  );
}
