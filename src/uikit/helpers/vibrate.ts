import {FeedbackType, triggerHaptics} from './haptics';

/** Vibrates briefly. Does nothing if the phone can't vibrate. */
export function vibrate(kind: FeedbackType = FeedbackType.Light): void {
  triggerHaptics(kind).catch(() => undefined);
}
