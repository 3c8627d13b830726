import {memo, type ReactNode, useState} from 'react';
import {
  Animated,
  type Insets,
  Keyboard,
  type StyleProp,
  StyleSheet,
  Text as NativeText,
  View,
  type ViewStyle,
} from 'react-native';

import {Colors} from '../colors/Colors';
import {useIntlMessage} from '../helpers/useIntlMessage';
import {Icon, type IconName} from '../icon/Icon';
import {Pressable, TouchableOpacity} from '../press/touchables';
import {AnimationInjector} from '../stateAnimation/AnimationInjector';
import {type IntlValuesMap, Text} from '../text/Text';
import {FloatingPlaceholder} from './FloatingPlaceholder';
import {getPlaceholderState, PlaceholderType, type PlaceholderTypeName} from './PlaceholderType';
import {PlainTextInput, type PlainTextInputProps, type PlainTextInputRef} from './PlainTextInput';
import {getComputedTextInputElementSizes, type TextInputSizeName, TextInputSizes} from './TextInputSizes';
import {
  DefaultActionButtonColors,
  DefaultIconColors,
  DefaultPlaceholderColors,
  DefaultTextInputStateStyles,
  DefaultTextInputValueColors,
} from './textInputStateColors';
import {getTextInputState, TextInputStates} from './TextInputStates';
import {useCombinedRefs} from './useCombinedRefs';

export type TextInputRef = PlainTextInputRef;

export type TextInputProps = Omit<PlainTextInputProps, 'style' | 'fontType'> & {
  size?: TextInputSizeName;
  placeholderType?: PlaceholderTypeName;
  error?: boolean;
  /** Shown below the field if `error` is set. */
  errorText?: string;
  errorIntlId?: string;
  errorIntlValues?: IntlValuesMap;
  leftIconName?: IconName;
  leftIconColor?: string;
  /** If set, the left icon is a button. */
  leftIconAction?: () => void;
  leftActionAccessibilityLabelIntlId?: string;
  actionIconName?: IconName;
  actionIconColor?: string;
  onActionPress?: () => void;
  /** Only shows the action while the field has text. */
  actionRequiresText?: boolean;
  actionAccessibilityLabelIntlId?: string;
  style?: StyleProp<ViewStyle>;
};

const BaseTextInputContentStyle = {borderRadius: 8, borderWidth: 2, flexDirection: 'row'} satisfies ViewStyle;

const ICON_TOUCH_EXTENSION = 16;
const leftIconHitSlop: Insets = {left: ICON_TOUCH_EXTENSION, top: ICON_TOUCH_EXTENSION, bottom: ICON_TOUCH_EXTENSION};
const actionHitSlop: Insets = {right: ICON_TOUCH_EXTENSION, top: ICON_TOUCH_EXTENSION, bottom: ICON_TOUCH_EXTENSION};
const PRESSED_OPACITY = 0.7;

export const TextInput = memo(function TextInput({
  ref,
  size = 'Regular',
  placeholder,
  placeholderIntlId,
  placeholderIntlValues,
  placeholderType = PlaceholderType.animated,
  error = false,
  errorText,
  errorIntlId,
  errorIntlValues,
  leftIconName,
  leftIconColor,
  leftIconAction,
  leftActionAccessibilityLabelIntlId,
  actionIconName,
  actionIconColor,
  onActionPress,
  actionRequiresText = false,
  actionAccessibilityLabelIntlId,
  onFocus,
  onBlur,
  onChangeText,
  style,
  ...inputProps
}: TextInputProps): ReactNode {
  const {value, defaultValue, editable, testID, allowFontScaling, maxFontSizeMultiplier} = inputProps;
  const [hasFocus, setHasFocus] = useState(false);
  const [recordedText, setRecordedText] = useState(defaultValue ?? value ?? '');
  const inputRef = useCombinedRefs(ref);

  const isDisabled = editable === false;
  // In browsers, a field can have focus even if it isn't editable. It must not look focused then.
  const isFocused = hasFocus && !isDisabled;
  const hasText = (value ?? recordedText).length > 0;
  const state = getTextInputState({isFocused, isDisabled, hasError: error});
  const fontScaling = {allowFontScaling, maxFontSizeMultiplier};

  const placeholderMessage = useIntlMessage(placeholderIntlId, placeholderIntlValues);
  const placeholderText = placeholderIntlId ? placeholderMessage : placeholder;
  const leftActionLabel = useIntlMessage(leftActionAccessibilityLabelIntlId);
  const actionLabel = useIntlMessage(actionAccessibilityLabelIntlId);

  const sizes = getComputedTextInputElementSizes(size, BaseTextInputContentStyle.borderWidth);
  const valueYOffset = placeholderType === PlaceholderType.animated ? TextInputSizes[size].shrunkValueYOffset : 0;
  const valueStyle = {
    flex: 1,
    color: DefaultTextInputValueColors[state],
    marginTop: sizes.adjustedPaddingVertical + valueYOffset,
    marginBottom: sizes.adjustedPaddingVertical - valueYOffset,
  };

  const hasPlaceholder = !!(placeholder || placeholderIntlId);
  const isPlaceholderShown = hasPlaceholder && (placeholderType === PlaceholderType.animated || !hasText);
  const isActionShown = !!actionIconName && !!onActionPress && (hasText || !actionRequiresText);
  const isErrorShown = !!(errorText || errorIntlId) && state === TextInputStates.error;

  const focusInput = () => {
    // When the back button closes the keyboard, the field keeps the focus. Blur the field first, because React Native
    // ignores `focus()` if the field already has the focus.
    if (!Keyboard.isVisible()) inputRef.current?.blur();
    inputRef.current?.focus();
  };

  return (
    <Pressable
      accessible={false}
      focusable={false}
      tabIndex={-1}
      disabled={isDisabled}
      onPress={focusInput}
      style={[styles.wrapper, style]}
    >
      <AnimationInjector animationState={state} animationStyles={DefaultTextInputStateStyles}>
        <Animated.View style={[BaseTextInputContentStyle, {paddingHorizontal: sizes.adjustedPaddingHorizontal}]}>
          {leftIconName ? (
            <View style={{marginTop: sizes.iconMarginTop, marginRight: sizes.iconMarginRight}}>
              <TouchableOpacity
                activeOpacity={PRESSED_OPACITY}
                hitSlop={leftIconHitSlop}
                disabled={!leftIconAction}
                accessible={!!leftIconAction}
                accessibilityRole={leftIconAction ? 'button' : undefined}
                accessibilityLabel={leftIconAction ? leftActionLabel : undefined}
                onPress={leftIconAction}
              >
                <NativeText {...fontScaling}>
                  <Icon
                    name={leftIconName}
                    size={sizes.iconSize}
                    color={leftIconColor ?? DefaultIconColors[state]}
                    {...fontScaling}
                  />
                </NativeText>
              </TouchableOpacity>
            </View>
          ) : null}
          <View style={styles.valueArea}>
            <PlainTextInput
              accessibilityLabel={placeholderText}
              {...inputProps}
              ref={inputRef}
              onFocus={event => {
                setHasFocus(true);
                onFocus?.(event);
              }}
              onBlur={event => {
                setHasFocus(false);
                onBlur?.(event);
              }}
              onChangeText={text => {
                setRecordedText(text);
                onChangeText?.(text);
              }}
              fontType={TextInputSizes[size].valueFontTypeName}
              style={valueStyle}
            />
            {isPlaceholderShown && (
              <FloatingPlaceholder
                {...fontScaling}
                size={size}
                borderWidth={BaseTextInputContentStyle.borderWidth}
                state={getPlaceholderState({isFocused, hasText, placeholderType})}
                color={DefaultPlaceholderColors[state]}
              >
                {placeholderText}
              </FloatingPlaceholder>
            )}
          </View>
          {isActionShown && (
            <View style={{marginTop: sizes.actionButtonMarginTop, marginLeft: sizes.actionButtonMarginLeft}}>
              <TouchableOpacity
                activeOpacity={PRESSED_OPACITY}
                hitSlop={actionHitSlop}
                disabled={isDisabled}
                accessibilityRole="button"
                accessibilityLabel={actionLabel}
                accessibilityHint={placeholderText}
                onPress={onActionPress}
              >
                <NativeText {...fontScaling}>
                  <Icon
                    name={actionIconName}
                    size={sizes.actionButtonSize}
                    color={actionIconColor ?? DefaultActionButtonColors[state]}
                    {...fontScaling}
                  />
                </NativeText>
              </TouchableOpacity>
            </View>
          )}
        </Animated.View>
      </AnimationInjector>
      {isErrorShown && (
        <Text
          {...fontScaling}
          type={TextInputSizes[size].errorMessageFontTypeName}
          color={Colors.content.dangerPrimary}
          accessibilityLiveRegion="assertive"
          testID={testID ? `${testID}.error` : undefined}
          intlId={errorText ? undefined : errorIntlId}
          intlValues={errorIntlValues}
          style={styles.error}
        >
          {errorText}
        </Text>
      )}
    </Pressable>
  );
});
TextInput.displayName = 'TextInput';

const styles = StyleSheet.create({
  wrapper: {width: '100%'},
  valueArea: {flex: 1, flexDirection: 'row'},
  error: {marginTop: 4, fontVariant: ['tabular-nums']},
});
