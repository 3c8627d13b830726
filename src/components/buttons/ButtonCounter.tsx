import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Icon, type IconName, Text} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';
import {useIconLabel} from './useIconLabel';

interface ButtonCounterProps {
  value: number;
  onIncrement?: () => void;
  onDecrement?: () => void;
  min?: number;
  max?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface RoundButtonProps {
  iconName: IconName;
  color: string;
  disabled: boolean;
  onPress?: () => void;
}

function RoundButton({iconName, color, disabled, onPress}: RoundButtonProps) {
  const label = useIconLabel(iconName);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={styles.button}
    >
      <Icon name={iconName} size={28} color={color} />
    </TouchableOpacity>
  );
}

/** Shows a value between a minus and a plus button. The parent component stores the value. */
export function ButtonCounter({
  value,
  onIncrement,
  onDecrement,
  min = 0,
  max = Infinity,
  disabled = false,
  style,
}: ButtonCounterProps) {
  const isAtMin = value === min;
  const color = isAtMin ? Colors.content.primary : Colors.layer.floor1;
  return (
    <View style={[styles.pill, isAtMin && styles.pillAtMin, style]}>
      {!isAtMin && (
        <>
          <RoundButton iconName="minus" color={color} disabled={disabled || value < min} onPress={onDecrement} />
          <Text type="HeadingXS" color={color} style={styles.value}>
            {value}
          </Text>
        </>
      )}
      {/* Always the same button, so that it also receives the second of two quick presses. */}
      <RoundButton iconName="plus" color={color} disabled={disabled || value >= max} onPress={onIncrement} />
    </View>
  );
}

const styles = StyleSheet.create({
  button: {width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center'},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 56,
    backgroundColor: Colors.content.primary,
  },
  pillAtMin: {backgroundColor: Colors.bg.neutralSecondary},
  // Wide enough for two digits, so that the buttons don't move while the value changes.
  value: {minWidth: 28, textAlign: 'center'},
});
