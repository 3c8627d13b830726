import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';

import {Colors, Icon, type IconName, Spinner, Text, type TextProps, useSpinnerLabel} from '../../uikit';
import {TouchableArea} from './TouchableArea';

interface ButtonBaseProps {
  intlId?: string;
  intlValues?: TextProps['intlValues'];
  secondaryIntlId?: string;
  secondaryIntlValues?: TextProps['intlValues'];
  secondaryTextStyle?: StyleProp<TextStyle>;
  iconName?: IconName;
  /** Places the icon above the text. */
  isVertical?: boolean;
  /** Defaults to false, so the button ignores presses unless you set this. */
  isEnabled?: boolean;
  pending?: boolean;
  onPress?: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  spinnerColor?: string;
  spinnerStyle?: StyleProp<ViewStyle>;
  isHighlight?: boolean;
  testID?: string;
  children?: ReactNode;
}

export function ButtonBase({
  intlId,
  intlValues,
  secondaryIntlId,
  secondaryIntlValues,
  secondaryTextStyle,
  iconName,
  isVertical = false,
  isEnabled = false,
  pending = false,
  onPress,
  buttonStyle,
  textStyle,
  spinnerColor,
  spinnerStyle,
  isHighlight,
  testID,
  children,
}: ButtonBaseProps) {
  const spinnerLabel = useSpinnerLabel({pending, intlId, intlValues, children});
  return (
    <TouchableArea
      isEnabled={isEnabled && !pending}
      isHighlight={isHighlight}
      accessibilityLabel={spinnerLabel}
      aria-busy={pending}
      onPress={onPress}
      testID={testID}
      style={[styles.button, buttonStyle]}
    >
      {pending ? (
        <View style={[styles.spinner, spinnerStyle]}>
          <Spinner size={36} color={spinnerColor} />
        </View>
      ) : (
        <View style={isVertical ? styles.column : styles.content}>
          {iconName && (
            <View style={!isVertical && styles.icon}>
              <Icon
                name={iconName}
                size={24}
                color={String(StyleSheet.flatten(textStyle)?.color ?? Colors.content.primary)}
              />
            </View>
          )}
          <View style={styles.texts}>
            <Text type="BodyLAccent" style={textStyle} intlId={intlId} intlValues={intlValues}>
              {children}
            </Text>
            {secondaryIntlId && (
              <Text
                type="BodySRegular"
                style={secondaryTextStyle}
                intlId={secondaryIntlId}
                intlValues={secondaryIntlValues}
              />
            )}
          </View>
        </View>
      )}
    </TouchableArea>
  );
}

const styles = StyleSheet.create({
  button: {height: 56, borderRadius: 28, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  content: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  column: {flexShrink: 1, alignItems: 'center', gap: 4},
  icon: {marginRight: 10},
  texts: {flexShrink: 1, alignItems: 'center'},
  spinner: {height: 56, justifyContent: 'center'},
});
