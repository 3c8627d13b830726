import {type ReactNode, type Ref, useImperativeHandle} from 'react';
import {type StyleProp, type TouchableOpacityProps, useWindowDimensions, type ViewStyle} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {clamp, useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {scheduleOnRN} from 'react-native-worklets';

import {isRTL} from '../../platform/isRTL';
import {TouchableOpacity} from '../../uikit/press/touchables';
import {ICON_SIZE} from './bubbleSize';
import type {BubblePosition} from './useBubblePosition';

/** Minimum distance from the top of the safe area while the button is being dragged. */
const SHADOW_OFFSET = 10;
const SPRING_ANIMATION_CONFIG = {damping: 50, stiffness: 300, mass: 0.1};
/** Browsers fire a click when a drag ends. Ignore clicks for this long, otherwise every drag would press the button. */
const IGNORE_CLICK_AFTER_DRAG_MS = 100;

export interface DraggableHandle {
  updatePosition(position: Partial<BubblePosition>): void;
  getPosition(): BubblePosition;
}

interface DraggableProps extends Omit<TouchableOpacityProps, 'style' | 'ref' | 'disabled'> {
  ref?: Ref<DraggableHandle>;
  children?: ReactNode;
  /** Initial position. Changing `x` or `y` later has no effect. */
  x?: number;
  y?: number;
  disabled?: boolean;
  onPress?: () => void;
  onPanGestureEventEnd?: (position: BubblePosition) => void;
  style?: StyleProp<ViewStyle>;
}

export function Draggable({
  ref,
  children,
  x: startX = 0,
  y: startY = 0,
  disabled = false,
  onPress,
  onPanGestureEventEnd,
  style,
  ...touchableProps
}: DraggableProps) {
  const {width, height} = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const x = useSharedValue(startX);
  const y = useSharedValue(startY);
  const dragStart = useSharedValue({x: 0, y: 0});
  const draggedAt = useSharedValue(0);

  useImperativeHandle(
    ref,
    () => ({
      updatePosition(position) {
        if (position.x !== undefined) x.value = position.x;
        if (position.y !== undefined) y.value = position.y;
      },
      getPosition: () => ({x: x.value, y: y.value}),
    }),
    [x, y],
  );

  // In right-to-left layouts, `x` is the distance from the right edge. Gestures and transforms still measure from the
  // left, so reverse the sign.
  const xDirection = isRTL() ? -1 : 1;
  const pan = Gesture.Pan()
    .enabled(!disabled)
    .onStart(() => {
      dragStart.value = {x: x.value, y: y.value};
    })
    .onUpdate(({translationX, translationY}) => {
      const newX = clamp(dragStart.value.x + translationX * xDirection, 0, width - ICON_SIZE);
      const newY = clamp(
        dragStart.value.y + translationY,
        insets.top + SHADOW_OFFSET,
        height - ICON_SIZE - insets.bottom,
      );
      x.value = withSpring(Math.floor(newX), SPRING_ANIMATION_CONFIG);
      y.value = withSpring(Math.floor(newY), SPRING_ANIMATION_CONFIG);
    })
    .onEnd(() => {
      draggedAt.value = Date.now();
      if (onPanGestureEventEnd) scheduleOnRN(onPanGestureEventEnd, {x: x.value, y: y.value});
    });
  const positionStyle = useAnimatedStyle(() => ({
    transform: [{translateX: x.value * xDirection}, {translateY: y.value}],
  }));

  return (
    <GestureDetector gesture={pan}>
      <Animated.View pointerEvents="box-none" style={[style, positionStyle]}>
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={1}
          {...touchableProps}
          disabled={disabled}
          onPress={() => {
            if (Date.now() - draggedAt.value > IGNORE_CLICK_AFTER_DRAG_MS) onPress?.();
          }}
        >
          {children}
        </TouchableOpacity>
      </Animated.View>
    </GestureDetector>
  );
}
