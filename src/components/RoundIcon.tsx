import {type ReactElement} from 'react';
import {type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Icon, type IconName} from '../uikit';

export const SIZE_DEFAULT = 56;

export interface RoundIconProps {
  style?: StyleProp<ViewStyle>;
  /** Custom icon, shown instead of the one named by `iconName`. */
  icon?: ReactElement | null;
  iconName?: IconName;
  iconTint?: string;
  iconSize?: number;
  iconBackgroundColor?: ColorValue;
  size?: number;
}

export function RoundIcon({
  style,
  icon,
  iconName,
  iconTint = Colors.content.primary,
  iconSize = 24,
  iconBackgroundColor,
  size = SIZE_DEFAULT,
}: RoundIconProps) {
  if (!icon && !iconName) return null;
  return (
    <View style={[styles.root, {width: size, height: size, backgroundColor: iconBackgroundColor}, style]}>
      {icon ?? (iconName && <Icon name={iconName} size={iconSize} color={iconTint} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  root: {borderRadius: 28, alignItems: 'center', justifyContent: 'center'},
});
