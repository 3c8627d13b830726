import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {viewShotRef} from '../../components/layers/viewShotRef';

/** Wraps the part of the app that the bug button takes a screenshot of. */
export const BugButtonViewShot = ({children}: {children: ReactNode}) => (
  <View ref={viewShotRef} collapsable={false} style={styles.root}>
    {children}
  </View>
);

const styles = StyleSheet.create({root: {flex: 1}});
