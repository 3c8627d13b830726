import escapeRegExp from 'lodash/escapeRegExp';
import {StyleSheet} from 'react-native';

import {Colors, Text, type TextProps} from '../../uikit';

interface HighlightedTextProps extends TextProps {
  children: string;
  /** A search text: marked wherever `matchesSearch` finds it. */
  highlight?: string;
}

export function HighlightedText({children, highlight, ...textProps}: HighlightedTextProps) {
  // Split by a group, every second part is an occurrence.
  const {numberOfLines: _, ...partProps} = textProps;
  const wanted = highlight?.trim();
  const parts = wanted ? children.split(new RegExp(`(${escapeRegExp(wanted)})`, 'gi')) : [children];
  return (
    <Text {...textProps}>
      {parts.map((part, index) =>
        index % 2 === 0 ? (
          part
        ) : (
          <Text key={index} {...partProps} style={[textProps.style, styles.highlight]}>
            {part}
          </Text>
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({highlight: {backgroundColor: Colors.bg.warningSecondaryHard}});
