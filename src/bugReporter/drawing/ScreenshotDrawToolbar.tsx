import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {clamp, useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Colors, getHitSlop, Icon, Text} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';

const DRAG_SPRING_CONFIG = {damping: 50, stiffness: 1000, mass: 1};
const white = Colors.static.content.keyLight;

interface ScreenshotDrawToolbarProps {
  isCanvasDirty: boolean;
  clearDrawing: () => void;
  saveDrawing: () => void;
  onClosePress: () => void;
}

/** Toolbar on top of the screenshot. The worker can drag it up or down to draw on the area behind it. */
export function ScreenshotDrawToolbar({
  isCanvasDirty,
  clearDrawing,
  saveDrawing,
  onClosePress,
}: ScreenshotDrawToolbarProps) {
  const {width, height} = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const toolbarHeight = useSharedValue(0);
  const translateY = useSharedValue(insets.top);
  const dragStart = useSharedValue(0);
  const dragGesture = Gesture.Pan()
    .hitSlop(12)
    .onStart(() => {
      dragStart.value = translateY.value;
    })
    .onUpdate(({translationY}) => {
      const lowest = height - insets.bottom - toolbarHeight.value;
      translateY.value = withSpring(clamp(dragStart.value + translationY, insets.top, lowest), DRAG_SPRING_CONFIG);
    });
  const positionStyle = useAnimatedStyle(() => ({transform: [{translateY: translateY.value}]}));
  return (
    <Animated.View
      onLayout={({nativeEvent}) => {
        toolbarHeight.value = nativeEvent.layout.height;
      }}
      style={[styles.bar, {width: width - 24}, positionStyle]}
    >
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Close"
        hitSlop={getHitSlop(12)}
        onPress={onClosePress}
      >
        <Icon name="close" size={24} color={white} />
      </TouchableOpacity>
      <View style={styles.middle}>
        {isCanvasDirty ? (
          <>
            <TouchableOpacity accessibilityRole="button" hitSlop={getHitSlop(12)} onPress={clearDrawing}>
              {/* Don't use a theme color here: the toolbar is dark in both themes. */}
              <Text type="BodyMRegular" color={Colors.green300}>
                Clear
              </Text>
            </TouchableOpacity>
            <TouchableOpacity
              accessibilityRole="button"
              hitSlop={getHitSlop(8)}
              onPress={saveDrawing}
              style={styles.save}
            >
              <Text type="BodyMAccent" color={white}>
                SAVE
              </Text>
            </TouchableOpacity>
          </>
        ) : (
          <Text type="BodyMAccent" color={white}>
            Swipe to draw
          </Text>
        )}
      </View>
      <GestureDetector gesture={dragGesture}>
        <View>
          <Icon name="burger" size={24} color={Colors.white} />
        </View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    zIndex: 999,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Colors.neutral800,
  },
  middle: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  save: {paddingVertical: 4, paddingHorizontal: 12, borderRadius: 16, backgroundColor: Colors.bg.positivePrimary},
});
