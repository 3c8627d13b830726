import {type ReactNode, useEffect, useMemo, useState} from 'react';
import {StyleSheet} from 'react-native';
import {Gesture, GestureDetector, type PanGesture} from 'react-native-gesture-handler';
import Animated, {
  clamp,
  type SharedValue,
  useAnimatedProps,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import Svg, {Path} from 'react-native-svg';
import {scheduleOnRN} from 'react-native-worklets';

import {ElevationStyles} from '../colors/ElevationStyles';
import {getHitSlop} from '../helpers/getHitSlop';
import {FeedbackType, prepareHaptics} from '../helpers/haptics';
import {vibrate} from '../helpers/vibrate';
import {Spinner} from '../spinner/Spinner';
import {slidingButtonTestIDs} from './slidingButtonTestIDs';
import {interpolateSvgMorphPath, type SlidingButtonVariant, svgMorphStages} from './svgMorph';

export const BUTTON_HEIGHT = 56;
export const CURSOR_SIZE = 48;
/** Gap between the cursor and the edges of the track. */
export const CURSOR_SPACING = 4;

const ICON_SIZE = 24;
const SHAKE_DISTANCE = 24;
const RETURN_DURATION_MS = 150;
const SHAKE_DURATION_MS = 150;
const MORPH_DURATION_MS = 200;
const LOADING_SLIDE_DURATION_MS = 300;
const FINAL_SLIDE_DURATION_MS = 600;

const AnimatedPath = Animated.createAnimatedComponent(Path);

export interface CursorProps {
  translateX: SharedValue<number>;
  hasTriggered: SharedValue<boolean>;
  trackWidth: number;
  maximumX: number;
  triggerPoint: number;
  marginHorizontal: number;
  variant: SlidingButtonVariant;
  disabled: boolean;
  isLoading: boolean;
  color: string;
  backgroundColor: string;
  iconColor: string;
  scrollViewRef?: Parameters<PanGesture['simultaneousWithExternalGesture']>[0];
  /** The callbacks must be stable. Otherwise, re-rendering during a drag restarts the gesture. */
  onGestureEnd: (isConfirmed: boolean) => void;
  onFinalAnimationEnd: () => void;
  onGestureActivationChange: (isActive: boolean) => void;
}

export function Cursor({
  translateX,
  hasTriggered,
  trackWidth,
  maximumX,
  triggerPoint,
  marginHorizontal,
  variant,
  disabled,
  isLoading,
  color,
  backgroundColor,
  iconColor,
  scrollViewRef,
  onGestureEnd,
  onFinalAnimationEnd,
  onGestureActivationChange,
}: CursorProps): ReactNode {
  const [isInteractive, setIsInteractive] = useState(true);
  const [isPastTriggerPoint, setIsPastTriggerPoint] = useState(false);
  const svgMorphProgress = useSharedValue(0);
  const isHeldInMiddle = useSharedValue(isLoading);
  const dragOrigin = useSharedValue(0);
  const wasPastTriggerPoint = useSharedValue(false);
  const middleX = maximumX / 2;
  const isDraggable = !disabled && !isLoading && isInteractive;

  useEffect(() => {
    isHeldInMiddle.value = isLoading;
    translateX.value = withTiming(isLoading || hasTriggered.value ? middleX : 0, {
      duration: LOADING_SLIDE_DURATION_MS,
    });
  }, [isLoading, middleX, isHeldInMiddle, translateX, hasTriggered]);

  useAnimatedReaction(
    () => hasTriggered.value,
    (isTriggered, wasTriggered) => {
      if (isTriggered !== wasTriggered) scheduleOnRN(setIsInteractive, !isTriggered);
    },
  );
  useAnimatedReaction(
    () => translateX.value > triggerPoint || hasTriggered.value,
    (isPast, wasPast) => {
      if (isPast === wasPast) return;
      svgMorphProgress.value = withTiming(isPast ? 1 : 0, {duration: MORPH_DURATION_MS});
      scheduleOnRN(setIsPastTriggerPoint, isPast);
    },
  );

  // A drag can start anywhere on the track.
  const hitSlop = useMemo(
    () => ({...getHitSlop(12), left: 12 + marginHorizontal, right: trackWidth - CURSOR_SIZE}),
    [marginHorizontal, trackWidth],
  );
  const drag = useMemo(() => {
    const pan = Gesture.Pan()
      .enabled(isDraggable)
      .activeOffsetX([-5, 5])
      .activeOffsetY([-1, 1])
      .failOffsetY([-24, 24])
      .hitSlop(hitSlop)
      .withTestId(slidingButtonTestIDs.SlidingButton.cursorAnimatedView)
      .onTouchesDown(() => scheduleOnRN(onGestureActivationChange, true))
      .onTouchesUp(() => {
        scheduleOnRN(onGestureActivationChange, false);
        if (translateX.value !== 0) return;
        // The worker has tapped instead of dragging. Shake the cursor to show that it can be dragged.
        scheduleOnRN(vibrate, FeedbackType.Failure);
        translateX.value = withSequence(
          withTiming(SHAKE_DISTANCE, {duration: SHAKE_DURATION_MS}),
          withTiming(0, {duration: SHAKE_DURATION_MS}),
        );
      })
      .onTouchesCancelled(() => scheduleOnRN(onGestureActivationChange, false))
      .onStart(() => {
        dragOrigin.value = translateX.value;
        wasPastTriggerPoint.value = false;
        scheduleOnRN(prepareHaptics, FeedbackType.Light);
      })
      .onUpdate(({translationX}) => {
        // A second drag can start before the JS thread has disabled the gesture. It must not undo the confirmation.
        if (hasTriggered.value) return;
        const x = clamp(dragOrigin.value + translationX, 0, maximumX);
        translateX.value = x;
        const isPast = x > triggerPoint;
        if (isPast && !wasPastTriggerPoint.value) scheduleOnRN(vibrate, FeedbackType.Light);
        wasPastTriggerPoint.value = isPast;
      })
      .onEnd((_event, isReleased) => {
        if (hasTriggered.value) return;
        if (!isReleased) {
          // The touch ended without a release, because the button was disabled or the system took over the touch.
          translateX.value = withTiming(isHeldInMiddle.value ? middleX : 0, {duration: RETURN_DURATION_MS});
          return;
        }
        const isConfirmed = translateX.value > triggerPoint;
        translateX.value = isConfirmed
          ? withTiming(middleX, {duration: FINAL_SLIDE_DURATION_MS}, hasEnded => {
              if (hasEnded) scheduleOnRN(onFinalAnimationEnd);
            })
          : withTiming(0, {duration: RETURN_DURATION_MS});
        hasTriggered.value = isConfirmed;
        scheduleOnRN(onGestureEnd, isConfirmed);
      });
    return scrollViewRef ? pan.simultaneousWithExternalGesture(scrollViewRef) : pan;
  }, [
    isDraggable,
    hitSlop,
    maximumX,
    middleX,
    triggerPoint,
    scrollViewRef,
    translateX,
    hasTriggered,
    isHeldInMiddle,
    dragOrigin,
    wasPastTriggerPoint,
    onGestureEnd,
    onFinalAnimationEnd,
    onGestureActivationChange,
  ]);

  const positionStyle = useAnimatedStyle(() => ({transform: [{translateX: translateX.value}]}));
  const stages = svgMorphStages[variant];
  const shape = useAnimatedProps(() => ({d: interpolateSvgMorphPath(stages, svgMorphProgress.value)}));
  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        hitSlop={hitSlop}
        style={[styles.cursor, {backgroundColor}, !disabled && ElevationStyles.medium, positionStyle]}
        testID={slidingButtonTestIDs.SlidingButton.cursorAnimatedView}
      >
        {isLoading ? (
          <Spinner size={20} color={color} />
        ) : (
          <Svg width={ICON_SIZE} height={ICON_SIZE} viewBox="0 0 24 24">
            <AnimatedPath animatedProps={shape} fill={isPastTriggerPoint ? color : iconColor} />
          </Svg>
        )}
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  cursor: {
    position: 'absolute',
    top: CURSOR_SPACING,
    left: CURSOR_SPACING,
    bottom: CURSOR_SPACING,
    width: CURSOR_SIZE,
    borderRadius: CURSOR_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
