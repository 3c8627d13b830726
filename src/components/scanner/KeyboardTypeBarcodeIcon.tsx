import {Path, Svg} from 'react-native-svg';

import {Colors} from '../../uikit';

const barOffsetsAndWidths = [
  [40, 80],
  [160, 80],
  [280, 40],
  [400, 80],
  [520, 120],
  [680, 40],
  [800, 120],
];

export const KeyboardTypeBarcodeIcon = () => (
  <Svg width={24} height={24} viewBox="0 96 960 960">
    <Path
      d={barOffsetsAndWidths.map(([left, width]) => `M${left},296h${width}v560h-${width}z`).join('')}
      fill={Colors.white}
    />
  </Svg>
);
