import {StyleSheet, View} from 'react-native';

import {Text} from '../../../uikit';

interface CityAreaIconProps {
  area: {index?: number | string | null; display_style: {fill_color: string}};
}

/** Colored badge that represents an area in lists. */
export function CityAreaIcon({area: {index, display_style: style}}: CityAreaIconProps) {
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
