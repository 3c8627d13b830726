import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';

import {Colors, getHitSlop, Icon, PlainTextInput, useIntlMessage} from '../../uikit';
import {ButtonIcon} from '../buttons/ButtonIcon';

interface SearchFieldProps {
  value?: string;
  onChange?: (value: string) => void;
  placeholder?: string;
  onFocus?: () => void;
  onBlur?: () => void;
  onClearPress?: () => void;
  /** Shown in place of the clear button while the field is empty. */
  alternativeInput?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The search icon has the same color as the text. */
  textInputStyle?: StyleProp<TextStyle>;
  /** Only `color` (for the icon) and `backgroundColor` have an effect. */
  clearButtonStyle?: StyleProp<TextStyle>;
  autoFocus?: boolean;
}

export function SearchField({
  value = '',
  onChange,
  placeholder,
  onFocus,
  onBlur,
  onClearPress,
  alternativeInput,
  style,
  textInputStyle,
  clearButtonStyle,
  autoFocus,
}: SearchFieldProps) {
  const clearLabel = useIntlMessage($tk.iconButtons.clearSearch);
  const searchLabel = useIntlMessage($tk.iconButtons.search);
  const textColor = StyleSheet.flatten(textInputStyle)?.color;
  const clearLook = StyleSheet.flatten(clearButtonStyle);
  return (
    <View style={[styles.field, style]}>
      <Icon name="search" size={24} color={textColor ? String(textColor) : Colors.content.secondary} />
      <PlainTextInput
        autoFocus={autoFocus}
        value={value}
        onChangeText={onChange}
        onFocus={onFocus}
        onBlur={onBlur}
        placeholder={placeholder}
        accessibilityLabel={placeholder || searchLabel}
        returnKeyType="search"
        style={[styles.input, textInputStyle]}
      />
      {value === '' && alternativeInput}
      {value !== '' && onClearPress && (
        <ButtonIcon
          iconName="close"
          accessibilityLabel={clearLabel}
          hitSlop={getHitSlop(14)}
          iconSize={18}
          iconTint={clearLook?.color ? String(clearLook.color) : Colors.content.secondary}
          iconBackgroundColor={clearLook?.backgroundColor ?? Colors.bg.neutralSecondary}
          noShadow
          onPress={onClearPress}
          style={styles.clearButton}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: Colors.bg.neutralSecondary,
  },
  input: {
    flex: 1,
    // Fill the field's height, so that the worker can also press above and below the text.
    height: '100%',
    maxHeight: '100%',
    marginHorizontal: 10,
    textAlignVertical: 'center',
    color: Colors.content.secondary,
  },
  clearButton: {width: 20, height: 20, borderRadius: 10},
});
