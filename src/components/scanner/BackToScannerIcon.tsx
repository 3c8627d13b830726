import {Path, Svg} from 'react-native-svg';

import {Colors} from '../../uikit';

const ICON_WIDTH = 200;
const ICON_HEIGHT = 72;
const CORNER_SVG_PATH = 'v-8a8,8 0 0 1 8,-8h8';

/** Four corner brackets, like the frame around the scanner's cutout. */
export const BackToScannerIcon = () => (
  <Svg
    width={ICON_WIDTH}
    height={ICON_HEIGHT}
    fill="none"
    stroke={Colors.white700}
    strokeWidth={2}
    strokeLinecap="round"
  >
    <Path d={`M1,17${CORNER_SVG_PATH}`} />
    <Path d={`M1,17${CORNER_SVG_PATH}`} transform={`matrix(-1 0 0 1 ${ICON_WIDTH} 0)`} />
    <Path d={`M1,17${CORNER_SVG_PATH}`} transform={`matrix(1 0 0 -1 0 ${ICON_HEIGHT})`} />
    <Path d={`M1,17${CORNER_SVG_PATH}`} transform={`matrix(-1 0 0 -1 ${ICON_WIDTH} ${ICON_HEIGHT})`} />
  </Svg>
);
