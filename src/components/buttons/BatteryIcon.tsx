import {type StyleProp, type TextStyle} from 'react-native';

import {Colors, Icon, type IconName} from '../../uikit';

function getBatteryIconName(charge: number): IconName {
  if (charge < 34) return 'battery-empty';
  return charge > 67 ? 'battery-full' : 'battery-half';
}

interface BatteryIconProps {
  /** Battery level in percent. */
  charge: number;
  style?: StyleProp<TextStyle>;
}

export const BatteryIcon = ({charge, style}: BatteryIconProps) => (
  <Icon name={getBatteryIconName(charge)} size={24} color={Colors.content.primary} style={style} />
);
