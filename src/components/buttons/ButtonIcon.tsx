import {type ReactNode} from 'react';
import {type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Icon, type IconName} from '../../uikit';
import {Label} from '../screen/Label';
import {shadowStyle} from './shadowStyle';
import {TouchableArea} from './TouchableArea';

interface ButtonIconProps {
  iconName: IconName;
  iconTint?: string;
  iconSize?: number;
  iconBackgroundColor?: ColorValue;
  labelText?: string | number;
  labelBackgroundColor?: string;
  noShadow?: boolean;
  isHighlight?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** The round button that floats over maps and cameras. */
export const ButtonIcon = ({
  iconName,
  iconTint = Colors.content.primary,
  iconSize = 24,
  iconBackgroundColor,
  labelText,
  labelBackgroundColor = Colors.content.primary,
  noShadow,
  style,
  children,
  ...touchableProps
}: ButtonIconProps) => (
  <TouchableArea
    {...touchableProps}
    style={[styles.button, !noShadow && shadowStyle, {backgroundColor: iconBackgroundColor}, style]}
  >
    <Icon name={iconName} size={iconSize} color={iconTint} />
    {labelText !== undefined && labelText !== '' && (
      <View style={styles.label}>
        <Label value={labelText} backgroundColor={labelBackgroundColor} textProps={{color: Colors.layer.floor3}} />
      </View>
    )}
    {children}
  </TouchableArea>
);

const styles = StyleSheet.create({
  button: {width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center'},
  label: {position: 'absolute', top: -4, right: -4},
});
