import {StyleSheet, View} from 'react-native';

import {Colors, Text, type TextProps} from '../../uikit';

interface LabelProps {
  value: number | string;
  backgroundColor?: string;
  textProps?: TextProps;
}

export const Label = ({value, backgroundColor = Colors.bg.positivePrimary, textProps}: LabelProps) => (
  <View style={[styles.badge, {backgroundColor}]}>
    <Text type="BodyMAccent" color={Colors.white} {...textProps}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {height: 24, minWidth: 24, borderRadius: 12, paddingHorizontal: 4, alignItems: 'center'},
});
