import {StyleSheet, View} from 'react-native';

import {Colors, Spinner} from '../../uikit';

/** Covers the page with a spinner. The previous values stay visible behind it, and the filters can still be pressed. */
export const StatisticsLoadingOverlay = () => (
  <View style={styles.cover}>
    <Spinner size={36} />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.7,
    backgroundColor: Colors.layer.floor3,
    pointerEvents: 'none',
  },
});
