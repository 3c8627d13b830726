import {type IconName, useIntlMessage} from '../../uikit';
import {ButtonRoundIconCompact} from '../buttons/ButtonRoundIconCompact';

interface EquipmentButtonProps {
  onPress: () => void;
  isPending?: boolean;
  isSuccessful?: boolean;
  withText?: boolean;
  size?: number;
}

const createEquipmentButton = (iconName: IconName, textIntlId: string) =>
  function EquipmentButton({isPending, withText = true, ...button}: EquipmentButtonProps) {
    const label = useIntlMessage(textIntlId);
    return (
      <ButtonRoundIconCompact
        {...button}
        iconName={iconName}
        pending={isPending}
        textIntlId={withText ? textIntlId : undefined}
        accessibilityLabel={withText ? undefined : label}
      />
    );
  };

const texts = $tk.views.VehicleCard;

export const ButtonHelmetUnlock = createEquipmentButton('helmet-unlock', texts.unlock_helmet);
export const ButtonHelmetLock = createEquipmentButton('helmet-lock', texts.lock_helmet);
export const ButtonCableUnlock = createEquipmentButton('cable-unlock', texts.unlockCable);
export const ButtonCableLock = createEquipmentButton('cable-lock-filled', texts.lockCable);
