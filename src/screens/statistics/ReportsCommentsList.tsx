import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Text} from '../../uikit';

/** Shows comments as speech bubbles below the item that they refer to. */
export const ReportsCommentsList = ({comments, style}: {comments: readonly string[]; style?: StyleProp<ViewStyle>}) => (
  <View style={style}>
    <View style={styles.pointer} />
    <View style={styles.bubbles}>
      {comments.map(comment => (
        <View key={comment} style={styles.bubble}>
          <Text type="BodySRegular">{comment}</Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  pointer: {
    width: 12,
    height: 12,
    marginStart: 22,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderBottomWidth: 12,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: Colors.border.separator,
  },
  bubbles: {gap: 8},
  bubble: {padding: 12, borderRadius: 8, backgroundColor: Colors.bg.neutralSecondary},
});
