import {hapticFeedback} from '../../platform/hapticFeedback';

export const FeedbackType = {
  Light: 'light',
  Medium: 'medium',
  Success: 'success',
  Failure: 'failure',
} as const;
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType];

/**
 * Callers should ignore errors from this function, so that an action doesn't fail just because the phone can't vibrate.
 */
export async function triggerHaptics(kind: FeedbackType): Promise<void> {
  if (hapticFeedback.isSupported) await hapticFeedback.trigger(kind);
}

/** Does nothing, because haptics need no preparation on any supported platform. */
export async function prepareHaptics(_kind: FeedbackType): Promise<void> {}
