import {type ColorValue, StyleSheet, View} from 'react-native';
import Animated, {Easing, useAnimatedStyle, withTiming} from 'react-native-reanimated';

import {Colors} from '../../uikit';
import {getFirstVisibleIndicatorIndex} from './getFirstVisibleIndicatorIndex';

const DOT_SIZE = 8;
const DOT_MARGIN = 6;
const DOT_STEP = DOT_SIZE + 2 * DOT_MARGIN;
const indicatorAnimationOptions = {duration: 300, easing: Easing.inOut(Easing.ease)};

interface MediaCarouselIndicatorProps {
  isActive: boolean;
  color: ColorValue;
}

function MediaCarouselIndicator({isActive, color}: MediaCarouselIndicatorProps) {
  const scaling = useAnimatedStyle(
    () => ({transform: [{scale: withTiming(isActive ? 1.2 : 1, indicatorAnimationOptions)}]}),
    [isActive],
  );
  return <Animated.View style={[styles.dot, {backgroundColor: color, opacity: isActive ? 1 : 0.6}, scaling]} />;
}

interface MediaCarouselIndicatorsProps {
  images: readonly string[];
  currentIndex: number;
  maxIndicators?: number;
  color?: ColorValue;
}

/**
 * Shows a dot for each page. If there are too many, only some dots are visible, and the row slides along with the
 * current page.
 */
export function MediaCarouselIndicators({
  images,
  currentIndex,
  maxIndicators = 5,
  color = Colors.white,
}: MediaCarouselIndicatorsProps) {
  const count = images.length;
  const firstVisible = getFirstVisibleIndicatorIndex(currentIndex, count, maxIndicators);
  const sliding = useAnimatedStyle(
    () => ({transform: [{translateX: withTiming(-firstVisible * DOT_STEP, indicatorAnimationOptions)}]}),
    [firstVisible],
  );
  return (
    <View style={[styles.window, {width: maxIndicators * DOT_STEP}]}>
      <Animated.View style={[styles.row, count <= maxIndicators && styles.centred, sliding]}>
        {images.map((mediaUri, index) => (
          <MediaCarouselIndicator key={`${index} ${mediaUri}`} isActive={index === currentIndex} color={color} />
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: {position: 'absolute', bottom: 10, alignSelf: 'center', zIndex: 1, overflow: 'hidden', pointerEvents: 'none'},
  row: {flexDirection: 'row', paddingVertical: 2},
  centred: {justifyContent: 'center'},
  dot: {width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, marginHorizontal: DOT_MARGIN},
});
