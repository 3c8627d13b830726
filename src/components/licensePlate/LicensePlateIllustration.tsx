import {Path, Rect, Svg} from 'react-native-svg';

const WHITE = '#FFFFFF';

export const LICENSE_PLATE_ILLUSTRATION_HEIGHT = 106;

/** Shows the worker where to find the code: on the label below the plate's digits and letters. */
export const LicensePlateIllustration = () => (
  <Svg
    width={72}
    height={LICENSE_PLATE_ILLUSTRATION_HEIGHT}
    viewBox="0 0 72 106"
    fill="none"
    stroke={WHITE}
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Rect x={1} y={1} width={70} height={70} rx={8} />
    {/* The digits 123 */}
    <Path d="M15 15L19 12V30M29 15A5 5 0 0 1 39 17C39 22 29 25 29 30H39M49 13H58L53 20A5 5 0 1 1 48 28" />
    {/* The letters ABC */}
    <Path d="M12 60L17 42L22 60M14 54H20M30 42V60H35A4.5 4.5 0 0 0 35 51H30M35 51A4.5 4.5 0 0 0 35 42H30M59 45A6 9 0 1 0 59 57" />
    <Rect x={1} y={81} width={70} height={24} rx={4} />
    <Path d="M9 89H40M9 97H32" />
    <Rect x={51} y={86} width={14} height={14} rx={1} />
    <Path d="M55 90H57M61 90V92M55 96H57M60 96H61" />
  </Svg>
);
