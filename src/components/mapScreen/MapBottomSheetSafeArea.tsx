import type {ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {getPanelHeight} from '../sheets/getPanelHeight';

/** The part of the map that the collapsed sheet doesn't cover. */
export function MapBottomSheetSafeArea({children}: {children: ReactNode}) {
  const {height} = useWindowDimensions();
  const insets = useSafeAreaInsets();
  return <View style={[styles.area, {height: height - getPanelHeight(insets)}]}>{children}</View>;
}

const styles = StyleSheet.create({area: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'}});
