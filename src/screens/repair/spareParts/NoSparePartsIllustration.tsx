import {Circle, Path, Rect, Svg} from 'react-native-svg';

import {Colors} from '../../../uikit';

/** Open box with the dashed outline of a missing bolt above it. */
export const NoSparePartsIllustration = () => (
  <Svg width={96} height={80} viewBox="0 0 96 80" fill="none" strokeLinecap="round" strokeLinejoin="round">
    <Rect x={18} y={40} width={60} height={34} rx={4} fill={Colors.bg.neutralSecondary} />
    <Path d="M18,42L8,54M78,42L88,54" stroke={Colors.content.secondary} strokeWidth={3} />
    <Rect x={18} y={40} width={60} height={34} rx={4} stroke={Colors.content.secondary} strokeWidth={3} />
    <Path d="M40,52H56" stroke={Colors.content.secondary} strokeWidth={3} />
    <Path d="M48,4L60,11V25L48,32L36,25V11Z" stroke={Colors.content.tertiary} strokeWidth={2.5} strokeDasharray="4 5" />
    <Circle cx={48} cy={18} r={5} stroke={Colors.content.tertiary} strokeWidth={2.5} strokeDasharray="3 4" />
  </Svg>
);
