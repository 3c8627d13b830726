import type {ReactElement, ReactNode} from 'react';
import {Circle, Path, Rect, Svg} from 'react-native-svg';

import {Colors} from '../../uikit';

interface IssueIconProps {
  stroke?: string;
}

export type IssueIconComponent = (props: IssueIconProps) => ReactElement;

const createIssueIcon =
  (width: number, height: number, drawing: ReactNode): IssueIconComponent =>
  ({stroke = Colors.neutral900}) => (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${width} ${height}`}
      fill="none"
      stroke={stroke}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {drawing}
    </Svg>
  );

const createCategoryIcon = (drawing: ReactNode) => createIssueIcon(25, 24, drawing);
const createSubcategoryIcon = (drawing: ReactNode) => createIssueIcon(21, 20, drawing);

/** Battery with a lightning bolt. */
export const BatterySystemIssueIcon = createCategoryIcon(
  <>
    <Rect x={2} y={6} width={18} height={12} rx={2} />
    <Path d="M23.5,10v4" />
    <Path d="M12,8.5l-3,3.5h4l-3,3.5" />
  </>,
);

/** Brake warning light. */
export const BrakesSystemIssueIcon = createCategoryIcon(
  <>
    <Circle cx={12.5} cy={12} r={6.5} />
    <Path d="M12.5,8.8v3.6M12.5,15.2v0.1" />
    <Path d="M4,4.5a11.5,11.5 0 0 0 0,15M21,4.5a11.5,11.5 0 0 1 0,15" />
  </>,
);

/** Water drop next to a crack. */
export const CosmeticDamageAndWaterIssueIcon = createCategoryIcon(
  <>
    <Path d="M8.5,4c3.4,4 5.5,6.8 5.5,9.8a5.5,5.5 0 0 1 -11,0c0,-3 2.1,-5.8 5.5,-9.8z" />
    <Path d="M20,3l-2.5,5 4.5,3.5 -4,4.5 2.5,5" />
  </>,
);

/** Handlebar with thick grips. */
export const HandlebarAndThrottleIssueIcon = createCategoryIcon(
  <>
    <Path d="M3,7h4M18,7h4" strokeWidth={5} />
    <Path d="M7,7l3,3h5l3,-3M12.5,10v11" />
  </>,
);

/** Module that sends radio waves. */
export const IotAndDisplayIssueIcon = createCategoryIcon(
  <>
    <Rect x={2} y={9} width={13} height={12} rx={2} />
    <Path d="M5.5,13h6M5.5,17h3" />
    <Path d="M16,6.5a3.5,3.5 0 0 1 3,3M16,2a8,8 0 0 1 7.5,7.5" />
  </>,
);

/** License plate with letters. */
export const LicensePlateAndRegulatoryItemsIssueIcon = createCategoryIcon(
  <>
    <Rect x={1.5} y={5} width={22} height={14} rx={2} />
    <Path d="M5.5,15l2.5,-6 2.5,6M6.3,13.2h3.4M14,10.5l2,-1.5v6M19.5,9v6" strokeWidth={1.7} />
  </>,
);

/** Headlight with beams. */
export const LightsAndReflectorsIssueIcon = createCategoryIcon(
  <>
    <Path d="M12,5h-2.5a7,7 0 0 0 0,14h2.5z" />
    <Path d="M16,7l6.5,-2M16,12h7M16,17l6.5,2" />
  </>,
);

/** Front fork. */
export const MainFrameAndForkIssueIcon = createCategoryIcon(
  <Path d="M12.5,2v7M7,21v-8.5a3.5,3.5 0 0 1 3.5,-3.5h4a3.5,3.5 0 0 1 3.5,3.5v8.5M4.5,21h5M15.5,21h5M9.5,2h6" />,
);

/** Mudguard above a wheel. */
export const MudguardsIssueIcon = createCategoryIcon(
  <>
    <Path d="M2.5,14a10,10 0 0 1 20,0" strokeWidth={3} />
    <Circle cx={12.5} cy={15.5} r={5.5} />
    <Path d="M12.5,15.4v0.2" />
  </>,
);

export const QrCodeIssueIcon = createCategoryIcon(
  <>
    <Rect x={3} y={2.5} width={7} height={7} />
    <Rect x={15} y={2.5} width={7} height={7} />
    <Rect x={3} y={14.5} width={7} height={7} />
    <Path d="M15,14.5h3v3M22,14.5v3M15,21.5h1M20,21.5h2" />
  </>,
);

/** Wheel with a tire and spokes. */
export const WheelsAndTiresIssueIcon = createCategoryIcon(
  <>
    <Circle cx={12.5} cy={12} r={9.5} strokeWidth={3} />
    <Path d="M12.5,5.5v13M6.9,8.7l11.2,6.6M6.9,15.3l11.2,-6.6" strokeWidth={1.5} />
  </>,
);

/** Box with an open lid. */
export const BatteryHatchIssueIcon = createSubcategoryIcon(
  <>
    <Path d="M2.5,9.5h16v8.5h-16zM2.5,9.5l13,-7" />
    <Path d="M11.5,11.5l-2.5,2.3h3l-2.5,2.3" strokeWidth={1.5} />
  </>,
);

/** Phone with a padlock. */
export const ScreenStillBlockedIssueIcon = createSubcategoryIcon(
  <>
    <Rect x={3.5} y={1} width={14} height={18} rx={2.5} />
    <Rect x={7.5} y={9.5} width={6} height={4.5} strokeWidth={1.5} />
    <Path d="M8.5,9.5v-1.5a2,2 0 0 1 4,0v1.5" strokeWidth={1.5} />
  </>,
);

/** Wrench. */
export const GenericIssueIcon = createCategoryIcon(
  <Path d="M21.5,7a5.5,5.5 0 0 1 -7.4,6.3l-6.6,6.6a2.3,2.3 0 0 1 -3.3,-3.3l6.6,-6.6a5.5,5.5 0 0 1 6.8,-7.2l-3.3,3.4 0.6,2.9 2.9,0.6z" />,
);
