import {memo, type ReactNode, type Ref, useCallback, useImperativeHandle} from 'react';
import {type AccessibilityActionEvent, StyleSheet, useWindowDimensions, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {getExtendedTestID} from '../../utils/testID';
import {Colors} from '../colors/Colors';
import type {DynamicColor} from '../colors/DynamicColor';
import {useDynamicColor} from '../colors/useDynamicColor';
import {useIntlMessage} from '../helpers/useIntlMessage';
import {type PrimitiveIntlValuesMap, Text} from '../text/Text';
import {BUTTON_HEIGHT, Cursor, CURSOR_SIZE, CURSOR_SPACING, type CursorProps} from './Cursor';
import {slidingButtonTestIDs} from './slidingButtonTestIDs';
import type {SlidingButtonVariant} from './svgMorph';

export interface SlidingButtonRef {
  /** Moves the cursor back to the start, so that the button can be used again. */
  reset: () => void;
}

export interface SlidingButtonProps {
  ref?: Ref<SlidingButtonRef>;
  title?: string;
  titleIntlId?: string;
  titleIntlValues?: PrimitiveIntlValuesMap;
  subtitle?: string;
  subtitleIntlId?: string;
  subtitleIntlValues?: PrimitiveIntlValuesMap;
  accessibilityLabel?: string;
  accessibilityLabelIntlId?: string;
  accessibilityLabelIntlValues?: PrimitiveIntlValuesMap;
  variant?: SlidingButtonVariant;
  /** Margin on each side. The track fills the rest of the window's width. */
  marginHorizontal?: number;
  /** Fraction of the distance that the cursor can travel. Releasing it past this point confirms the action. */
  triggerPortionPointOfButton?: number;
  onGestureEnd?: (isConfirmed: boolean) => void;
  /** Called when the animation after a confirmation has finished. Not called if the animation is interrupted. */
  onFinalAnimationEnd?: () => void;
  onGestureActivationChange?: (isActive: boolean) => void;
  /** Ref to a scroll view around the button. The scroll view can keep scrolling while the cursor is being dragged. */
  scrollViewRef?: CursorProps['scrollViewRef'];
  disabled?: boolean;
  isLoading?: boolean;
  testID?: string;
  color?: DynamicColor;
  disabledColor?: DynamicColor;
  cursorBackgroundColor?: DynamicColor;
  cursorIconColor?: string;
  titleTextColor?: string;
  subtitleTextColor?: string;
}

const FADE_ANIMATION_CONFIG = {duration: 300};

const accessibilityActions = [{name: 'activate', label: 'activate'}];

/**
 * Button for actions that must not be triggered by accident. The worker confirms the action by dragging the cursor
 * along the track.
 */
export const SlidingButton = memo(function SlidingButton({
  ref,
  title,
  titleIntlId,
  titleIntlValues,
  subtitle,
  subtitleIntlId,
  subtitleIntlValues,
  accessibilityLabel,
  accessibilityLabelIntlId,
  accessibilityLabelIntlValues,
  variant = 'standard',
  marginHorizontal = 24,
  triggerPortionPointOfButton = 0.6,
  onGestureEnd,
  onFinalAnimationEnd,
  onGestureActivationChange,
  scrollViewRef,
  disabled = false,
  isLoading = false,
  testID,
  color = Colors.bg.actionPrimary,
  disabledColor = Colors.bgActive.actionSecondary,
  cursorBackgroundColor = Colors.static.bg.keyLight,
  cursorIconColor = Colors.bg.actionPrimary,
  titleTextColor = Colors.static.bg.keyLight,
  subtitleTextColor = Colors.static.bg.keyLight,
}: SlidingButtonProps): ReactNode {
  const trackWidth = useWindowDimensions().width - 2 * marginHorizontal;
  const maximumX = trackWidth - CURSOR_SIZE - 2 * CURSOR_SPACING;
  const triggerPoint = maximumX * triggerPortionPointOfButton;
  const translateX = useSharedValue(0);
  const hasTriggered = useSharedValue(false);
  useImperativeHandle(
    ref,
    () => ({
      reset: () => {
        hasTriggered.value = false;
        translateX.value = 0;
      },
    }),
    [hasTriggered, translateX],
  );

  const handlers = useLatestRef({onGestureEnd, onFinalAnimationEnd, onGestureActivationChange});
  const reportGestureEnd = useCallback(
    (isConfirmed: boolean) => handlers.current.onGestureEnd?.(isConfirmed),
    [handlers],
  );
  const reportFinalAnimationEnd = useCallback(() => handlers.current.onFinalAnimationEnd?.(), [handlers]);
  const reportGestureActivation = useCallback(
    (isActive: boolean) => handlers.current.onGestureActivationChange?.(isActive),
    [handlers],
  );

  const activeColor = useDynamicColor(color);
  const inactiveColor = useDynamicColor(disabledColor);
  const cursorColor = useDynamicColor(cursorBackgroundColor);
  const trackColor = disabled || isLoading ? inactiveColor : activeColor;
  const trackStyle = useAnimatedStyle(() => ({
    width: trackWidth,
    backgroundColor: withTiming(trackColor, FADE_ANIMATION_CONFIG),
    opacity: withTiming(hasTriggered.value && !isLoading ? 0 : 1, FADE_ANIMATION_CONFIG),
  }));
  const contentStyle = useAnimatedStyle(() => ({
    opacity:
      hasTriggered.value || translateX.value >= triggerPoint || isLoading
        ? 0
        : 1 - (0.7 * translateX.value) / triggerPoint,
  }));

  const labelMessage = useIntlMessage(accessibilityLabelIntlId, accessibilityLabelIntlValues);
  const activate = ({nativeEvent}: AccessibilityActionEvent) => {
    if (nativeEvent.actionName === 'activate' && !disabled && !isLoading) onGestureEnd?.(true);
  };
  return (
    <View
      accessible
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabelIntlId ? labelMessage : accessibilityLabel}
      aria-disabled={disabled}
      aria-busy={isLoading}
      importantForAccessibility="yes"
      accessibilityActions={accessibilityActions}
      onAccessibilityAction={activate}
      style={styles.container}
      testID={testID}
    >
      <Animated.View style={[styles.track, trackStyle]} testID={slidingButtonTestIDs.SlidingButton.animatedButtonView}>
        <Animated.View style={[styles.content, contentStyle]}>
          <Text
            type="BodyLAccent"
            color={titleTextColor}
            allowFontScaling={false}
            intlId={titleIntlId}
            intlValues={titleIntlValues}
            testID={getExtendedTestID(testID, 'title') || undefined}
          >
            {title}
          </Text>
          {(subtitle || subtitleIntlId) && (
            <Text
              type="BodyXSRegular"
              color={subtitleTextColor}
              allowFontScaling={false}
              intlId={subtitleIntlId}
              intlValues={subtitleIntlValues}
              testID={getExtendedTestID(testID, 'subtitle') || undefined}
            >
              {subtitle}
            </Text>
          )}
        </Animated.View>
      </Animated.View>
      <Cursor
        translateX={translateX}
        hasTriggered={hasTriggered}
        trackWidth={trackWidth}
        maximumX={maximumX}
        triggerPoint={triggerPoint}
        marginHorizontal={marginHorizontal}
        variant={variant}
        disabled={disabled}
        isLoading={isLoading}
        color={activeColor}
        backgroundColor={cursorColor}
        iconColor={cursorIconColor}
        scrollViewRef={scrollViewRef}
        onGestureEnd={reportGestureEnd}
        onFinalAnimationEnd={reportFinalAnimationEnd}
        onGestureActivationChange={reportGestureActivation}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  // The cursor moves to the right in all languages, including right-to-left ones.
  container: {flexDirection: 'row', direction: 'ltr'},
  track: {
    height: BUTTON_HEIGHT,
    borderRadius: BUTTON_HEIGHT / 2,
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 40,
    paddingRight: 24,
  },
  content: {alignItems: 'center'},
});
