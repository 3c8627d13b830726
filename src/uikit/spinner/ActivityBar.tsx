import {memo} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {activityBarAnimation} from './activityBarAnimation';
import {VectorAnimationView} from './VectorAnimationView';

export interface ActivityBarProps {
  style?: StyleProp<ViewStyle>;
}

/** Thin, indeterminate progress bar. */
export const ActivityBar = memo(function ActivityBar({style}: ActivityBarProps) {
  return (
    <View aria-busy style={[styles.bar, style]}>
      <VectorAnimationView source={activityBarAnimation} autoPlay loop resizeMode="cover" style={styles.animation} />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {flex: 1, alignItems: 'center', justifyContent: 'center', height: 4},
  animation: {width: '100%', height: '100%'},
});
