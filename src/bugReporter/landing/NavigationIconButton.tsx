import {memo} from 'react';
import {type StyleProp, StyleSheet, type TouchableHighlightProps, type ViewStyle} from 'react-native';

import {Colors, Icon, type IconName} from '../../uikit';
import {TouchableHighlight} from '../../uikit/press/touchables';

export interface NavigationIconButtonProps extends Omit<TouchableHighlightProps, 'style' | 'children'> {
  iconName: IconName;
  color?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const NavigationIconButton = memo(function NavigationIconButton({
  iconName,
  color = Colors.content.primary,
  disabled = false,
  style,
  ...touchableProps
}: NavigationIconButtonProps) {
  return (
    <TouchableHighlight
      accessibilityRole="button"
      underlayColor={Colors.transparent}
      {...touchableProps}
      disabled={disabled}
      style={[styles.button, disabled && styles.disabled, style]}
    >
      <Icon name={iconName} size={24} color={color} />
    </TouchableHighlight>
  );
});

const styles = StyleSheet.create({
  button: {height: '100%', justifyContent: 'center', padding: 10, marginHorizontal: -4},
  disabled: {opacity: 0.5},
});
