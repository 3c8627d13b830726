import {useState} from 'react';
import {type TextLayoutEvent, type TextProps} from 'react-native';

/** Returns the number of lines in a text (0 before its layout), and the props to pass to that text. */
export function useLineCount(_lineHeight: number): [number, Pick<TextProps, 'onTextLayout' | 'onLayout'>] {
  const [lineCount, setLineCount] = useState(0);
  return [lineCount, {onTextLayout: (event: TextLayoutEvent) => setLineCount(event.nativeEvent.lines.length)}];
}
