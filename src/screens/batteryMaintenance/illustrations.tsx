import {type ReactNode} from 'react';
import {Circle, Path, Rect, Svg} from 'react-native-svg';

import {Colors} from '../../uikit';

interface BatteryIllustrationProps {
  /** Charge level from 0 to 1. */
  level: number;
  levelColor: string;
  badgeColor: string;
  /** Icon on the badge, centered at (24, 27). */
  children: ReactNode;
  crack?: ReactNode;
}

const BATTERY_BODY_TOP = 9;
const BATTERY_BODY_HEIGHT = 34;

/** Upright battery with a badge in the middle. */
const BatteryIllustration = ({level, levelColor, badgeColor, children, crack}: BatteryIllustrationProps) => (
  <Svg width={48} height={48} viewBox="0 0 48 48" fill="none" strokeLinecap="round" strokeLinejoin="round">
    <Rect x={19} y={4} width={10} height={5} rx={2} fill={Colors.content.primary} />
    <Rect x={11} y={BATTERY_BODY_TOP} width={26} height={BATTERY_BODY_HEIGHT} rx={6} fill={Colors.layer.floor1} />
    <Rect
      x={14}
      y={BATTERY_BODY_TOP + 3 + (1 - level) * (BATTERY_BODY_HEIGHT - 6)}
      width={20}
      height={level * (BATTERY_BODY_HEIGHT - 6)}
      rx={3}
      fill={levelColor}
    />
    <Rect
      x={11}
      y={BATTERY_BODY_TOP}
      width={26}
      height={BATTERY_BODY_HEIGHT}
      rx={6}
      stroke={Colors.content.primary}
      strokeWidth={3}
    />
    {crack}
    <Circle cx={24} cy={27} r={10} fill={badgeColor} />
    {children}
  </Svg>
);

const DARK = Colors.neutral900;

export const BatterySendToChargeIllustration = () => (
  <BatteryIllustration level={0.15} levelColor={Colors.red500} badgeColor={Colors.purple200}>
    <Path d="M25.5 20.5L20.5 28H24L22.5 33.5L27.5 26H24Z" fill={DARK} />
  </BatteryIllustration>
);

export const BatteryInspectIllustration = () => (
  <BatteryIllustration level={0.5} levelColor={Colors.green500} badgeColor={Colors.green300}>
    <Path d="M19.5 27.5L22.8 30.8L28.8 23.8" stroke={DARK} strokeWidth={2.5} />
  </BatteryIllustration>
);

export const BatteryPutOnHoldIllustration = () => (
  <BatteryIllustration level={0.9} levelColor={Colors.green500} badgeColor={Colors.yellow500}>
    <Circle cx={24} cy={27} r={6} stroke={DARK} strokeWidth={2} />
    <Path d="M24 23.5V27L26.5 28.5" stroke={DARK} strokeWidth={2} />
  </BatteryIllustration>
);

export const BatteryRepairIllustration = () => (
  <BatteryIllustration
    level={0}
    levelColor={Colors.green500}
    badgeColor={Colors.neutral500}
    crack={<Path d="M9 20L16 16L20 21L27 15L32 19L39 14" stroke={Colors.bg.neutralSecondary} strokeWidth={4} />}
  >
    <Path d="M20 31L25 26" stroke={Colors.white} strokeWidth={3} />
    <Path d="M28.8 23A3.6 3.6 0 1 1 26 20.8L25.8 23.6Z" fill={Colors.white} />
  </BatteryIllustration>
);
