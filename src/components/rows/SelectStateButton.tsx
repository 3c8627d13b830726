import {StyleSheet} from 'react-native';

import {Colors, getHitSlop, Icon, type IconName, Text} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';

type SelectionState = 'selected' | 'notSelected' | 'confirmed';

interface SelectStateButtonProps {
  state: SelectionState;
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  testID?: string;
}

const appearanceByState: Record<SelectionState, {background: string; color: string; iconName?: IconName}> = {
  selected: {background: Colors.content.positiveSecondary, color: Colors.white, iconName: 'close'},
  notSelected: {background: Colors.bg.neutralSecondary, color: Colors.content.primary},
  confirmed: {background: Colors.bg.neutralSecondary, color: Colors.content.secondary, iconName: 'checkmark'},
};

export function SelectStateButton({state, label, onPress, disabled, testID}: SelectStateButtonProps) {
  const {background, color, iconName} = appearanceByState[state];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={getHitSlop(6)}
      onPress={onPress}
      style={[styles.button, {backgroundColor: background}]}
      testID={testID}
    >
      <Text type="BodySRegular" color={color} style={styles.label}>
        {label}
      </Text>
      {iconName && <Icon name={iconName} size={16} color={color} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 36,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
  label: {flexShrink: 1},
});
