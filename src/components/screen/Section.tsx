import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors} from '../../uikit';

interface SectionProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Removes the gap and the rounded corners at the top. */
  isFirst?: boolean;
  /** Makes the section fill the rest of the page. */
  isLast?: boolean;
}

export const Section = ({children, style, containerStyle, isFirst = false, isLast = false}: SectionProps) => (
  <View style={[styles.page, isLast && styles.fill, containerStyle]}>
    <View style={[styles.card, isFirst && styles.first, isLast && styles.last, isLast && styles.fill, style]}>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: {backgroundColor: Colors.layer.floor0Grouped},
  card: {
    backgroundColor: Colors.layer.floor1,
    borderRadius: 16,
    paddingVertical: 16,
    paddingHorizontal: 24,
    marginVertical: 4,
    overflow: 'hidden',
  },
  first: {borderTopLeftRadius: 0, borderTopRightRadius: 0, marginTop: 0},
  last: {borderBottomLeftRadius: 0, borderBottomRightRadius: 0, marginBottom: 0},
  fill: {flexGrow: 1},
});
