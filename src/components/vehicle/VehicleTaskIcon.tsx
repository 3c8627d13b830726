import {Colors, Icon, type IconProps} from '../../uikit';
import {toIconName} from './toIconName';

interface VehicleTaskIconProps extends Pick<IconProps, 'style'> {
  taskType: string;
  size?: number;
  color?: string;
  isLight?: boolean;
}

export const VehicleTaskIcon = ({
  taskType,
  size = 24,
  color = Colors.content.primary,
  isLight,
  style,
}: VehicleTaskIconProps) => (
  <Icon name={toIconName(taskType)} size={size} color={isLight ? Colors.white : color} style={style} />
);
