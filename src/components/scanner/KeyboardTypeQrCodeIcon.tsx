import {Path, Svg} from 'react-native-svg';

import {Colors} from '../../uikit';

const finderPatternPositions = [
  [3, 3],
  [13, 3],
  [3, 13],
];
const qrModulePositions = [
  [13, 13],
  [17, 13],
  [15, 15],
  [19, 15],
  [13, 17],
  [17, 17],
  [15, 19],
  [19, 19],
];
const qrCodeSvgPath = [
  ...finderPatternPositions.map(([x, y]) => `M${x},${y}h8v8h-8zm2,2v4h4v-4z`),
  ...qrModulePositions.map(([x, y]) => `M${x},${y}h2v2h-2z`),
].join('');

export const KeyboardTypeQrCodeIcon = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Path d={qrCodeSvgPath} fill={Colors.white} fillRule="evenodd" />
  </Svg>
);
