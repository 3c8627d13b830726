import type {ReactNode} from 'react';
import {Circle, Path, Rect, Svg} from 'react-native-svg';

import {Colors} from '../../uikit';

interface IllustrationProps {
  width?: number;
  height?: number;
}

const GRAY = Colors.neutral500;
const WHITE = Colors.white;

const PadlockIllustration = ({
  shackle,
  children,
  width = 327,
  height = 125,
}: IllustrationProps & {shackle: string; children: ReactNode}) => (
  // At a square size, `slice` crops the empty sides of the illustration instead of shrinking all of it.
  <Svg width={width} height={height} viewBox="0 0 327 125" preserveAspectRatio="xMidYMid slice" fill="none">
    <Path d={shackle} stroke={GRAY} strokeWidth={10} strokeLinecap="round" />
    <Rect x={126} y={56} width={75} height={60} rx={12} fill={GRAY} />
    <Circle cx={163.5} cy={82} r={7} fill={WHITE} />
    <Rect x={160.5} y={84} width={6} height={16} rx={3} fill={WHITE} />
    {children}
  </Svg>
);

export const BatteryHatchOpenIllustration = (props: IllustrationProps) => (
  <PadlockIllustration {...props} shackle="M142,56V30a21.5,21.5 0 0 1 43,0v6">
    <Path
      d="M194,78l22,38h-44z"
      fill={Colors.bg.dangerPrimary}
      stroke={Colors.bg.dangerPrimary}
      strokeWidth={6}
      strokeLinejoin="round"
    />
    <Path d="M194,90v12M194,109v0.5" stroke={WHITE} strokeWidth={5} strokeLinecap="round" />
  </PadlockIllustration>
);

export const BatteryHatchClosedIllustration = (props: IllustrationProps) => (
  <PadlockIllustration {...props} shackle="M142,56V40a21.5,21.5 0 0 1 43,0v16">
    <Circle cx={198} cy={102} r={20} fill={Colors.bg.positivePrimary} />
    <Path d="M189,102l6,7l12,-13" stroke={WHITE} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" />
  </PadlockIllustration>
);
