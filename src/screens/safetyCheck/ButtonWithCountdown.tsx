import {Button, type ButtonProps} from '../../uikit';

interface ButtonWithCountdownProps extends Omit<ButtonProps, 'disabled' | 'children'> {
  timerValueInSeconds?: number;
  isEnabled: boolean;
}

/** Shows the remaining seconds until the button is enabled. */
export const ButtonWithCountdown = ({
  timerValueInSeconds = 0,
  isEnabled,
  intlId,
  ...button
}: ButtonWithCountdownProps) => {
  const isCounting = !isEnabled && timerValueInSeconds > 0;
  return (
    <Button {...button} disabled={!isEnabled} intlId={isCounting ? undefined : intlId}>
      {isCounting ? String(timerValueInSeconds) : undefined}
    </Button>
  );
};
