import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';

import {Colors, getHitSlop, Icon, type IconName, Text} from '../../uikit';
import {TouchableArea} from './TouchableArea';
import {useIconLabel} from './useIconLabel';

interface ButtonTextProps {
  intlId?: string;
  variant?: 'primary';
  iconName?: IconName;
  isEnabled?: boolean;
  isHighlight?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  /** Only needed for buttons without text whose icon has no label in `useIconLabel`. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

export function ButtonText({
  intlId,
  variant,
  iconName,
  isEnabled = true,
  onPress,
  style,
  textStyle,
  accessibilityLabel,
  children,
  ...touchableProps
}: ButtonTextProps) {
  const iconLabel = useIconLabel(iconName, accessibilityLabel);
  const color = variant === 'primary' ? Colors.content.actionPrimary : Colors.content.primary;
  return (
    <TouchableArea
      hitSlop={getHitSlop(12)}
      accessibilityLabel={intlId || children ? undefined : iconLabel}
      {...touchableProps}
      isEnabled={isEnabled}
      onPress={isEnabled ? onPress : undefined}
      style={[styles.button, style]}
    >
      {iconName && <Icon name={iconName} size={18} color={color} />}
      {(intlId || children) && (
        <Text type="BodyMAccent" color={color} style={textStyle} intlId={intlId}>
          {children}
        </Text>
      )}
    </TouchableArea>
  );
}

const styles = StyleSheet.create({
  button: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8},
});
