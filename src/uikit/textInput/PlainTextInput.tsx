import {type ComponentType, memo, type ReactNode, type Ref, useLayoutEffect} from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  type TextStyle,
} from 'react-native';

import {useDelayPressesUntilRender, usePressAfterRender} from '../../utils/hooks/usePressAfterRender';
import {Colors} from '../colors/Colors';
import {webCSS} from '../colors/webCSS';
import {useIntlMessage} from '../helpers/useIntlMessage';
import {type FontTypeName, FontTypes} from '../text/FontTypes';
import {getTextSelectionColor} from '../text/getTextSelectionColor';
import {type PrimitiveIntlValuesMap} from '../text/Text';
import {getTextInputHeightBoundaries} from './getTextInputHeightBoundaries';
import {InputLineHeights} from './InputLineHeights';
import {toSupportedKeyboardType} from './toSupportedKeyboardType';
import {useCombinedRefs} from './useCombinedRefs';

export type PlainTextInputRef = NativeTextInput;

export type PlainTextInputProps = Omit<NativeTextInputProps, 'style'> & {
  ref?: Ref<PlainTextInputRef>;
  fontType?: FontTypeName;
  /** A multiline field grows with its text from `minNumberOfLines` to `maxNumberOfLines`. */
  minNumberOfLines?: number;
  maxNumberOfLines?: number;
  placeholderTextColor?: string;
  placeholderTextColorDisabled?: string;
  placeholderIntlId?: string;
  placeholderIntlValues?: PrimitiveIntlValuesMap;
  style?: StyleProp<TextStyle>;
  TextInputComponent?: ComponentType<NativeTextInputProps & {ref?: Ref<PlainTextInputRef>}>;
};

/** In browsers, this makes the field grow with its text, and removes the focus outline. */
const webInputStyle = webCSS({fieldSizing: 'content', outlineStyle: 'none', minWidth: 0});

export const PlainTextInput = memo(function PlainTextInput({
  ref,
  fontType = 'BodyMRegular',
  minNumberOfLines = 1,
  maxNumberOfLines,
  placeholderTextColor = Colors.content.secondary,
  placeholderTextColorDisabled = Colors.content.tertiary,
  placeholder,
  placeholderIntlId,
  placeholderIntlValues,
  style,
  TextInputComponent = NativeTextInput,
  onChangeText,
  onSubmitEditing,
  ...inputProps
}: PlainTextInputProps): ReactNode {
  const {allowFontScaling, maxFontSizeMultiplier, multiline, editable} = inputProps;
  const placeholderMessage = useIntlMessage(placeholderIntlId, placeholderIntlValues);
  const isDisabled = editable === false;
  const delayPresses = useDelayPressesUntilRender();
  const submit = usePressAfterRender(onSubmitEditing);

  const field = useCombinedRefs(ref);
  // Blur the field before it unmounts. Otherwise, the keyboard stays open, because React Native no longer knows which
  // field it belongs to.
  useLayoutEffect(() => {
    const input = field.current;
    return () => input?.blur();
  }, [field]);

  const callerStyle = StyleSheet.flatten(style) ?? {};
  // The line height only determines the height of the field. Don't set it on the text.
  const {lineHeight: _lineHeight, ...inputStyle}: TextStyle = {
    padding: 0,
    ...getTextInputHeightBoundaries({
      lineHeight: callerStyle.lineHeight || InputLineHeights[fontType],
      scale: allowFontScaling !== false,
      minNumberOfLines,
      maxNumberOfLines,
      multiline,
      maxFontSizeMultiplier,
    }),
    ...FontTypes[fontType],
    textAlignVertical: 'top',
    fontVariant: ['tabular-nums'],
    ...(callerStyle.flex === 1 ? undefined : {width: '100%'}),
    color: isDisabled ? Colors.content.tertiary : Colors.content.primary,
    ...webInputStyle,
    ...callerStyle,
  };

  return (
    <TextInputComponent
      {...inputProps}
      ref={field}
      onChangeText={text => {
        delayPresses();
        onChangeText?.(text);
      }}
      onSubmitEditing={submit}
      // A single-line field doesn't grow with the phone's font size, and larger text would be cut off. So by default,
      // its text isn't scaled.
      maxFontSizeMultiplier={maxFontSizeMultiplier ?? (multiline ? undefined : 1)}
      keyboardType={toSupportedKeyboardType(inputProps.keyboardType)}
      selectionColor={getTextSelectionColor()}
      style={inputStyle}
      placeholderTextColor={isDisabled ? placeholderTextColorDisabled : placeholderTextColor}
      placeholder={placeholderIntlId ? placeholderMessage : placeholder}
      underlineColorAndroid="transparent"
    />
  );
});
PlainTextInput.displayName = 'PlainTextInput';
