import {hapticFeedback} from '../../platform/hapticFeedback';

export const FeedbackType = {
  Light: 'light',
  Medium: 'medium',
  Success: 'success',
  Failure: 'failure',
} as const;
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType];

/** Callers should ignore errors from this function, because an action must not fail if the phone can't vibrate. */
export async function triggerHaptics(kind: FeedbackType): Promise<void> {
  if (hapticFeedback.isSupported) await hapticFeedback.trigger(kind);
}

/** Does nothing, because Android doesn't need to prepare its haptics. Other platforms do, to avoid a delay. */
export async function prepareHaptics(_kind: FeedbackType): Promise<void> {}
