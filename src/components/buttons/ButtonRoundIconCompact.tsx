import {type ReactElement} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, type IconName, Spinner, Text, type TextProps} from '../../uikit';
import {RoundIcon, type RoundIconProps, SIZE_DEFAULT} from '../RoundIcon';
import {GestureHandlerTouchable} from './GestureHandlerTouchable';
import {useBooleanToggle} from './useBooleanToggle';
import {useIconLabel} from './useIconLabel';

export interface ButtonRoundIconCompactProps {
  iconName?: IconName;
  icon?: ReactElement | null;
  iconTint?: string;
  iconBackgroundColor?: string;
  iconProps?: Partial<RoundIconProps>;
  text?: string;
  textIntlId?: string;
  textProps?: TextProps;
  size?: number;
  pending?: boolean;
  disabled?: boolean;
  /** Each time this changes to true, the success icon is shown for a second. */
  isSuccessful?: boolean;
  successfullIconName?: IconName;
  isNotificationDisplayed?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** Needed if there is no caption and `useIconLabel` has no label for the icon. */
  accessibilityLabel?: string;
}

export function ButtonRoundIconCompact({
  iconName,
  icon,
  iconTint = Colors.content.primary,
  iconBackgroundColor = Colors.bg.neutralSecondary,
  iconProps,
  text,
  textIntlId,
  textProps,
  size = SIZE_DEFAULT,
  pending,
  disabled,
  isSuccessful,
  successfullIconName = 'checkmark',
  isNotificationDisplayed,
  onPress,
  style,
  containerStyle,
  testID,
  accessibilityLabel,
}: ButtonRoundIconCompactProps) {
  const label = useIconLabel(iconName, accessibilityLabel);
  const hasCaption = Boolean(text || textIntlId || textProps);
  const isMarkShown = useBooleanToggle(isSuccessful);
  return (
    <View style={[styles.container, containerStyle, pending && styles.untouchable]} testID={testID}>
      <GestureHandlerTouchable
        isEnabled={!disabled}
        accessibilityLabel={hasCaption ? accessibilityLabel : label}
        onPress={onPress}
        style={[{width: size}, style]}
      >
        {/* Dim an inner view, because the touchable animates its own opacity and would override the disabled style. */}
        <View style={disabled && styles.disabled}>
          <RoundIcon
            size={size}
            icon={pending ? <Spinner size={24} /> : icon}
            iconName={isMarkShown ? successfullIconName : iconName}
            iconTint={isMarkShown ? Colors.bg.positivePrimary : iconTint}
            iconBackgroundColor={iconBackgroundColor}
            {...iconProps}
          />
          {hasCaption && (
            <Text
              type="BodyXSRegular"
              intlId={textIntlId}
              android_hyphenationFrequency="normal"
              {...textProps}
              style={[styles.caption, textProps?.style]}
            >
              {text}
            </Text>
          )}
        </View>
      </GestureHandlerTouchable>
      {isNotificationDisplayed && <View style={styles.notification} />}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {alignItems: 'center'},
  untouchable: {pointerEvents: 'none'},
  disabled: {opacity: 0.6},
  // As wide as possible while five buttons still fit in a row.
  caption: {marginTop: 8, marginHorizontal: -4, textAlign: 'center'},
  notification: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: Colors.bg.dangerSecondary,
    pointerEvents: 'none',
  },
});
