import {StyleSheet, View} from 'react-native';

import {Colors, Spinner} from '../../uikit';

/** Covers its parent with a spinner and blocks all presses on it. */
export const LoadingOverlay = () => (
  <View style={styles.cover}>
    <Spinner size={36} />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 100,
    elevation: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.bg.neutralSecondary,
  },
});
