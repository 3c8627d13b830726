import {StyleSheet, View} from 'react-native';

import {Colors, Icon, type IconName, Text} from '../../uikit';

const colorsByVariant = {
  secondary: {background: Colors.bg.neutralSecondary, color: Colors.content.primary},
  warning: {background: Colors.yellow100, color: Colors.yellow700},
};

interface TagProps {
  label?: string;
  intlId?: string;
  icon?: IconName;
  variant?: keyof typeof colorsByVariant;
}

export function Tag({label, intlId, icon, variant = 'secondary'}: TagProps) {
  const {background, color} = colorsByVariant[variant];
  return (
    <View style={[styles.pill, {backgroundColor: background}]}>
      {icon && <Icon name={icon} size={18} color={color} />}
      <Text type="BodySAccent" color={color} style={styles.text} intlId={intlId}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 100,
  },
  text: {flexShrink: 1},
});
