import {type ReactNode} from 'react';
import {Circle, Path, Rect, Svg} from 'react-native-svg';

import {Colors} from '../../uikit';

/** Scooter on a lift. Children are drawn on top, using coordinates from 0 to 56. */
export const VehicleMaintenanceIllustration = ({children}: {children?: ReactNode}) => (
  <Svg width={56} height={56} viewBox="0 0 56 56" fill="none" strokeLinecap="round" strokeLinejoin="round">
    <Rect width={56} height={56} rx={12} fill={Colors.bg.positiveSecondary} />
    <Path d="M10,45H46M20,45V51M36,45V51" stroke={Colors.content.secondary} strokeWidth={3} />
    <Path d="M18,36H33L38,13H32" stroke={Colors.content.actionPrimary} strokeWidth={4} />
    <Path d="M38,13L42,34" stroke={Colors.content.actionPrimary} strokeWidth={4} />
    <Circle cx={15} cy={37} r={4.5} fill={Colors.layer.floor1} stroke={Colors.content.primary} strokeWidth={3} />
    <Circle cx={42} cy={37} r={4.5} fill={Colors.layer.floor1} stroke={Colors.content.primary} strokeWidth={3} />
    {children}
  </Svg>
);
