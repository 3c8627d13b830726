import {memo, type ReactNode, type Ref, useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {TouchableOpacity} from 'react-native-gesture-handler';

import {useDebouncedCallback} from '../../utils/hooks/useDebouncedCallback';
import {usePressAfterRender} from '../../utils/hooks/usePressAfterRender';
import {Colors} from '../colors/Colors';
import {getHitSlop} from '../helpers/getHitSlop';
import {useIntlMessage} from '../helpers/useIntlMessage';
import {Icon, type IconName} from '../icon/Icon';
import {FontTypes} from '../text/FontTypes';
import {Text, type TextProps} from '../text/Text';
import {PlainTextInput, type PlainTextInputProps, type PlainTextInputRef} from '../textInput/PlainTextInput';
import {useCombinedRefs} from '../textInput/useCombinedRefs';
import {getTouchableAccessibilityProps} from './touchableAccessibilityProps';

export type SearchInputRef = PlainTextInputRef;

export type SearchInputProps = Omit<PlainTextInputProps, 'ref' | 'style' | 'onBlur'> & {
  ref?: Ref<SearchInputRef>;
  /** How long typing has to pause before `onSearch` is called. */
  debounceSearchInMS?: number;
  /** Called with the text when typing pauses. */
  onSearch?: (text: string) => void;
  /** Clearing and canceling don't call `onChangeText`. If you control `value`, reset it in `onClear` and `onCancel`. */
  onClear?: () => void;
  onCancel?: () => void;
  onBlur?: () => void;
  clearButtonAccessibilityLabelIntlId?: string;
  /** ID of the cancel button's accessibility label. */
  cancelButtonIntlId?: string;
  /** Has no effect, because the back arrow for canceling is always visible. */
  alwaysShowCancelButton?: boolean;
  style?: StyleProp<ViewStyle>;
};

interface IconButtonProps extends Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier'> {
  iconName: IconName;
  size: number;
  color: string;
  onPress: () => void;
  disabled?: boolean;
  label?: string;
  hitSlop: ReturnType<typeof getHitSlop>;
}

function IconButton({iconName, size, color, onPress, disabled = false, label, hitSlop, ...textProps}: IconButtonProps) {
  const press = usePressAfterRender(disabled ? undefined : onPress);
  return (
    <TouchableOpacity
      onPress={press}
      disabled={disabled}
      hitSlop={hitSlop}
      {...getTouchableAccessibilityProps(label, disabled)}
    >
      <Text noDefaults {...textProps}>
        <Icon name={iconName} size={size} color={color} />
      </Text>
    </TouchableOpacity>
  );
}

/** Search field that calls `onChangeText` on every change, and `onSearch` when typing pauses. */
export const SearchInput = memo(function SearchInput({
  ref,
  fontType = 'BodyMRegular',
  debounceSearchInMS = 300,
  onSearch,
  onChangeText,
  onClear,
  onCancel,
  onBlur,
  clearButtonAccessibilityLabelIntlId,
  cancelButtonIntlId,
  alwaysShowCancelButton: _alwaysShowCancelButton,
  style,
  value,
  ...inputProps
}: SearchInputProps): ReactNode {
  const {editable, allowFontScaling, maxFontSizeMultiplier} = inputProps;
  const isDisabled = editable === false;
  const input = useCombinedRefs(ref);
  const [text, setText] = useState(value ?? '');
  if (value != null && value !== text) setText(value);

  const searchLater = useDebouncedCallback((newText: string) => onSearch?.(newText), debounceSearchInMS);
  useEffect(() => {
    if (isDisabled) searchLater.cancel();
  }, [isDisabled, searchLater]);

  const change = (newText: string) => {
    setText(newText);
    onChangeText?.(newText);
    searchLater(newText);
  };
  const clear = () => {
    setText('');
    onClear?.();
    searchLater.cancel();
    input.current?.focus();
  };
  const cancel = () => {
    setText('');
    onCancel?.();
    searchLater.cancel();
    input.current?.blur();
  };

  const clearLabel = useIntlMessage(clearButtonAccessibilityLabelIntlId);
  const cancelLabel = useIntlMessage(cancelButtonIntlId);
  const iconProps = {size: FontTypes[fontType].lineHeight, allowFontScaling, maxFontSizeMultiplier};
  return (
    <View style={[styles.row, style]}>
      {/* Placed behind the other elements, so that pressing a button doesn't also focus the input. */}
      <TouchableOpacity
        activeOpacity={1}
        accessible={false}
        disabled={isDisabled}
        onPress={() => input.current?.focus()}
        containerStyle={StyleSheet.absoluteFill}
        style={styles.pressArea}
        extraButtonProps={pressAreaButtonProps}
      />
      <View pointerEvents="box-none" style={styles.leftButton}>
        <IconButton
          {...iconProps}
          iconName="arrow-left"
          color={Colors.content.primary}
          label={cancelLabel}
          hitSlop={getHitSlop(16)}
          onPress={cancel}
        />
      </View>
      <PlainTextInput
        {...inputProps}
        ref={input}
        value={text}
        fontType={fontType}
        blurOnSubmit
        onChangeText={change}
        onBlur={() => onBlur?.()}
        placeholderTextColor={Colors.content.secondary}
        returnKeyType="search"
        accessibilityRole="search"
        style={styles.input}
      />
      {text !== '' && (
        <View pointerEvents="box-none" style={styles.clearButton}>
          <IconButton
            {...iconProps}
            iconName="close-filled"
            color={Colors.content.secondary}
            label={clearLabel}
            hitSlop={{...getHitSlop(16), right: 8}}
            disabled={isDisabled}
            onPress={clear}
          />
        </View>
      )}
    </View>
  );
});
SearchInput.displayName = 'SearchInput';

const pressAreaButtonProps = {
  rippleColor: 'transparent',
  exclusive: true,
  focusable: false,
  'aria-hidden': true,
} as object;

const styles = StyleSheet.create({
  row: {width: '100%', height: 56, flexDirection: 'row', alignItems: 'center'},
  pressArea: {flex: 1},
  leftButton: {marginRight: 16},
  clearButton: {marginLeft: 16},
  // Without `position`, the input would be behind the press area in browsers.
  input: {flex: 1, position: 'relative'},
});
