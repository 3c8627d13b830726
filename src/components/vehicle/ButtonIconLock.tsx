import {Colors} from '../../uikit';
import {ButtonRoundIconCompact} from '../buttons/ButtonRoundIconCompact';

interface ButtonIconLockProps {
  isLocked: boolean;
  onUnlockPress: () => void;
  onLockPress: () => void;
  disabled?: boolean;
  testID?: string;
}

/** The icon shows the current state, and the caption shows what a press does. */
export const ButtonIconLock = ({isLocked, onUnlockPress, onLockPress, disabled, testID}: ButtonIconLockProps) => (
  <ButtonRoundIconCompact
    {...(isLocked
      ? {iconName: 'lock', textIntlId: $tk.actions.unlock, onPress: onUnlockPress}
      : {
          iconName: 'unlock',
          iconTint: Colors.content.promoSecondary,
          iconBackgroundColor: Colors.purple100,
          textIntlId: $tk.actions.lock,
          onPress: onLockPress,
        })}
    disabled={disabled}
    testID={testID}
  />
);
