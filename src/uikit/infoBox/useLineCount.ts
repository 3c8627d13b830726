import {useState} from 'react';
import {type TextLayoutEvent, type TextProps} from 'react-native';

/** The number of lines that a text takes (0 before it is laid out), and what the text needs to have them counted. */
export function useLineCount(_lineHeight: number): [number, Pick<TextProps, 'onTextLayout' | 'onLayout'>] {
  const [lineCount, setLineCount] = useState(0);
  return [lineCount, {onTextLayout: (event: TextLayoutEvent) => setLineCount(event.nativeEvent.lines.length)}];
}
