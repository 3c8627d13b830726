import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors} from '../../uikit';

/** Adds a background to the content directly below the app bar. */
export const HeadingBackground = ({children}: {children: ReactNode}) => <View style={styles.block}>{children}</View>;

const styles = StyleSheet.create({
  block: {
    paddingHorizontal: 24,
    paddingVertical: 12,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: Colors.layer.floor1,
  },
});
