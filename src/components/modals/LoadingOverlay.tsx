import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Spinner} from '../../uikit';

/** Covers its parent with a spinner and blocks all presses on it. */
export const LoadingOverlay = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <View style={[styles.cover, style]}>
    <Spinner size={36} />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    elevation: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.bg.neutralSecondary,
  },
});
