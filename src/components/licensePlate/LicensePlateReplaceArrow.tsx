import {Path, Svg} from 'react-native-svg';

import {Colors} from '../../uikit';

export const LicensePlateReplaceArrow = () => (
  <Svg width={36} height={16} viewBox="0 0 36 16" fill="none" strokeLinecap="round" strokeLinejoin="round">
    <Path d="M2 8H33M27 2L33 8L27 14" stroke={Colors.neutral500} strokeWidth={3} />
  </Svg>
);
