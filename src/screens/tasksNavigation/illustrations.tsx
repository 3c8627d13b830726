import {Circle, G, Path, Rect, Svg} from 'react-native-svg';

import {Colors} from '../../uikit';

const ILLUSTRATION_HEIGHT = 121;

/** Draws a worker in a round badge with a check mark. The center of the badge is at x = 0. */
const FinishedWorkerBadge = () => (
  <>
    <Circle cx={0} cy={60} r={56} fill={Colors.bg.neutralSecondary} />
    <Circle cx={0} cy={46} r={16} fill={Colors.content.secondary} />
    <Path d="M-17,42a17,17 0 0 1 34,0h6v4h-40z" fill={Colors.bg.promoPrimary} />
    <Path d="M-32,104c0,-26 14,-36 32,-36s32,10 32,36a56,56 0 0 1 -64,0z" fill={Colors.bg.promoPrimary} />
    <Path d="M-14,71v39M14,71v39M-27,91h54" stroke={Colors.white} strokeWidth={4} />
    <Circle cx={38} cy={98} r={19} fill={Colors.bg.positivePrimary} stroke={Colors.layer.floor1} strokeWidth={4} />
    <Path
      d="M30,98l6,6 11,-11"
      stroke={Colors.white}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </>
);

/** x, y and rotation of each piece of confetti. */
const confettiPieces = [
  [12, 20, 20],
  [26, 58, 70],
  [8, 92, -30],
  [40, 8, 45],
  [160, 8, -20],
  [178, 36, 60],
  [192, 74, 10],
  [174, 110, -50],
  [30, 112, 15],
];
const confettiColors = [Colors.bg.warningPrimary, Colors.bg.promoPrimary, Colors.bg.positivePrimary];

interface IllustrationProps {
  /** Defaults to the height for which the illustration was drawn. */
  height?: number;
}

export const TasksNavigationCompleteIllustration = ({height = ILLUSTRATION_HEIGHT}: IllustrationProps) => (
  <Svg width="100%" height={height} viewBox={`0 0 201 ${ILLUSTRATION_HEIGHT}`}>
    {confettiPieces.map(([x, y, angle], index) => (
      <G key={`${x}/${y}`} transform={`translate(${x}, ${y}) rotate(${angle})`}>
        {index % 2 ? (
          <Circle r={3.5} fill={confettiColors[index % 3]} />
        ) : (
          <Rect x={-5} y={-2.5} width={10} height={5} rx={1} fill={confettiColors[index % 3]} />
        )}
      </G>
    ))}
    <G transform="translate(100.5, 0)">
      <FinishedWorkerBadge />
    </G>
  </Svg>
);

export const TasksNavigationEndIllustration = ({height = ILLUSTRATION_HEIGHT}: IllustrationProps) => (
  <Svg width="100%" height={height} viewBox={`0 0 327 ${ILLUSTRATION_HEIGHT}`}>
    <G transform="translate(163.5, 0)">
      <FinishedWorkerBadge />
    </G>
  </Svg>
);
