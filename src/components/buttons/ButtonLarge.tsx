import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {
  Colors,
  type FontTypeName,
  Icon,
  type IconName,
  Spinner,
  Text,
  type TextProps,
  useSpinnerLabel,
} from '../../uikit';
import {TouchableArea} from './TouchableArea';

export const largeButtonHeight = 56;

export interface ButtonLargeProps {
  intlId?: string;
  intlValues?: TextProps['intlValues'];
  titleFontType?: FontTypeName;
  /**
   * Font size of the title. If it's smaller than the default and there is no subtitle, the title can wrap to three
   * lines.
   */
  titleSize?: number;
  subtitleIntlId?: string;
  subtitleIntlValues?: TextProps['intlValues'];
  iconName?: IconName;
  color?: string;
  textColor?: string;
  enabled?: boolean;
  /** Shows a spinner instead of the content. The button can still be pressed. */
  pending?: boolean;
  onPress?: () => void;
  /** Called when the disabled button is pressed, for example to explain why it's disabled. */
  onDisabledPress?: () => void;
  noShadow?: boolean;
  isHighlight?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Replaces the title, the subtitle and the icon. */
  children?: ReactNode;
}

export function ButtonLarge({
  intlId,
  intlValues,
  titleFontType = 'HeadingM',
  titleSize,
  subtitleIntlId,
  subtitleIntlValues,
  iconName,
  color,
  textColor = Colors.white,
  enabled = true,
  pending = false,
  onPress,
  onDisabledPress,
  noShadow,
  isHighlight,
  style,
  testID,
  children,
}: ButtonLargeProps) {
  const canTitleWrap = !!titleSize && titleSize < styles.title.fontSize && !subtitleIntlId;
  const contentColor = enabled ? textColor : Colors.content.secondary;
  const spinnerLabel = useSpinnerLabel({pending, intlId, intlValues});
  const customContent = pending ? <Spinner size={36} color={contentColor} /> : children;
  return (
    <TouchableArea
      onPress={enabled ? onPress : onDisabledPress}
      isHighlight={isHighlight}
      accessibilityLabel={spinnerLabel}
      aria-busy={pending}
      testID={testID}
      style={[
        styles.button,
        !enabled && styles.disabled,
        style,
        enabled && {backgroundColor: color},
        noShadow && styles.noShadow,
      ]}
    >
      <View style={styles.content}>
        {customContent ?? (
          <View style={styles.texts}>
            <View style={styles.titleRow}>
              {iconName && (
                <Icon
                  name={iconName}
                  size={subtitleIntlId ? 18 : 22}
                  color={contentColor}
                  style={[styles.icon, !!subtitleIntlId && styles.raisedIcon]}
                />
              )}
              <Text
                type={titleFontType}
                color={contentColor}
                numberOfLines={canTitleWrap ? 3 : 1}
                allowFontScaling={false}
                style={[
                  styles.title,
                  !!subtitleIntlId && styles.titleOverSubtitle,
                  !!titleSize && {fontSize: titleSize},
                  canTitleWrap && {lineHeight: titleSize + 4},
                ]}
                intlId={intlId}
                intlValues={intlValues}
              />
            </View>
            {subtitleIntlId && (
              <Text
                type="BodySRegular"
                color={contentColor}
                numberOfLines={1}
                allowFontScaling={false}
                intlId={subtitleIntlId}
                intlValues={subtitleIntlValues}
              />
            )}
          </View>
        )}
      </View>
    </TouchableArea>
  );
}

const styles = StyleSheet.create({
  button: {height: largeButtonHeight, borderRadius: 50},
  disabled: {backgroundColor: Colors.bg.neutralSecondary},
  noShadow: {shadowOpacity: 0},
  content: {
    height: largeButtonHeight,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: {flexShrink: 1, alignItems: 'center'},
  titleRow: {flexDirection: 'row', alignItems: 'center', maxWidth: '100%'},
  icon: {marginRight: 10},
  raisedIcon: {marginBottom: 2},
  title: {flexShrink: 1, fontSize: 18, lineHeight: 36},
  // A line height of 18 would cut off letters such as "g". So use 22, and let the negative margins reduce the title's
  // height to 18.
  titleOverSubtitle: {lineHeight: 22, marginVertical: -2},
});
