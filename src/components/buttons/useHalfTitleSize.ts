import {useIntl} from 'react-intl';
import {useWindowDimensions} from 'react-native';

import type {TextProps} from '../../uikit';

const USUAL_SIZE = 18;
/** Of an average letter, for each unit of the font size; those of other alphabets than the Latin are wider. */
const getLetterWidth = (title: string) => (/[\u0370-\u10ff]/.test(title) ? 0.55 : 0.46);

/** For the title of a large button that has half a footer: what its padding and glyph leave, in letters of an average width. */
export function useHalfTitleSize() {
  const {width} = useWindowDimensions();
  const {formatMessage} = useIntl();
  return (id: string, values?: TextProps['intlValues']) => {
    const title = String(formatMessage({id}, values as Record<string, string>));
    return Math.min(USUAL_SIZE, Math.floor(((width - 64) / 2 - 64) / (title.length * getLetterWidth(title))));
  };
}
