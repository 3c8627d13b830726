import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Icon, type IconName, type IntlValuesMap, Text} from '../../uikit';

/** The backgrounds are light even in dark mode, so the text colors must be readable on a light background. */
const colorsByVariant = {
  danger: {backgroundColor: Colors.red100, color: Colors.content.dangerSecondary},
  caution: {backgroundColor: Colors.yellow100, color: Colors.yellow900},
};

interface ErrorLabelProps {
  intlId: string;
  intlValues?: IntlValuesMap;
  subtitleIntlId?: string;
  subtitleIntlValues?: IntlValuesMap;
  /** Custom icon, shown instead of the one named by `iconName`. */
  icon?: ReactNode;
  iconName?: IconName;
  variant?: keyof typeof colorsByVariant;
  style?: StyleProp<ViewStyle>;
}

export function ErrorLabel({
  intlId,
  intlValues,
  subtitleIntlId,
  subtitleIntlValues,
  icon,
  iconName = 'alert',
  variant = 'danger',
  style,
}: ErrorLabelProps) {
  const {backgroundColor, color} = colorsByVariant[variant];
  return (
    <View style={[styles.label, style, {backgroundColor}]}>
      {icon ?? <Icon name={iconName} size={24} color={color} />}
      <View style={styles.texts}>
        <Text type="BodySRegular" color={color} intlId={intlId} intlValues={intlValues} />
        {subtitleIntlId && (
          <Text type="BodyXSRegular" color={color} intlId={subtitleIntlId} intlValues={subtitleIntlValues} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 4,
    padding: 12,
    paddingLeft: 16,
    marginVertical: 16,
  },
  texts: {maxWidth: '80%'},
});
