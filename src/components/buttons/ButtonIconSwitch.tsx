import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Icon, type IconName, Toggle} from '../../uikit';
import {shadowStyle} from './shadowStyle';
import {useIconLabel} from './useIconLabel';

interface ButtonIconSwitchProps {
  iconName: IconName;
  iconTint?: string;
  backgroundColor?: string;
  value: boolean;
  onChange: (value: boolean) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Tells screen readers what the switch turns on, because the icon has no label of its own. */
  accessibilityLabel?: string;
}

export function ButtonIconSwitch({
  iconName,
  iconTint = Colors.content.primary,
  backgroundColor,
  value,
  onChange,
  style,
  testID,
  accessibilityLabel,
}: ButtonIconSwitchProps) {
  const label = useIconLabel(iconName, accessibilityLabel);
  return (
    <View style={[styles.pill, shadowStyle, {backgroundColor}, style]}>
      <Icon name={iconName} size={24} color={iconTint} />
      <Toggle value={value} onValueChange={onChange} accessibilityLabel={label} testID={testID} />
    </View>
  );
}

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
