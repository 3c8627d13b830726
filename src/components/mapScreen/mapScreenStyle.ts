import {StyleSheet} from 'react-native';

export const mapScreenStyle = StyleSheet.create({
  screen: {flex: 1},
  /** Covers the map, but passes on touches that none of its children handle. */
  container: {...StyleSheet.absoluteFill, elevation: 3, pointerEvents: 'box-none'},
});
