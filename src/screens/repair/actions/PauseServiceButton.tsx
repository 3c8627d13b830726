import {useEffect, useState} from 'react';
import {useIntl} from 'react-intl';
import type {StyleProp, ViewStyle} from 'react-native';

import {ButtonLarge} from '../../../components/buttons/ButtonLarge';
import {useGetHalfWidthTitleSize} from '../../../components/buttons/useGetHalfWidthTitleSize';
import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import {Colors} from '../../../uikit';
import {formatRepairDistanceToNow} from './formatRepairDistanceToNow';

interface PauseServiceButtonProps {
  vehicle: VehicleAndReportsState['vehicle'];
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Button that pauses the repair and shows how long it has been running. */
export function PauseServiceButton({vehicle: {in_state_since: start = 0}, onPress, style}: PauseServiceButtonProps) {
  const intl = useIntl();
  const getTitleSize = useGetHalfWidthTitleSize();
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
