import {type ReactNode, useState} from 'react';
import {type LayoutChangeEvent, StatusBar, StyleSheet, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import Animated, {type SharedValue, useAnimatedReaction, useAnimatedStyle} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {scheduleOnRN} from 'react-native-worklets';

import {Colors} from '../colors/Colors';
import {useLayoutSize} from '../helpers/useLayoutSize';
import {NavigationBackButton} from '../navigationHeader/NavigationBackButton';
import {useAppColorScheme} from '../theme/useAppColorScheme';
import {STICKY_HEADER_HEIGHT} from './stickyHeaderHeight';
import {type StickyHeaderAnimationOptions, useStickyHeaderAnimations} from './useStickyHeaderAnimations';

type CornerButtonRenderer = (hasFloatingIcons: boolean, iconButtonShadowOpacity: SharedValue<number>) => ReactNode;

export interface StickyHeaderProps extends Omit<StickyHeaderAnimationOptions, 'headerHeight'> {
  /** Content of the bar, such as a `StickyHeaderTitle`. */
  children?: ReactNode;
  /** Appears below the bar. Its height is measured unless `bottomComponentHeight` is set. */
  bottomComponent?: ReactNode;
  /** Like `bottomComponent`, but hides while the page scrolls down. */
  hidableComponent?: ReactNode;
  onBackButtonPress?: () => void;
  backButtonAccessibilityLabel?: string;
  /** Shows a close icon instead of a back arrow. */
  isModal?: boolean;
  isBackButtonDisabled?: boolean;
  renderTopLeftButton?: CornerButtonRenderer;
  renderTopRightButton?: CornerButtonRenderer;
  hasFloatingIcons?: boolean;
  hidden?: boolean;
  statusBarStyle?: 'light-content' | 'dark-content';
  testIDs?: Partial<Record<'view' | 'backButton' | 'bottomComponent' | 'hidableComponent', string>>;
}

/** Returns the result of a worklet as React state. The worklet itself runs on the UI thread. */
function useBooleanFromWorklet(isTrue: () => boolean): boolean {
  const [result, setResult] = useState(false);
  useAnimatedReaction(isTrue, (isTrueNow, wasTrue) => {
    if (isTrueNow !== wasTrue) scheduleOnRN(setResult, isTrueNow);
  });
  return result;
}

/** Hides a view from screen readers if it isn't reachable. Phones support the first prop, browsers the second. */
const getScreenReaderVisibilityProps = (isReachable: boolean) => ({
  importantForAccessibility: isReachable ? ('auto' as const) : ('no-hide-descendants' as const),
  inert: !isReachable,
});

interface ComponentBelowBarProps {
  containerY: SharedValue<number>;
  contentY: SharedValue<number>;
  contentOpacity: SharedValue<number>;
  isReachable: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  testID?: string;
  children: ReactNode;
}

function ComponentBelowBar({
  containerY,
  contentY,
  contentOpacity,
  isReachable,
  onLayout,
  testID,
  children,
}: ComponentBelowBarProps) {
  const containerStyle = useAnimatedStyle(() => ({transform: [{translateY: containerY.value}]}));
  const contentStyle = useAnimatedStyle(() => ({
    transform: [{translateY: contentY.value}],
    opacity: contentOpacity.value,
  }));
  return (
    <Animated.View
      style={[styles.belowBar, containerStyle]}
      onLayout={onLayout}
      testID={testID}
      {...getScreenReaderVisibilityProps(isReachable)}
    >
      <GestureHandlerRootView style={styles.gestureRoot}>
        <Animated.View style={contentStyle}>{children}</Animated.View>
      </GestureHandlerRootView>
    </Animated.View>
  );
}

/** Header on top of a scrolling page. Its bar appears when content scrolls under it. */
export function StickyHeader({
  scrollY,
  isScrollActive,
  animation,
  pivotPoint,
  pivotShadowPoint,
  hasNoShadow,
  children,
  bottomComponent,
  bottomComponentHeight,
  bottomComponentPivotPoint,
  hidableComponent,
  hidableComponentHeight,
  hidableComponentPivotPoint,
  isHidableComponentActive,
  onBackButtonPress,
  backButtonAccessibilityLabel,
  isModal = false,
  isBackButtonDisabled = false,
  renderTopLeftButton,
  renderTopRightButton,
  hasFloatingIcons = false,
  hidden = false,
  statusBarStyle,
  testIDs = {},
}: StickyHeaderProps): ReactNode {
  const {top} = useSafeAreaInsets();
  const headerHeight = STICKY_HEADER_HEIGHT + top;
  const [{height: measuredBottomHeight = 0}, onBottomLayout] = useLayoutSize();
  const [{height: measuredHidableHeight = 0}, onHidableLayout] = useLayoutSize();
  const animations = useStickyHeaderAnimations({
    hasNoShadow,
    scrollY,
    isScrollActive,
    animation,
    pivotPoint,
    pivotShadowPoint,
    headerHeight,
    bottomComponentHeight: bottomComponent ? (bottomComponentHeight ?? measuredBottomHeight) : 0,
    bottomComponentPivotPoint,
    hidableComponentHeight: hidableComponent ? (hidableComponentHeight ?? measuredHidableHeight) : 0,
    hidableComponentPivotPoint,
    isHidableComponentActive,
  });
  const {containerY, backgroundOpacity, contentY, contentOpacity, shadowY, shadowOpacity} = animations;
  const {bottomContainerY, visibleBottomComponentY} = animations;
  const {bottomHidableContainerY, visibleHidableComponentY, iconButtonShadowOpacity} = animations;

  const isBarVisible = useBooleanFromWorklet(() => {
    'worklet';
    return backgroundOpacity.value > 0 && containerY.value > -headerHeight;
  });
  const isBottomVisible = useBooleanFromWorklet(() => {
    'worklet';
    return bottomContainerY.value === visibleBottomComponentY;
  });
  const isHidableVisible = useBooleanFromWorklet(() => {
    'worklet';
    return bottomHidableContainerY.value === visibleHidableComponentY.value;
  });

  const shadowStyle = useAnimatedStyle(() => ({
    transform: [{translateY: shadowY.value}],
    opacity: shadowOpacity.value,
  }));
  const barStyle = useAnimatedStyle(() => ({
    opacity: backgroundOpacity.value,
    transform: [{translateY: containerY.value}],
  }));
  const contentStyle = useAnimatedStyle(() => ({
    transform: [{translateY: contentY.value}],
    opacity: contentOpacity.value,
  }));

  const isDarkScheme = useAppColorScheme() === 'dark';
  const isLightOnBlack = statusBarStyle === 'light-content';
  const corner = [styles.corner, {top}];
  return (
    <>
      {!hidden && (
        <StatusBar
          barStyle={isLightOnBlack || isDarkScheme ? 'light-content' : 'dark-content'}
          backgroundColor={isLightOnBlack ? Colors.black : Colors.static.bg.keyLight}
        />
      )}
      <Animated.View pointerEvents="none" style={[styles.shadow, shadowStyle]} />
      <View
        pointerEvents="box-none"
        style={[styles.layer, hidden && styles.hidden]}
        {...getScreenReaderVisibilityProps(!hidden)}
      >
        {hidableComponent && (
          <ComponentBelowBar
            containerY={bottomHidableContainerY}
            contentY={animations.bottomHidableContainerContentY}
            contentOpacity={animations.bottomHidableContainerContentOpacity}
            isReachable={!hidden && isHidableVisible}
            onLayout={hidableComponentHeight === undefined ? onHidableLayout : undefined}
            testID={testIDs.hidableComponent}
          >
            {hidableComponent}
          </ComponentBelowBar>
        )}
        {bottomComponent && (
          <ComponentBelowBar
            containerY={bottomContainerY}
            contentY={animations.bottomComponentContentY}
            contentOpacity={animations.bottomComponentContentOpacity}
            isReachable={!hidden && isBottomVisible}
            onLayout={bottomComponentHeight === undefined ? onBottomLayout : undefined}
            testID={testIDs.bottomComponent}
          >
            {bottomComponent}
          </ComponentBelowBar>
        )}
        <Animated.View
          // Until the bar is visible, touches must reach the page behind it.
          pointerEvents={isBarVisible ? 'auto' : 'none'}
          style={[styles.bar, {height: headerHeight, paddingTop: top}, barStyle]}
          testID={testIDs.view}
          {...getScreenReaderVisibilityProps(isBarVisible)}
        >
          <Animated.View style={contentStyle}>{children}</Animated.View>
        </Animated.View>
        {onBackButtonPress && (
          <View pointerEvents="box-none" style={[corner, styles.left]}>
            <NavigationBackButton
              onPress={onBackButtonPress}
              iconName={isModal ? 'close' : undefined}
              accessibilityLabel={backButtonAccessibilityLabel}
              disabled={isBackButtonDisabled}
              hasMarginHorizontal
              floating={hasFloatingIcons}
              shadowOpacity={iconButtonShadowOpacity}
              testID={testIDs.backButton}
            />
          </View>
        )}
        {renderTopLeftButton && (
          <View pointerEvents="box-none" style={[corner, styles.left]}>
            {renderTopLeftButton(hasFloatingIcons, iconButtonShadowOpacity)}
          </View>
        )}
        {renderTopRightButton && (
          <View pointerEvents="box-none" style={[corner, styles.right]}>
            {renderTopRightButton(hasFloatingIcons, iconButtonShadowOpacity)}
          </View>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  shadow: {
    position: 'absolute',
    top: -24,
    left: 0,
    right: 0,
    height: 24,
    backgroundColor: Colors.layer.floor1,
    shadowColor: Colors.black,
    shadowOffset: {width: 0, height: 1},
    shadowOpacity: 0.1,
    shadowRadius: 10,
    elevation: 5,
  },
  // On Android, this layer needs a higher elevation than the shadow. Otherwise, the shadow would cover the header.
  layer: {...StyleSheet.absoluteFill, zIndex: 99, elevation: 99},
  hidden: {display: 'none'},
  belowBar: {position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.layer.floor1},
  gestureRoot: {flex: 0},
  bar: {position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.layer.floor1},
  corner: {position: 'absolute', height: STICKY_HEADER_HEIGHT, justifyContent: 'center', elevation: 999},
  left: {left: 0},
  right: {right: 0},
});
