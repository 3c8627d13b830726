import {type ButtonRoundIconCompactProps} from '../../../components/buttons/ButtonRoundIconCompact';
import {ButtonRoundIconCompact} from '../../../components/buttons/ButtonRoundIconCompact';
import {Colors} from '../../../uikit';

type IconButtonProps = Pick<ButtonRoundIconCompactProps, 'onPress' | 'disabled'>;

interface ButtonIconRingProps {
  isRinging: boolean;
  onRingPress: () => void;
  onSilencePress: () => void;
  disabled?: boolean;
}

export const ButtonIconRing = ({isRinging, onRingPress, onSilencePress, disabled}: ButtonIconRingProps) => (
  <ButtonRoundIconCompact
    {...(isRinging
      ? {
          iconName: 'bell-filled',
          iconTint: Colors.content.promoSecondary,
          iconBackgroundColor: Colors.purple100,
          textIntlId: $tk.actions.silent,
          onPress: onSilencePress,
        }
      : {iconName: 'bell', textIntlId: $tk.actions.ring, onPress: onRingPress})}
    disabled={disabled}
  />
);

export const ButtonIconVehicleIsFine = (props: IconButtonProps) => (
  <ButtonRoundIconCompact
    {...props}
    iconName="thumbs-up"
    iconTint={Colors.white}
    iconBackgroundColor={props.disabled ? Colors.green300 : Colors.content.actionSecondary}
    textIntlId={$tk.actions.vehicleIsFine}
  />
);

export const ButtonIconHistory = (props: IconButtonProps) => (
  <ButtonRoundIconCompact {...props} iconName="history" textIntlId={$tk.actions.history} />
);

export const ButtonIconReplaceQR = (props: IconButtonProps) => (
  <ButtonRoundIconCompact {...props} iconName="qr-code" textIntlId={$tk.views.ScooterMenu.replaceQRPlate} />
);

export const ButtonIconReplaceLicensePlate = (props: IconButtonProps) => (
  <ButtonRoundIconCompact
    {...props}
    iconName="task-licence-plate-replacement"
    textIntlId={$tk.views.ScooterMenu.replaceLicensePlate}
  />
);

export const ButtonIconMore = (props: IconButtonProps) => (
  <ButtonRoundIconCompact {...props} iconName="menu-horizontal" textIntlId={$tk.actions.more} />
);
