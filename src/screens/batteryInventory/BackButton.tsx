import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {TouchableArea} from '../../components/buttons/TouchableArea';
import {Colors, Icon, useIntlMessage} from '../../uikit';

interface BackButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Back button on top of a photo, for screens without an app bar. */
export function BackButton({onPress, style}: BackButtonProps) {
  const label = useIntlMessage($tk.actions.back);
  return (
    <TouchableArea onPress={onPress} accessibilityLabel={label} style={[styles.button, style]}>
      <Icon name="arrow-left" size={24} color={Colors.white} />
    </TouchableArea>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    left: 8,
    zIndex: 101,
    marginTop: 4,
    padding: 16,
    borderRadius: 28,
    // Keeps the white icon visible on light photos, and on the light background while the photo loads.
    backgroundColor: Colors.transparent800,
  },
});
