import {StyleSheet} from 'react-native';

export const mapScreenStyle = StyleSheet.create({
  screen: {flex: 1},
  /** Covers the map, which still takes the touches that nothing here does. */
  container: {...StyleSheet.absoluteFill, elevation: 3, pointerEvents: 'box-none'},
});
