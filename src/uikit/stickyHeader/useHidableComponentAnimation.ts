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
  /** If false, the component stays hidden. */
  isActive?: boolean;
}

/**
 * Returns how much of the component is visible, from 0 to 1. The component scrolls away with the content when the page
 * scrolls down, and returns as soon as the page scrolls up.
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
