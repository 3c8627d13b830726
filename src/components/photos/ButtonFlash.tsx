import {type StyleProp, type ViewStyle} from 'react-native';

import {Colors, useIntlMessage} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';
import {RoundIcon} from '../RoundIcon';

interface ButtonFlashProps {
  isEnabled: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  isHighlight?: boolean;
}

export function ButtonFlash({isEnabled, ...touchableProps}: ButtonFlashProps) {
  const label = useIntlMessage($tk.iconButtons.flash);
  return (
    <TouchableArea {...touchableProps} accessibilityRole="switch" accessibilityLabel={label} aria-checked={isEnabled}>
      <RoundIcon
        iconName={isEnabled ? 'flash-filled' : 'flash'}
        iconTint={Colors.white}
        iconBackgroundColor={Colors.white300}
      />
    </TouchableArea>
  );
}
