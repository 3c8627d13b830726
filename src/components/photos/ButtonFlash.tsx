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

export const ButtonFlash = ({isEnabled, ...touchableProps}: ButtonFlashProps) => (
  <TouchableArea
    {...touchableProps}
    accessibilityRole="switch"
    accessibilityLabel={useIntlMessage($tk.iconButtons.flash)}
    aria-checked={isEnabled}
  >
    <RoundIcon
      iconName={isEnabled ? 'flash-filled' : 'flash'}
      iconTint={Colors.white}
      iconBackgroundColor={Colors.white300}
    />
  </TouchableArea>
);
