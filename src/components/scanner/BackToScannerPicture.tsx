import {Path, Svg} from 'react-native-svg';

import {Colors} from '../../uikit';

const WIDTH = 200;
const HEIGHT = 72;
const CORNER = 'v-8a8,8 0 0 1 8,-8h8';

/** The corners of a code frame. */
export const BackToScannerPicture = () => (
  <Svg width={WIDTH} height={HEIGHT} fill="none" stroke={Colors.white700} strokeWidth={2} strokeLinecap="round">
    <Path d={`M1,17${CORNER}`} />
    <Path d={`M1,17${CORNER}`} transform={`matrix(-1 0 0 1 ${WIDTH} 0)`} />
    <Path d={`M1,17${CORNER}`} transform={`matrix(1 0 0 -1 0 ${HEIGHT})`} />
    <Path d={`M1,17${CORNER}`} transform={`matrix(-1 0 0 -1 ${WIDTH} ${HEIGHT})`} />
  </Svg>
);
