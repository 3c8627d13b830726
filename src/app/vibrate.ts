import {FeedbackType, triggerHaptics} from '../uikit/helpers/haptics';

/** A light buzz. A phone that cannot buzz stays still, and nothing else depends on it. */
export function vibrate(): void {
  triggerHaptics(FeedbackType.Light).catch(() => undefined);
}
