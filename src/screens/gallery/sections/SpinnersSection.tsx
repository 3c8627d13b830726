import {StyleSheet, View} from 'react-native';

import {ActivityBar, Colors, Spinner} from '../../../uikit';
import {Sample} from '../Sample';

export function SpinnersSection() {
  return (
    <>
      <Sample title="Spinner: its own size and colour, 36, and 24 in red">
        <View testID="gallery.spinner" style={styles.row}>
          <Spinner />
          <Spinner size={36} />
          <Spinner size={24} color={Colors.content.dangerPrimary} />
        </View>
      </Sample>
      <Sample title="ActivityBar">
        <View testID="gallery.activityBar" style={styles.bar}>
          <ActivityBar />
        </View>
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 24},
  bar: {height: 4, flexDirection: 'row'},
});
