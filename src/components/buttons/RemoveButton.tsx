import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {Colors, Icon} from '../../uikit';
import {TouchableArea} from './TouchableArea';

interface RemoveButtonProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const RemoveButton = ({onPress, style}: RemoveButtonProps) => (
  <TouchableArea accessibilityLabel="Remove" onPress={onPress} style={[styles.button, style]}>
    <Icon name="close" size={24} color={Colors.content.primary} />
  </TouchableArea>
);

const styles = StyleSheet.create({
  button: {width: 34, height: 34, alignItems: 'center', justifyContent: 'center'},
});
