import {Colors} from '../../uikit';
import {ButtonRoundIconCompact} from '../buttons/ButtonRoundIconCompact';

interface ButtonParkUnlockProps {
  isLocked: boolean;
  onPress: () => void;
  testID?: string;
}

export const ButtonParkUnlock = ({isLocked, ...button}: ButtonParkUnlockProps) => (
  <ButtonRoundIconCompact
    {...button}
    {...(isLocked
      ? {iconName: 'lock', textIntlId: $tk.views.VehicleCard.unlock}
      : {
          iconName: 'unlock',
          iconTint: Colors.content.promoSecondary,
          iconBackgroundColor: Colors.purple100,
          textIntlId: $tk.views.VehicleCard.lock,
        })}
  />
);
