export type HapticKind = 'light' | 'medium' | 'success' | 'failure';

export interface HapticFeedback {
  isSupported: boolean;
  trigger(kind: HapticKind): Promise<void>;
}
