import {Text, type TextProps} from '../../uikit';
import {useCountdownTimer} from './useCountdownTimer';

interface CountDownTimerProps extends Omit<TextProps, 'children'> {
  /** Unix timestamp in seconds. */
  endTime: number | null;
  onTimerFinished?: () => void;
}

export function CountDownTimer({endTime, onTimerFinished, ...text}: CountDownTimerProps) {
  const {hasExpired, formattedTime} = useCountdownTimer({endTime, onTimerExpired: onTimerFinished});
  return hasExpired ? null : (
    <Text type="BodyMAccent" {...text}>
      {formattedTime}
    </Text>
  );
}
