import {useIntl} from 'react-intl';
import {useWindowDimensions} from 'react-native';

import type {TextProps} from '../../uikit';

const DEFAULT_TITLE_SIZE = 18;
/** Below it a title rather takes more lines. */
const MIN_TITLE_SIZE = 13;
/** Of an average letter, for each unit of the font size; Cyrillic and Georgian ones are wider than Latin and Arabic ones. */
const getAverageLetterWidth = (title: string) => (/[\u0400-\u052f\u10a0-\u10ff]/.test(title) ? 0.55 : 0.46);

/** A running clock must not outgrow its line: digits are wider than most letters. */
const estimateLetterCount = (text: string) =>
  text.replace(/[\u2068\u2069]/g, '').length + (text.match(/\d/g)?.length ?? 0) * 0.15;

/** For the title of a large button that has half a footer: what its padding and glyph leave, in letters of an average width. */
export function useHalfWidthTitleSize() {
  const {width} = useWindowDimensions();
  const {formatMessage} = useIntl();
  return (id: string, values?: TextProps['intlValues']) => {
    const title = String(formatMessage({id}, values as Record<string, string>));
    const fitting = Math.floor(((width - 64) / 2 - 64) / (estimateLetterCount(title) * getAverageLetterWidth(title)));
    return Math.min(DEFAULT_TITLE_SIZE, Math.max(MIN_TITLE_SIZE, fitting));
  };
}
