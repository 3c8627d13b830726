import {Circle, Path, Rect, Svg} from 'react-native-svg';

import {Colors} from '../../../uikit';

export const IotDisconnectedIllustration = () => (
  <Svg width={120} height={100} viewBox="0 0 120 100" fill="none" strokeLinecap="round" strokeLinejoin="round">
    <Rect x={30} y={58} width={60} height={30} rx={6} fill={Colors.bg.neutralSecondary} />
    <Rect x={30} y={58} width={60} height={30} rx={6} stroke={Colors.content.secondary} strokeWidth={3} />
    <Path d="M60 58V40" stroke={Colors.content.secondary} strokeWidth={3} />
    <Circle cx={60} cy={36} r={4} fill={Colors.content.secondary} />
    <Path
      d="M48 46A16 16 0 0 1 48 26M72 46A16 16 0 0 0 72 26M38 54A29 29 0 0 1 38 18M82 54A29 29 0 0 0 82 18"
      stroke={Colors.border.neutralSecondary}
      strokeWidth={4}
    />
    <Circle cx={44} cy={73} r={3} fill={Colors.content.dangerSecondary} />
    <Path d="M56 73H78" stroke={Colors.content.secondary} strokeWidth={3} />
  </Svg>
);
