import {hapticFeedback} from '../../platform/hapticFeedback';

export const FeedbackType = {
  Light: 'light',
  Medium: 'medium',
  Success: 'success',
  Failure: 'failure',
} as const;
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType];

/** Nobody waits for it: callers swallow its rejection, for a missing buzz never stops the action that asked for it. */
export async function triggerHaptics(kind: FeedbackType): Promise<void> {
  if (hapticFeedback.isSupported) await hapticFeedback.trigger(kind);
}

/** Some platforms can warm up before a buzz; Android need not. */
export async function prepareHaptics(_kind: FeedbackType): Promise<void> {}
