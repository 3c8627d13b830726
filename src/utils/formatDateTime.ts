import {format} from 'date-fns/format';
import {isSameYear} from 'date-fns/isSameYear';
import {isToday} from 'date-fns/isToday';
import {isYesterday} from 'date-fns/isYesterday';
import {type IntlShape} from 'react-intl';

/** A date or milliseconds since the epoch. */
export type Moment = Date | number;

const todayOrYesterday = (moment: Moment, intl: IntlShape): string | undefined => {
  if (isToday(moment)) return intl.formatMessage({id: $tk.global.today});
  if (isYesterday(moment)) return intl.formatMessage({id: $tk.global.yesterday});
  return undefined;
};

export const formatDateTime = (moment: Moment): string => format(moment, 'MMM d, HH:mm');

export const formatDateTimeWithYear = (moment: Moment): string => format(moment, 'yyyy MMM d, HH:mm');

/** To the second, as logs need it. */
export const formatExactDateTime = (moment: Moment): string => format(moment, 'HH:mm:ss dd MMM yyyy');

export const formatDay = (moment: Moment, intl: IntlShape): string =>
  todayOrYesterday(moment, intl) ?? format(moment, 'cccc');

export const formatDateWithDay = (moment: Moment, intl: IntlShape): string =>
  `${formatDay(moment, intl)}, ${format(moment, 'MMM d')}`;

export const formatDateTimeWithDay = (moment: Moment, intl: IntlShape): string =>
  `${formatDateWithDay(moment, intl)}, ${format(moment, 'HH:mm')}`;

export function formatRelativeDateTime(moment: Moment, intl: IntlShape): string {
  if (!isSameYear(moment, Date.now())) return formatDateTimeWithYear(moment);
  const day = todayOrYesterday(moment, intl);
  return day === undefined ? formatDateTime(moment) : day + format(moment, ', HH:mm');
}
