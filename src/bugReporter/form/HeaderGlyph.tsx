import {TouchableOpacity} from 'react-native';

import {getHitSlop, Icon, type IconName} from '../../uikit';

interface HeaderGlyphProps {
  iconName: IconName;
  size: number;
  accessibilityLabel: string;
  onPress: () => void;
}

export const HeaderGlyph = ({iconName, size, ...touchableProps}: HeaderGlyphProps) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={getHitSlop(8)} {...touchableProps}>
    <Icon name={iconName} size={size} />
  </TouchableOpacity>
);
