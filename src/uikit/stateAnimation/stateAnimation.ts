import {Animated, Easing} from 'react-native';

export type AnimationConfig = {
  delay?: number;
  duration?: number | null;
  easing?: (progress: number) => number;
  isInteraction?: boolean;
  useNativeDriver?: boolean;
};

const DEFAULT_DURATION_MS = 150;

/** Colours and layout are animated, which the native driver cannot do. */
export const DefaultAnimationConfig = {
  delay: 0,
  duration: DEFAULT_DURATION_MS,
  easing: Easing.linear,
  isInteraction: true,
  useNativeDriver: false,
} satisfies AnimationConfig;

type SetProgress = (progress: Animated.Value) => void;

function stopAndGetProgress(progress: Animated.Value): number {
  let reached = 1;
  progress.stopAnimation(value => {
    reached = value;
  });
  return reached;
}

/**
 * Starts the way to a new state. An animation that is cut short has covered a part of its way; the new one
 * starts mirrored, so that going back continues from the look of this moment and takes no longer than the way there.
 */
export function restartAnimation(
  current: Animated.Value | undefined,
  setProgress: SetProgress,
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

/** Shows the new state at once. */
export function resetAnimation(current: Animated.Value | undefined, setProgress: SetProgress): void {
  if (!current) return;
  current.stopAnimation();
  setProgress(new Animated.Value(1));
}

export function cleanupAnimation(current: Animated.Value | undefined): void {
  if (!current) return;
  current.stopAnimation();
  current.removeAllListeners();
}
