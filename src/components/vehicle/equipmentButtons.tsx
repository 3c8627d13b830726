import {type IconName, useIntlMessage} from '../../uikit';
import {ButtonRoundIconCompact} from '../buttons/ButtonRoundIconCompact';

interface EquipmentButtonProps {
  onPress: () => void;
  isPending?: boolean;
  isSuccessful?: boolean;
  withText?: boolean;
  size?: number;
}

const createEquipmentButtonComponent = (iconName: IconName, textIntlId: string) =>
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

const intlIds = $tk.views.VehicleCard;

export const ButtonHelmetUnlock = createEquipmentButtonComponent('helmet-unlock', intlIds.unlock_helmet);
export const ButtonHelmetLock = createEquipmentButtonComponent('helmet-lock', intlIds.lock_helmet);
export const ButtonCableUnlock = createEquipmentButtonComponent('cable-unlock', intlIds.unlockCable);
export const ButtonCableLock = createEquipmentButtonComponent('cable-lock-filled', intlIds.lockCable);
