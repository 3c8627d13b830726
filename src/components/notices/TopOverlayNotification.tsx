import {useCallback, useContext, useEffect, useMemo, useState} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {Easing, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Colors, getHitSlop, Spinner, Text, type TextProps} from '../../uikit';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {useOnBecomingTrue} from '../../utils/hooks/useOnBecomingTrue';
import {TouchableArea} from '../buttons/TouchableArea';
import {BaseRowComponent} from '../rows/BaseRowComponent';
import {StatusBar} from '../screen/StatusBar';
import {useIsDarkMode} from '../screen/useIsDarkMode';
import {BannersAboveAppBarContext} from './BannersAboveAppBar';
import {CountDownTimer} from './CountDownTimer';

const SLIDE_DURATION_MS = 500;
const HIDDEN_BANNER_OFFSET = 200;
/**
 * Offset for banners that have their own space above the app bar. That space opens immediately, so a shorter distance
 * lets the banner fill it sooner.
 */
const HIDDEN_BANNER_OFFSET_ABOVE_APP_BAR = 40;
const MIN_DRAG_DISTANCE = 10;
const MIN_SWIPE_DISTANCE = 50;

const colorsByVariant = {
  success: {backgroundColor: Colors.bg.positivePrimary, buttonColor: Colors.content.actionSecondary},
  error: {backgroundColor: Colors.bg.dangerPrimary, buttonColor: Colors.content.dangerPrimary},
  action: {backgroundColor: Colors.bg.promoPrimary, buttonColor: Colors.content.promoPrimary},
};

export type TopOverlayNotificationVariant = keyof typeof colorsByVariant;

export interface TopOverlayNotificationProps {
  variant?: TopOverlayNotificationVariant;
  titleText?: string;
  titleIntlId?: string;
  titleIntlValues?: TextProps['intlValues'];
  isVisible?: boolean;
  /** How long the banner stays visible, in milliseconds. With `Infinity`, the worker can't swipe it away either. */
  openDuration?: number;
  /** Unix timestamp in seconds. The banner stays visible at least until this time and shows a countdown to it. */
  openTillTimestamp?: number;
  /** By default, the button hides the banner. */
  onButtonPress?: () => void;
  buttonTextIntlId?: string;
  /** Shows a spinner in the button. The banner stays open until the button can be pressed again. */
  buttonPending?: boolean;
  /** Called when the closing animation has finished, even if the worker closed the banner before the time was up. */
  onTimerExpired?: () => void;
  style?: StyleProp<ViewStyle>;
}

type BannerTimingProps = Pick<
  TopOverlayNotificationProps,
  'openDuration' | 'openTillTimestamp' | 'buttonPending' | 'onTimerExpired'
>;

function getVisibleDurationMs({openDuration = 5000, openTillTimestamp}: BannerTimingProps): number {
  const msUntilTimestamp = openTillTimestamp ? openTillTimestamp * 1000 - Date.now() : 0;
  return Math.max(msUntilTimestamp, openDuration);
}

function useBannerVisibility(isVisible: boolean, timing: BannerTimingProps) {
  const position = useSharedValue(0);
  const latestTiming = useLatestRef(timing);
  const [phase, setPhase] = useState<'open' | 'closing' | 'closed'>(isVisible ? 'open' : 'closed');
  // A banner that has closed by itself enters the phase "closing" again when `isVisible` becomes false. It must not
  // reappear then.
  const [isRendered, setIsRendered] = useState(isVisible);
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    setPhase(isVisible ? 'open' : 'closing');
    if (isVisible) setIsRendered(true);
  }

  const targetPosition = phase === 'open' ? 1 : 0;
  useEffect(() => {
    position.value = withTiming(targetPosition, {duration: SLIDE_DURATION_MS, easing: Easing.linear});
  }, [position, targetPosition]);

  const isTimerRunning = phase === 'open' && !timing.buttonPending;
  useEffect(() => {
    if (!isTimerRunning) return undefined;
    const visibleDurationMs = getVisibleDurationMs(latestTiming.current);
    // `setTimeout` would treat `Infinity` as 0.
    if (visibleDurationMs === Infinity) return undefined;
    const timer = setTimeout(() => setPhase('closing'), SLIDE_DURATION_MS + visibleDurationMs);
    return () => clearTimeout(timer);
  }, [isTimerRunning, latestTiming]);

  useEffect(() => {
    if (phase !== 'closing') return undefined;
    // Use a timer, because the animation's own callback runs immediately if there is nothing to move.
    const timer = setTimeout(() => {
      setPhase('closed');
      setIsRendered(false);
    }, SLIDE_DURATION_MS);
    return () => clearTimeout(timer);
  }, [phase]);
  useOnBecomingTrue(phase === 'closed', () => timing.onTimerExpired?.());

  const hide = useCallback(() => setPhase('closing'), []);
  return {isRendered, position, hide};
}

/** A banner that slides down from the top of the screen and closes automatically. */
export function TopOverlayNotification({
  variant = 'success',
  titleText,
  titleIntlId,
  titleIntlValues,
  isVisible = true,
  openDuration,
  openTillTimestamp,
  onButtonPress,
  buttonTextIntlId,
  buttonPending = false,
  onTimerExpired,
  style,
}: TopOverlayNotificationProps) {
  const {isRendered, position, hide} = useBannerVisibility(isVisible, {
    openDuration,
    openTillTimestamp,
    buttonPending,
    onTimerExpired,
  });
  const insets = useSafeAreaInsets();
  const isAboveAppBar = useContext(BannersAboveAppBarContext);
  const hiddenOffset = isAboveAppBar ? HIDDEN_BANNER_OFFSET_ABOVE_APP_BAR : HIDDEN_BANNER_OFFSET;
  const isDarkMode = useIsDarkMode();
  const slideStyle = useAnimatedStyle(() => ({transform: [{translateY: (position.value - 1) * hiddenOffset}]}));
  const swipe = useMemo(
    () =>
      Gesture.Pan()
        .enabled(openDuration !== Infinity)
        .runOnJS(true)
        .activeOffsetY([-MIN_DRAG_DISTANCE, MIN_DRAG_DISTANCE])
        .onEnd(({translationY}) => {
          if (translationY < -MIN_SWIPE_DISTANCE) hide();
        }),
    [hide, openDuration],
  );
  if (!isRendered) return null;
  const {backgroundColor, buttonColor: lightModeColor} = colorsByVariant[variant];
  // The button is white in both themes, and the dark theme's text colors would be too pale on white. So use the
  // banner's background color for the text.
  const buttonColor = isDarkMode ? backgroundColor : lightModeColor;
  const isPending = buttonPending && !!onButtonPress;
  const ids = $tid.components.TopOverlayNotification;
  return (
    <GestureDetector gesture={swipe}>
      <Animated.View accessibilityLiveRegion="polite" style={[!isAboveAppBar && styles.overlay, slideStyle]}>
        {!isAboveAppBar && <StatusBar themeBehaviour="always-light" />}
        <BaseRowComponent
          noBorder
          style={[style, styles.strip, {backgroundColor, paddingTop: isAboveAppBar ? 4 : insets.top}]}
          childrenWrapperStyle={styles.texts}
          rightPart={
            <TouchableArea
              isEnabled={!isPending}
              hitSlop={getHitSlop(12)}
              onPress={onButtonPress ?? hide}
              style={styles.button}
            >
              {isPending ? (
                <Spinner size={16} color={buttonColor} />
              ) : (
                <Text
                  type="BodyXSAccent"
                  color={buttonColor}
                  style={styles.buttonText}
                  intlId={onButtonPress ? buttonTextIntlId : $tk.global.hide}
                  testID={ids.actionButton}
                />
              )}
            </TouchableArea>
          }
          testID={ids.view}
        >
          <Text
            type="BodySRegular"
            color={Colors.white}
            style={styles.message}
            intlId={titleIntlId}
            intlValues={titleIntlValues}
            testID={ids.text}
          >
            {titleText}
          </Text>
          {openTillTimestamp !== undefined && <CountDownTimer endTime={openTillTimestamp} color={Colors.white} />}
        </BaseRowComponent>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  // On Android, the elevation keeps the banner above buttons with a shadow.
  overlay: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 100, elevation: 100},
  strip: {minHeight: 0, paddingBottom: 4, paddingHorizontal: 16},
  texts: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  message: {flexShrink: 1},
  button: {borderRadius: 16, paddingVertical: 4, paddingHorizontal: 10, backgroundColor: Colors.white},
  buttonText: {textTransform: 'uppercase'},
});
