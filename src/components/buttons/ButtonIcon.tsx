import {type ReactNode} from 'react';
import {type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Icon, type IconName} from '../../uikit';
import {Label} from '../screen/Label';
import {shadowStyle} from './shadowStyle';
import {TouchableArea, type TouchableAreaProps} from './TouchableArea';
import {useIconLabel} from './useIconLabel';

interface ButtonIconProps extends Pick<TouchableAreaProps, 'hitSlop'> {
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
  /** Only needed for icons that `useIconLabel` has no label for. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** Round icon button for use on top of maps and camera previews. */
export function ButtonIcon({
  iconName,
  iconTint = Colors.content.primary,
  iconSize = 24,
  iconBackgroundColor,
  labelText,
  labelBackgroundColor = Colors.content.primary,
  noShadow,
  style,
  accessibilityLabel,
  children,
  ...touchableProps
}: ButtonIconProps) {
  const hasBadge = labelText !== undefined && labelText !== '';
  const label = useIconLabel(iconName, accessibilityLabel);
  return (
    <TouchableArea
      {...touchableProps}
      accessibilityLabel={label && hasBadge ? `${label} ${labelText}` : label}
      style={[styles.button, !noShadow && shadowStyle, {backgroundColor: iconBackgroundColor}, style]}
    >
      <Icon name={iconName} size={iconSize} color={iconTint} />
      {hasBadge && (
        <View style={styles.label}>
          <Label value={labelText} backgroundColor={labelBackgroundColor} textProps={{color: Colors.layer.floor3}} />
        </View>
      )}
      {children}
    </TouchableArea>
  );
}

const styles = StyleSheet.create({
  button: {width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center'},
  label: {position: 'absolute', top: -4, right: -4},
});
