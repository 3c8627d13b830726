import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Icon, type IconName, Text, type TextProps} from '../../uikit';

interface MessageLabelProps extends Pick<TextProps, 'intlId' | 'intlValues'> {
  iconName?: IconName;
  /** Replaces the icon from `iconName`. */
  icon?: ReactNode;
  backgroundColor?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
}

export const MessageLabel = ({
  intlId,
  intlValues,
  iconName = 'bubble',
  icon,
  backgroundColor = Colors.bg.neutralSecondary,
  textColor = Colors.content.primary,
  style,
}: MessageLabelProps) => (
  <View style={[styles.strip, style, {backgroundColor}]}>
    {icon ?? <Icon name={iconName} size={24} color={textColor} />}
    <Text type="BodySRegular" color={textColor} style={styles.text} intlId={intlId} intlValues={intlValues} />
  </View>
);

const styles = StyleSheet.create({
  strip: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12, borderRadius: 4},
  text: {flexShrink: 1},
});
