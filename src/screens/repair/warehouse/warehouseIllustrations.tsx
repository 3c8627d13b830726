import {Circle, Path} from 'react-native-svg';

import {Colors} from '../../../uikit';
import {VehicleMaintenanceIllustration} from '../VehicleMaintenanceIllustration';

const DARK = '#2F313F';

const IllustrationBadge = ({path}: {path: string}) => (
  <>
    <Circle cx={14} cy={16} r={11} fill={Colors.white} />
    <Path d={path} fill={DARK} />
  </>
);

export const ManageOnHoldIllustration = () => (
  <VehicleMaintenanceIllustration>
    <IllustrationBadge path="M9 9H19V11.5L15.5 16L19 20.5V23H9V20.5L12.5 16L9 11.5Z" />
  </VehicleMaintenanceIllustration>
);

export const ManageTransitIllustration = () => (
  <VehicleMaintenanceIllustration>
    <IllustrationBadge path="M14 8C15 8 15.4 9.2 15.4 10.4V13.6L22 17.6V19.4L15.4 17.4V21L17.2 22.4V23.8L14 22.9L10.8 23.8V22.4L12.6 21V17.4L6 19.4V17.6L12.6 13.6V10.4C12.6 9.2 13 8 14 8Z" />
  </VehicleMaintenanceIllustration>
);
