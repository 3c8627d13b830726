import {type ComponentProps, type ReactNode} from 'react';
import {Circle, Path, Rect, Svg} from 'react-native-svg';

import {Colors} from '../../uikit';

type SvgProps = ComponentProps<typeof Svg>;

const DARK = '#2F313F';

/** Draws a line chart in the top left corner, and `children` below it. */
const StatisticsIllustration = ({
  background,
  children,
  ...props
}: SvgProps & {background: string; children: ReactNode}) => (
  <Svg width={56} height={56} viewBox="0 0 56 56" fill="none" strokeLinecap="round" strokeLinejoin="round" {...props}>
    <Rect width={56} height={56} rx={12} fill={background} />
    {children}
    <Path d="M9 8V22H25M12.5 18L16 13.5L19 16L24 9.5" stroke={DARK} strokeWidth={2} />
  </Svg>
);

export const ChargerStatisticsIllustration = (props: SvgProps) => (
  <StatisticsIllustration background={Colors.green200} {...props}>
    <Path d="M20 43H36L41 22H35M41 22L45 40" stroke={DARK} strokeWidth={3} />
    <Circle cx={18} cy={44} r={4} fill={Colors.white} stroke={DARK} strokeWidth={2.5} />
    <Circle cx={45} cy={44} r={4} fill={Colors.white} stroke={DARK} strokeWidth={2.5} />
  </StatisticsIllustration>
);

export const RepairStatisticsIllustration = (props: SvgProps) => (
  <StatisticsIllustration background={Colors.yellow200} {...props}>
    <Path d="M21 46L35 32" stroke={DARK} strokeWidth={8} />
    <Path d="M21 46L35 32" stroke={Colors.white} strokeWidth={3.5} />
    <Path d="M46.5 24.5A8 8 0 1 1 39 18.5L38.5 25L42 28Z" fill={Colors.white} stroke={DARK} strokeWidth={2.5} />
  </StatisticsIllustration>
);
