import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors} from '../../uikit';

interface SeparatorProps {
  style?: StyleProp<ViewStyle>;
  noPadding?: boolean;
}

export const Separator = ({style, noPadding}: SeparatorProps) => (
  <View style={[styles.line, style, noPadding && styles.noPadding]} />
);

const styles = StyleSheet.create({
  line: {height: 1, marginHorizontal: 24, backgroundColor: Colors.border.separator},
  noPadding: {marginHorizontal: 0},
});
