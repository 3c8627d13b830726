import {useIntl} from 'react-intl';

import {Colors} from '../../uikit';
import {ButtonRoundIconCompact} from '../buttons/ButtonRoundIconCompact';

export const ButtonRingMode = {ring: 0, silence: 1} as const;
export type ButtonRingMode = (typeof ButtonRingMode)[keyof typeof ButtonRingMode];

interface ButtonRingProps {
  buttonRingMode: ButtonRingMode;
  onRingPress?: () => void;
  onSilencePress?: () => void;
  withText?: boolean;
  testID?: string;
}

const captionIntlId = $tk.views.VehicleCard.sound;

export function ButtonRing({buttonRingMode, onRingPress, onSilencePress, withText = true, testID}: ButtonRingProps) {
  const {formatMessage} = useIntl();
  const isRinging = buttonRingMode === ButtonRingMode.silence;
  return (
    <ButtonRoundIconCompact
      iconName={isRinging ? 'sound-off' : 'sound-on'}
      iconTint={isRinging ? Colors.content.promoSecondary : undefined}
      iconBackgroundColor={isRinging ? Colors.purple100 : Colors.bg.neutralSecondary}
      textIntlId={withText ? captionIntlId : undefined}
      accessibilityLabel={withText ? undefined : formatMessage({id: captionIntlId})}
      onPress={isRinging ? onSilencePress : onRingPress}
      testID={testID}
    />
  );
}
