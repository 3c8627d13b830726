import {Animated, Easing} from 'react-native';

export type AnimationConfig = {
  delay?: number;
  duration?: number | null;
  easing?: (progress: number) => number;
  isInteraction?: boolean;
  useNativeDriver?: boolean;
};

const DEFAULT_DURATION_MS = 150;

/** `useNativeDriver` is off, because the native driver can't animate colors and layout. */
export const DefaultAnimationConfig = {
  delay: 0,
  duration: DEFAULT_DURATION_MS,
  easing: Easing.linear,
  isInteraction: true,
  useNativeDriver: false,
} satisfies AnimationConfig;

type ProgressSetter = (progress: Animated.Value) => void;

function stopAndGetProgress(progress: Animated.Value): number {
  let reached = 1;
  progress.stopAnimation(value => {
    reached = value;
  });
  return reached;
}

/**
 * Animates to a new state. If this interrupts the previous animation at 40%, for example, the new one starts at 60%. A
 * control that returns to its previous state then continues from its current appearance, and only needs 40% of the
 * time.
 */
export function restartAnimation(
  current: Animated.Value | undefined,
  setProgress: ProgressSetter,
  onStart?: () => void,
  onEnd?: Animated.EndCallback,
  config?: AnimationConfig,
): void {
  const coveredFraction = current ? stopAndGetProgress(current) : 0;
  onStart?.();
  const progress = new Animated.Value(1 - coveredFraction);
  setProgress(progress);
  Animated.timing(progress, {
    ...DefaultAnimationConfig,
    ...config,
    toValue: 1,
    duration: (config?.duration ?? DEFAULT_DURATION_MS) * coveredFraction,
  }).start(onEnd);
}

/** Shows the new state without an animation. */
export function resetAnimation(current: Animated.Value | undefined, setProgress: ProgressSetter): void {
  if (!current) return;
  current.stopAnimation();
  setProgress(new Animated.Value(1));
}

export function cleanupAnimation(current: Animated.Value | undefined): void {
  if (!current) return;
  current.stopAnimation();
  current.removeAllListeners();
}
