import {useIntl} from 'react-intl';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {TouchableArea} from '../../components/buttons/TouchableArea';
import {Colors, Icon} from '../../uikit';

interface BackButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Floats over a photo, where there is no app bar. */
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
    // The photo may be light, and so is the screen while it loads.
    backgroundColor: Colors.transparent800,
  },
});
