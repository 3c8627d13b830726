import {useState} from 'react';
import {type LayoutChangeEvent, type TextProps} from 'react-native';

/** Browsers don't report how many lines a text has, so this hook divides the text's height by its line height. */
export function useLineCount(lineHeight: number): [number, Pick<TextProps, 'onTextLayout' | 'onLayout'>] {
  const [lineCount, setLineCount] = useState(0);
  return [
    lineCount,
    {onLayout: (event: LayoutChangeEvent) => setLineCount(Math.round(event.nativeEvent.layout.height / lineHeight))},
  ];
}
