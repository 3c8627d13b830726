import escapeRegExp from 'lodash/escapeRegExp';
import {StyleSheet} from 'react-native';

import {Colors, Text, type TextProps} from '../../uikit';

interface HighlightedTextProps extends TextProps {
  children: string;
  /** Search text. Every match is highlighted, using the same rules as `matchesSearch`. */
  highlight?: string;
}

export function HighlightedText({children, highlight, ...textProps}: HighlightedTextProps) {
  const {numberOfLines: _, ...partProps} = textProps;
  const wanted = highlight?.trim();
  // The capturing group keeps the matches in the result, so every second part is a match.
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
