import {StyleSheet, View} from 'react-native';

import {ActivityBar, Colors, Spinner} from '../../../uikit';
import {GallerySample} from '../GallerySample';

export function SpinnersSection() {
  return (
    <>
      <GallerySample title="Spinner: its own size and colour, 36, and 24 in red">
        <View testID="gallery.spinner" style={styles.row}>
          <Spinner />
          <Spinner size={36} />
          <Spinner size={24} color={Colors.content.dangerPrimary} />
        </View>
      </GallerySample>
      <GallerySample title="ActivityBar">
        <View testID="gallery.activityBar" style={styles.bar}>
          <ActivityBar />
        </View>
      </GallerySample>
    </>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 24},
  bar: {height: 4, flexDirection: 'row'},
});
