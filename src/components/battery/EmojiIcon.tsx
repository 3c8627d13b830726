import {StyleSheet} from 'react-native';

import {Text} from '../../uikit';

/** An emoji in the place of a glyph; the text beside it says the same in words. */
export const EmojiIcon = ({emoji}: {emoji: string}) => (
  <Text style={styles.emoji} aria-hidden importantForAccessibility="no">
    {emoji}
  </Text>
);

const styles = StyleSheet.create({emoji: {width: 22, fontSize: 14, textAlign: 'center'}});
