import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Icon, type IconName, Toggle} from '../../uikit';
import {shadowStyle} from './shadowStyle';

interface ButtonIconSwitchProps {
  iconName: IconName;
  iconTint?: string;
  backgroundColor?: string;
  value: boolean;
  onChange: (value: boolean) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const ButtonIconSwitch = ({
  iconName,
  iconTint,
  backgroundColor,
  value,
  onChange,
  style,
  testID,
}: ButtonIconSwitchProps) => (
  <View style={[styles.pill, shadowStyle, {backgroundColor}, style]}>
    <Icon name={iconName} size={24} color={iconTint} />
    <Toggle value={value} onValueChange={onChange} testID={testID} />
  </View>
);

const styles = StyleSheet.create({
  pill: {
    height: 56,
    borderRadius: 28,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 12,
  },
});
