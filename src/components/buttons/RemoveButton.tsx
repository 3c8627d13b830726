import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {Colors, getHitSlop, Icon, useIntlMessage} from '../../uikit';
import {TouchableArea} from './TouchableArea';

interface RemoveButtonProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function RemoveButton({onPress, style, testID}: RemoveButtonProps) {
  const label = useIntlMessage($tk.iconButtons.remove);
  return (
    <TouchableArea
      accessibilityLabel={label}
      hitSlop={getHitSlop(7)}
      onPress={onPress}
      style={[styles.button, style]}
      testID={testID}
    >
      <Icon name="close" size={24} color={Colors.content.primary} />
    </TouchableArea>
  );
}

const styles = StyleSheet.create({
  button: {width: 34, height: 34, alignItems: 'center', justifyContent: 'center'},
});
