import {type ReactNode, type Ref} from 'react';
import {type FlexAlignType, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Icon, type IconName} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';

export interface BaseRowComponentProps {
  ref?: Ref<View>;
  children?: ReactNode;
  /** Replaces the icon from `iconName`. */
  icon?: ReactNode;
  iconName?: IconName;
  rightPart?: ReactNode;
  /** Places the icon next to the content instead of above it. */
  isRow?: boolean;
  /** Only dims the row. `onPress` is still called. */
  disabled?: boolean;
  noBorder?: boolean;
  onPress?: () => void;
  /** If set, screen readers announce a pressable row as a switch, with the row's text as its label. */
  isChecked?: boolean;
  alignItems?: FlexAlignType;
  marginHorizontal?: number;
  style?: StyleProp<ViewStyle>;
  childrenWrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function BaseRowComponent({
  ref,
  children,
  icon,
  iconName,
  rightPart,
  isRow,
  disabled,
  noBorder,
  onPress,
  isChecked,
  alignItems = 'center',
  marginHorizontal,
  style,
  childrenWrapperStyle,
  testID,
}: BaseRowComponentProps) {
  const rootStyle = [
    styles.root,
    !noBorder && styles.border,
    {marginHorizontal, alignItems},
    disabled && styles.disabled,
    style,
  ];
  const content = (
    <>
      <View style={[styles.body, isRow && styles.bodyRow, childrenWrapperStyle]}>
        {icon ?? (iconName && <Icon name={iconName} size={20} color={Colors.content.primary} />)}
        {children}
      </View>
      {rightPart && <View style={styles.rightPart}>{rightPart}</View>}
    </>
  );
  return onPress ? (
    <TouchableOpacity
      ref={ref}
      accessibilityRole={isChecked === undefined ? 'button' : 'switch'}
      aria-checked={isChecked}
      activeOpacity={0.7}
      onPress={onPress}
      style={rootStyle}
      testID={testID}
    >
      {content}
    </TouchableOpacity>
  ) : (
    <View ref={ref} style={rootStyle} testID={testID}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  root: {minHeight: 70, paddingVertical: 8, flexDirection: 'row'},
  border: {borderBottomWidth: 1, borderBottomColor: Colors.border.separator},
  disabled: {opacity: 0.5},
  body: {flex: 1, alignSelf: 'center'},
  bodyRow: {flexDirection: 'row', alignItems: 'center', gap: 8},
  rightPart: {flexShrink: 0, alignSelf: 'center', marginLeft: 12},
});
