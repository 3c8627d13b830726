import {type SharedValue, useDerivedValue} from 'react-native-reanimated';

import {useHidableComponentAnimation} from './useHidableComponentAnimation';

export type StickyHeaderAnimationName = 'opacityAnimation' | 'slideDownAnimation';

export interface StickyHeaderAnimationOptions {
  scrollY: SharedValue<number>;
  /** If false, the header looks as if the page were scrolled to the top. */
  isScrollActive?: boolean;
  animation?: StickyHeaderAnimationName;
  headerHeight: number;
  /** Scroll offset at which the bar is fully visible. Defaults to the header's height. */
  pivotPoint?: number;
  /**
   * Scroll offset at which the shadow is fully visible. The shadow and the components below the bar only appear once
   * the bar is fully visible, even if their pivot points are smaller.
   */
  pivotShadowPoint?: number;
  hasNoShadow?: boolean;
  bottomComponentHeight?: number;
  bottomComponentPivotPoint?: number;
  hidableComponentHeight?: number;
  hidableComponentPivotPoint?: number;
  isHidableComponentActive?: boolean;
}

/** Scroll distance over which an element appears. */
const REVEAL_DISTANCE = 56;
const TITLE_SLIDE_DISTANCE = 8;
/** Far enough to hide a component of any height, even before the height has been measured. */
const OFF_SCREEN_Y = -10_000;

/** Returns 0 until the offset is within `REVEAL_DISTANCE` of the pivot, and then increases to 1 at the pivot. */
function getVisibleFraction(offset: number, pivot: number): number {
  'worklet';
  const start = Math.max(pivot - REVEAL_DISTANCE, 0);
  if (offset >= pivot) return 1;
  return offset <= start ? 0 : (offset - start) / (pivot - start);
}

/**
 * Returns the position of a component that slides out from behind the bar. While hidden, the component is moved off
 * screen, because the bar may not be there to cover it.
 */
function getContainerY(visibleFraction: number, visibleY: number, height: number): number {
  'worklet';
  return visibleFraction ? visibleY - height * (1 - visibleFraction) : OFF_SCREEN_Y;
}

/** Returns the animated positions and opacities of the header's elements. */
export function useStickyHeaderAnimations({
  scrollY,
  isScrollActive = true,
  animation = 'opacityAnimation',
  headerHeight,
  pivotPoint = headerHeight,
  pivotShadowPoint = 0,
  hasNoShadow = false,
  bottomComponentHeight = 0,
  bottomComponentPivotPoint = 0,
  hidableComponentHeight = 0,
  hidableComponentPivotPoint = 0,
  isHidableComponentActive,
}: StickyHeaderAnimationOptions) {
  const isSliding = animation === 'slideDownAnimation';
  const earliestPivot = pivotPoint + REVEAL_DISTANCE;
  const shadowPivot = Math.max(pivotShadowPoint, earliestPivot);
  const bottomPivot = Math.max(bottomComponentPivotPoint, earliestPivot);
  const hidablePivot = Math.max(hidableComponentPivotPoint, earliestPivot);

  const offset = useDerivedValue(() => (isScrollActive ? scrollY.value : 0));
  const barFraction = useDerivedValue(() => getVisibleFraction(offset.value, pivotPoint));
  const bottomFraction = useDerivedValue(() => getVisibleFraction(offset.value, bottomPivot));
  const returnedFraction = useHidableComponentAnimation({
    scrollY,
    height: hidableComponentHeight,
    isActive: isHidableComponentActive,
  });
  // The component is hidden while the page scrolls down, and also near the top of the page.
  const hidableFraction = useDerivedValue(() =>
    Math.min(returnedFraction.value, getVisibleFraction(offset.value, hidablePivot)),
  );

  const containerY = useDerivedValue(() => (isSliding ? (barFraction.value - 1) * headerHeight : 0));
  const backgroundOpacity = useDerivedValue(() => (isSliding ? 1 : barFraction.value));
  const contentY = useDerivedValue(() => (isSliding ? 0 : (1 - barFraction.value) * TITLE_SLIDE_DISTANCE));
  const contentOpacity = useDerivedValue(() => (isSliding ? 1 : barFraction.value));

  const bottomContainerY = useDerivedValue(() =>
    getContainerY(bottomFraction.value, headerHeight, bottomComponentHeight),
  );
  const visibleHidableComponentY = useDerivedValue(() => headerHeight + bottomComponentHeight * bottomFraction.value);
  const bottomHidableContainerY = useDerivedValue(() =>
    getContainerY(hidableFraction.value, visibleHidableComponentY.value, hidableComponentHeight),
  );
  const componentContentY = useDerivedValue(() => 0);

  const shadowY = useDerivedValue(() =>
    Math.max(
      containerY.value + headerHeight,
      bottomContainerY.value + bottomComponentHeight,
      bottomHidableContainerY.value + hidableComponentHeight,
    ),
  );
  const shadowOpacity = useDerivedValue(() => (hasNoShadow ? 0 : getVisibleFraction(offset.value, shadowPivot)));
  const iconButtonShadowOpacity = useDerivedValue(() => 1 - barFraction.value);

  return {
    pivotPoint,
    containerY,
    backgroundOpacity,
    contentY,
    contentOpacity,
    shadowY,
    shadowOpacity,
    bottomContainerY,
    bottomComponentContentY: componentContentY,
    bottomComponentContentOpacity: bottomFraction,
    bottomHidableContainerY,
    bottomHidableContainerContentY: componentContentY,
    bottomHidableContainerContentOpacity: hidableFraction,
    visibleBottomComponentY: headerHeight,
    visibleHidableComponentY,
    iconButtonShadowOpacity,
  };
}
