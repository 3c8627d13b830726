import {VehicleType} from '../../gen/didodoVazaz/enums/VehicleType';
import {Colors, Icon} from '../../uikit';

interface VehicleIconProps {
  type?: VehicleType;
  color?: string;
  size?: number;
}

export const VehicleIcon = ({type, color = Colors.content.primary, size = 26}: VehicleIconProps) => (
  <Icon name={type === VehicleType.EBIKE ? 'bike' : 'scooter'} color={color} size={size} />
);
