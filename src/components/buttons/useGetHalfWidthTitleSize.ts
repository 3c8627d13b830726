import clamp from 'lodash/clamp';
import {useIntl} from 'react-intl';
import {useWindowDimensions} from 'react-native';

import type {TextProps} from '../../uikit';

const DEFAULT_TITLE_SIZE = 18;
/** Titles that are too long even at this size wrap instead of getting smaller. */
const MIN_TITLE_SIZE = 13;
/** The footer's padding on both sides, and the gap between the two buttons. */
const SPACE_AROUND_BUTTONS = 2 * 24 + 16;
/** The button's padding on both sides, and the icon with its margin. */
const SPACE_AROUND_TITLE = 2 * 16 + 22 + 10;
/**
 * Average width of a letter relative to the font size. Cyrillic and Georgian letters are wider than Latin and Arabic
 * ones.
 */
const getAverageLetterWidth = (title: string) => (/[\u0400-\u052f\u10a0-\u10ff]/.test(title) ? 0.55 : 0.46);

/**
 * Counts each digit as slightly more than one letter, because digits are wider than most letters. Otherwise, a running
 * timer would overflow its line.
 */
const estimateLetterCount = (text: string) =>
  text.replace(/[\u2068\u2069]/g, '').length + (text.match(/\d/g)?.length ?? 0) * 0.15;

/** Returns a function that calculates the title's font size for a large button that takes up half of the footer. */
export function useGetHalfWidthTitleSize() {
  const {width} = useWindowDimensions();
  const {formatMessage} = useIntl();
  return (id: string, values?: TextProps['intlValues']) => {
    const title = String(formatMessage({id}, values as Record<string, string>));
    const titleWidth = (width - SPACE_AROUND_BUTTONS) / 2 - SPACE_AROUND_TITLE;
    const fittingSize = Math.floor(titleWidth / (estimateLetterCount(title) * getAverageLetterWidth(title)));
    return clamp(fittingSize, MIN_TITLE_SIZE, DEFAULT_TITLE_SIZE);
  };
}
