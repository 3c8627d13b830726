import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../../uikit';

/** Shows an error key such as "E12", with a badge if the error is active. */
export const IotErrorTitle = ({errorKey, isActive}: {errorKey?: string; isActive: boolean}) => (
  <View style={styles.row}>
    <Text type="BodyLRegular">{errorKey}</Text>
    {isActive && (
      <View style={styles.badge}>
        <Text type="BodyXSRegular" color={Colors.white} intlId={$tk.views.IotLogs.hasActiveError} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: Colors.content.dangerSecondary,
  },
});
