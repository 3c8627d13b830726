import type {ReactNode} from 'react';
import {Circle, G, Path, Svg} from 'react-native-svg';

import {Colors} from '../../uikit';

/** Parked scooter with a badge. The badge shows whether the scooter will be collected. */
const ScooterIllustration = ({children}: {children: ReactNode}) => (
  <Svg width={84} height={92} viewBox="0 0 84 92" fill="none" strokeLinecap="round" strokeLinejoin="round">
    <G stroke={Colors.content.primary} strokeWidth={4}>
      <Path d="M56,12h12M62,12l7,56M69,68c-7,0 -10,4 -12,10h-31" />
      <Circle cx={17} cy={80} r={8} />
      <Circle cx={70} cy={80} r={8} />
    </G>
    {children}
  </Svg>
);

/** Shows that the scooter will be collected. The badge contains an arrow pointing down to a line. */
export const CollectYesIllustration = () => (
  <ScooterIllustration>
    <Circle cx={24} cy={24} r={20} fill={Colors.bg.positivePrimary} />
    <Path d="M24,13v16M17,22.5l7,7 7,-7M16,35h16" stroke={Colors.white} strokeWidth={3.5} />
  </ScooterIllustration>
);

/** Shows that the scooter will stay where it is. The badge contains an exclamation mark in a starburst. */
export const CollectNoIllustration = () => (
  <ScooterIllustration>
    <Circle cx={24} cy={24} r={20} fill={Colors.bg.neutralPrimary} />
    <G stroke={Colors.content.primaryInverted}>
      <Path
        d="M24,9l3.5,5 6,-2.5 0.5,6.5 6,2 -4,5 3,5.5 -6.5,1.5 -1,6.5 -5.5,-3 -5.5,3 -1,-6.5 -6.5,-1.5 3,-5.5 -4,-5 6,-2 0.5,-6.5 6,2.5z"
        strokeWidth={2}
      />
      <Path d="M24,18.5v7M24,30v0.1" strokeWidth={3.5} />
    </G>
  </ScooterIllustration>
);
