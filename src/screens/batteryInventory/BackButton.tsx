import {useIntl} from 'react-intl';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {TouchableArea} from '../../components/buttons/TouchableArea';
import {Colors, Icon} from '../../uikit';

interface BackButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Back button on top of a photo, for screens without an app bar. */
export const BackButton = ({onPress, style}: BackButtonProps) => (
  <TouchableArea
    onPress={onPress}
    accessibilityLabel={useIntl().formatMessage({id: $tk.actions.back})}
    style={[styles.button, style]}
  >
    <Icon name="arrow-left" size={24} color={Colors.white} />
  </TouchableArea>
);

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
