import {type ReactNode, type Ref, useImperativeHandle} from 'react';
import {
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {scheduleOnRN} from 'react-native-worklets';

import {isRTL} from '../../platform/isRTL';
import {ICON_SIZE} from './bubbleSize';
import {clamp} from './clamp';
import type {BubblePosition} from './useBubblePosition';

/** Kept free below the top inset during a drag. */
const SHADOW_OFFSET = 10;
const SPRING_ANIMATION_CONFIG = {damping: 50, stiffness: 300, mass: 0.1};
/** A browser ends a drag with a click on what was dragged. */
const IGNORE_CLICK_AFTER_DRAG_MS = 100;

export interface DraggableHandle {
  updatePosition(position: Partial<BubblePosition>): void;
  getPosition(): BubblePosition;
}

interface DraggableProps extends Omit<TouchableOpacityProps, 'style' | 'ref' | 'disabled'> {
  ref?: Ref<DraggableHandle>;
  children?: ReactNode;
  /** Where it begins; later places follow the finger. */
  x?: number;
  y?: number;
  disabled?: boolean;
  onPress?: () => void;
  onPanGestureEventEnd?: (position: BubblePosition) => void;
  style?: StyleProp<ViewStyle>;
}

/** Follows the finger about the window, and can still be pressed. */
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

  // A mirrored layout begins at the right edge; fingers and transforms know nothing of it.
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
