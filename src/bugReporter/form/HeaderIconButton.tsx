import {getHitSlop, Icon, type IconName} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';

interface HeaderIconButtonProps {
  iconName: IconName;
  size: number;
  accessibilityLabel: string;
  onPress: () => void;
}

export const HeaderIconButton = ({iconName, size, ...touchableProps}: HeaderIconButtonProps) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={getHitSlop(8)} {...touchableProps}>
    <Icon name={iconName} size={size} />
  </TouchableOpacity>
);
