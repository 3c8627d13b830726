import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {MapBottomSheetSafeArea} from './MapBottomSheetSafeArea';

/** Places the first child at the left edge and the last child at the right edge. */
export const MapControlsPosition = ({children}: {children: ReactNode}) => (
  <MapBottomSheetSafeArea>
    <View style={styles.row}>{children}</View>
  </MapBottomSheetSafeArea>
);

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    pointerEvents: 'box-none',
  },
});
