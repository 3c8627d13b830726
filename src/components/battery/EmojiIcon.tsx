import {StyleSheet} from 'react-native';

import {Text} from '../../uikit';

/** Shows an emoji instead of an icon. Hidden from screen readers, because the text next to it says the same. */
export const EmojiIcon = ({emoji}: {emoji: string}) => (
  <Text style={styles.emoji} aria-hidden importantForAccessibility="no">
    {emoji}
  </Text>
);

const styles = StyleSheet.create({emoji: {width: 22, fontSize: 14, textAlign: 'center'}});
