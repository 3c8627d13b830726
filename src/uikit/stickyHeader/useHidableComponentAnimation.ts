import {
  clamp,
  type DerivedValue,
  type SharedValue,
  useAnimatedReaction,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';

export interface HidableComponentAnimationOptions {
  scrollY: SharedValue<number>;
  height: number;
  /** While false the component stays away. */
  isActive?: boolean;
}

/**
 * How much of a component shows, 0 to 1, that leaves with the content as the page scrolls down and returns as soon as
 * it scrolls up.
 */
export function useHidableComponentAnimation({
  scrollY,
  height,
  isActive = true,
}: HidableComponentAnimationOptions): DerivedValue<number> {
  const visibleFraction = useSharedValue(0);
  useAnimatedReaction(
    () => scrollY.value,
    (offset, previousOffset) => {
      if (previousOffset === null || !height) return;
      visibleFraction.value = clamp(visibleFraction.value - (offset - previousOffset) / height, 0, 1);
    },
  );
  return useDerivedValue(() => (isActive ? visibleFraction.value : 0));
}
