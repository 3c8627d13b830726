import {type ReactNode} from 'react';
import {Circle, G, Path} from 'react-native-svg';

import {Colors} from '../../../uikit';
import {VehicleMaintenanceIllustration} from '../VehicleMaintenanceIllustration';

const WRENCH_SVG_PATH = 'M4,18.5L10.5,12A5,5 0 0 1 16.8,5.4L13.6,8.6L15.4,10.4L18.6,7.2A5,5 0 0 1 12,13.5L5.5,20Z';

/** Wrench with a badge, drawn at the left edge of the maintenance illustration. */
const WrenchIllustration = ({badgeColor, children}: {badgeColor: string; children: ReactNode}) => (
  <VehicleMaintenanceIllustration>
    <G>
      <Path d={WRENCH_SVG_PATH} fill={Colors.content.primary} stroke={Colors.content.primary} strokeWidth={1} />
      <Circle cx={18} cy={19} r={5.5} fill={badgeColor} />
      {children}
    </G>
  </VehicleMaintenanceIllustration>
);

export const RemovePartsIllustration = () => (
  <WrenchIllustration badgeColor="#C91D2B">
    <Path d="M15.5,19H20.5" stroke={Colors.white} strokeWidth={1.8} />
  </WrenchIllustration>
);

export const AddPartsIllustration = () => (
  <WrenchIllustration badgeColor="#1D965C">
    <Path d="M15.5,19H20.5M18,16.5V21.5" stroke={Colors.white} strokeWidth={1.8} />
  </WrenchIllustration>
);
