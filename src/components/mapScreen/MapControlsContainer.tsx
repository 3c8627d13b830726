import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

export const MapControlsContainer = ({children}: {children: ReactNode}) => (
  <View style={styles.column}>{children}</View>
);

const styles = StyleSheet.create({column: {paddingTop: 120, gap: 16, pointerEvents: 'box-none'}});
