import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';

export const NoCameraPlaceholder = () => (
  <View style={styles.placeholder}>
    <Text type="BodyMRegular" color={Colors.white} intlId={$tk.global.noCameraAvailable} />
  </View>
);

const styles = StyleSheet.create({
  placeholder: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
  },
});
