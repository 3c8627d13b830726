import {FeedbackType, triggerHaptics} from './haptics';

/** A short buzz. A phone that cannot buzz stays still, and nothing else depends on it. */
export function vibrate(kind: FeedbackType = FeedbackType.Light): void {
  triggerHaptics(kind).catch(() => undefined);
}
