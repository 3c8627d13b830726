import {useState} from 'react';
import {type LayoutChangeEvent, type TextProps} from 'react-native';

/** Browsers don't report the lines of a text, so this divides the height of the text by its line height. */
export function useLineCount(lineHeight: number): [number, Pick<TextProps, 'onTextLayout' | 'onLayout'>] {
  const [lineCount, setLineCount] = useState(0);
  return [
    lineCount,
    {onLayout: (event: LayoutChangeEvent) => setLineCount(Math.round(event.nativeEvent.layout.height / lineHeight))},
  ];
}
