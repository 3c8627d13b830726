import type {ComponentProps} from 'react';
import {Circle, Path, Svg} from 'react-native-svg';

import {Colors} from '../../uikit';

type SvgProps = ComponentProps<typeof Svg>;

const summaryIconProps: SvgProps = {
  width: 20,
  height: 20,
  viewBox: '0 0 20 20',
  fill: 'none',
  stroke: Colors.white,
  strokeWidth: 1.667,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
};

export const FixedIssuesIcon = (props: SvgProps) => (
  <Svg {...summaryIconProps} {...props}>
    <Path d="M4.5 10.5L8.3 14.2L15.5 6" />
  </Svg>
);

export const UsedPartsIcon = (props: SvgProps) => (
  <Svg {...summaryIconProps} {...props}>
    <Path d="M12.3 5.3A0.8 0.8 0 0 0 12.3 6.4L13.6 7.7A0.8 0.8 0 0 0 14.7 7.7L17.6 4.8A4.9 4.9 0 0 1 11.1 11.3L5.8 16.6A1.8 1.8 0 0 1 3.3 14.1L8.6 8.8A4.9 4.9 0 0 1 15.2 2.3Z" />
  </Svg>
);

export const MissingPartsIcon = (props: SvgProps) => (
  <Svg {...summaryIconProps} {...props}>
    <Circle cx={10} cy={10} r={7.5} />
    <Path d="M10 5.5V10L13 11.7" />
  </Svg>
);
