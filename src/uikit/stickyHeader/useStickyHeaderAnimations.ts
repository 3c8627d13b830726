import {type SharedValue, useDerivedValue} from 'react-native-reanimated';

import {useHidableComponentAnimation} from './useHidableComponentAnimation';

export type StickyHeaderAnimation = 'opacityAnimation' | 'slideDownAnimation';

export interface StickyHeaderAnimationOptions {
  /** The scroll offset of the page. */
  scrollY: SharedValue<number>;
  /** While false the header stays as at the top of the page. */
  isScrollActive?: boolean;
  animation?: StickyHeaderAnimation;
  headerHeight: number;
  /** The scroll offset from which on the bar is all there; the header's height by default. */
  pivotPoint?: number;
  /** The same of the shadow and of the components below; they come in after the bar at the earliest. */
  pivotShadowPoint?: number;
  hasNoShadow?: boolean;
  bottomComponentHeight?: number;
  bottomComponentPivotPoint?: number;
  hidableComponentHeight?: number;
  hidableComponentPivotPoint?: number;
  isHidableComponentActive?: boolean;
}

/** Scrolled points that it takes to bring something in. */
const RANGE = 56;
const TITLE_SLIDE_DISTANCE = 8;
/** Far enough for a component of any height, also for one that is not measured yet. */
const OFF_SCREEN_Y = -10_000;

/** 0 before the last points ahead of the pivot, 1 from the pivot on. */
function getVisibleFraction(offset: number, pivot: number): number {
  'worklet';
  const start = Math.max(pivot - RANGE, 0);
  if (offset >= pivot) return 1;
  return offset <= start ? 0 : (offset - start) / (pivot - start);
}

/** Offset of a component that comes out from behind the bar. A bar that is not in yet would not cover it. */
function getContainerY(visibleFraction: number, visibleY: number, height: number): number {
  'worklet';
  return visibleFraction ? visibleY - height * (1 - visibleFraction) : OFF_SCREEN_Y;
}

/** What a header that follows the scrolling page is moved and faded by. */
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
  const earliestPivot = pivotPoint + RANGE;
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
