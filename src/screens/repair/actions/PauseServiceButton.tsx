/*
 * Shows a large pause button whose title carries the running repair time. A one-second timer
 * formats the elapsed time into state, and both the title and its size are derived from that same
 * string, so they change together.
 */
import {useEffect, useState} from 'react';
import {useIntl} from 'react-intl';
import type {StyleProp, ViewStyle} from 'react-native';

import {ButtonLarge} from '../../../components/buttons/ButtonLarge';
import {useGetHalfWidthTitleSize} from '../../../components/buttons/useGetHalfWidthTitleSize';
import {Colors} from '../../../uikit';
import {formatRepairDistanceToNow} from './formatRepairDistanceToNow';

interface PauseServiceButtonProps {
  /** Unix timestamp in seconds. */
  repairStart: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Button that pauses the repair and shows how long it has been running. */
export function PauseServiceButton({repairStart, onPress, style}: PauseServiceButtonProps) {
  const intl = useIntl();
  const getTitleSize = useGetHalfWidthTitleSize();
  // The start is multiplied by 1000 because Date takes milliseconds. A repair that began 425
  // seconds ago starts out as "07:05".
  const [since, setSince] = useState(() => formatRepairDistanceToNow(new Date(repairStart * 1000), intl));
  useEffect(() => {
    const update = () => setSince(formatRepairDistanceToNow(new Date(repairStart * 1000), intl));
    // Without this direct call, a changed repairStart or language would show the old text until
    // the first tick, one second later.
    update();
    const timer = setInterval(update, 1000);
    return () => clearInterval(timer);
  }, [repairStart, intl]);
  const intlId = $tk.views.RepairCardScreen.pauseServiceButtonTitle;
  return (
    <ButtonLarge
      noShadow
      intlId={intlId}
      intlValues={{since}}
      titleSize={getTitleSize(intlId, {since})}
      iconName="pause"
      color={Colors.bg.neutralSecondary}
      textColor={Colors.content.primary}
      onPress={onPress}
      style={style}
      testID={$tid.screens.RepairCardScreen.pauseRepairButton}
    />
  );
}
