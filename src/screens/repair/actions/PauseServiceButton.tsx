import {useEffect, useState} from 'react';
import {useIntl} from 'react-intl';
import {type StyleProp, useWindowDimensions, type ViewStyle} from 'react-native';

import {ButtonLarge} from '../../../components/buttons/ButtonLarge';
import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import {Colors} from '../../../uikit';
import {formatRepairDistanceToNow} from './formatRepairDistanceToNow';

interface PauseServiceButtonProps {
  vehicle: VehicleAndReportsState['vehicle'];
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const TITLE_SIZE = 18;
/** What padding and glyph leave of a half of the footer, counted in letters of an average width. */
const getTitleSize = (windowWidth: number, title: string) =>
  Math.min(TITLE_SIZE, Math.floor(((windowWidth - 64) / 2 - 64) / (title.length * 0.46)));

/** Shows how long the repair has lasted. */
export function PauseServiceButton({vehicle: {in_state_since: start = 0}, onPress, style}: PauseServiceButtonProps) {
  const {width} = useWindowDimensions();
  const intl = useIntl();
  const [since, setSince] = useState(() => formatRepairDistanceToNow(new Date(start * 1000), intl));
  useEffect(() => {
    const update = () => setSince(formatRepairDistanceToNow(new Date(start * 1000), intl));
    update();
    const timer = setInterval(update, 1000);
    return () => clearInterval(timer);
  }, [start, intl]);
  const intlId = $tk.views.RepairCardScreen.pauseServiceButtonTitle;
  return (
    <ButtonLarge
      noShadow
      intlId={intlId}
      intlValues={{since}}
      titleSize={getTitleSize(width, intl.formatMessage({id: intlId}, {since}))}
      iconName="pause"
      color={Colors.bg.neutralSecondary}
      textColor={Colors.content.primary}
      onPress={onPress}
      style={style}
      testID={$tid.screens.RepairCardScreen.pauseRepairButton}
    />
  );
}
