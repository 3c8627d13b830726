import {format} from 'date-fns/format';
import {isSameYear} from 'date-fns/isSameYear';
import {isToday} from 'date-fns/isToday';
import {isValid} from 'date-fns/isValid';
import {isYesterday} from 'date-fns/isYesterday';
import {type IntlShape} from 'react-intl';

/** A date or milliseconds since the epoch. */
export type Moment = Date | number;

/** Empty for a time that the backend lacks: the library throws, which takes the whole app down. */
export const formatMoment = (moment: Moment, pattern: string): string =>
  isValid(moment) ? format(moment, pattern) : '';

const todayOrYesterday = (moment: Moment, intl: IntlShape): string | undefined => {
  if (isToday(moment)) return intl.formatMessage({id: $tk.global.today});
  if (isYesterday(moment)) return intl.formatMessage({id: $tk.global.yesterday});
  return undefined;
};

export const formatDateTime = (moment: Moment): string => formatMoment(moment, 'MMM d, HH:mm');

export const formatDateTimeWithYear = (moment: Moment): string => formatMoment(moment, 'yyyy MMM d, HH:mm');

/** To the second, as logs need it. */
export const formatExactDateTime = (moment: Moment): string => formatMoment(moment, 'HH:mm:ss dd MMM yyyy');

export const formatDay = (moment: Moment, intl: IntlShape): string =>
  todayOrYesterday(moment, intl) ?? formatMoment(moment, 'cccc');

export const formatDateWithDay = (moment: Moment, intl: IntlShape): string =>
  `${formatDay(moment, intl)}, ${formatMoment(moment, 'MMM d')}`;

export const formatDateTimeWithDay = (moment: Moment, intl: IntlShape): string =>
  `${formatDateWithDay(moment, intl)}, ${formatMoment(moment, 'HH:mm')}`;

export function formatRelativeDateTime(moment: Moment, intl: IntlShape): string {
  if (!isSameYear(moment, Date.now())) return formatDateTimeWithYear(moment);
  const day = todayOrYesterday(moment, intl);
  return day === undefined ? formatDateTime(moment) : day + formatMoment(moment, ', HH:mm');
}
