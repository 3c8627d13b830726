import {StyleSheet, View} from 'react-native';

import type {CityArea} from '../../../gen/didodoVazaz/records/CityArea';
import {Text} from '../../../uikit';

/** An area's badge for lists. */
export function CityAreaIcon({area: {index, display_style: style}}: {area: Pick<CityArea, 'index' | 'display_style'>}) {
  return (
    <View style={[styles.disc, {backgroundColor: style.fill_color}]}>
      {Boolean(index) && (
        <Text type="BodyMAccent" style={styles.index}>
          {String(index)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {width: 24, height: 24, borderRadius: 24, justifyContent: 'center'},
  index: {textAlign: 'center'},
});
