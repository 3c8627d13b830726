import {format} from 'date-fns/format';
import {isSameYear} from 'date-fns/isSameYear';
import {isToday} from 'date-fns/isToday';
import {isValid} from 'date-fns/isValid';
import {isYesterday} from 'date-fns/isYesterday';
import {type IntlShape} from 'react-intl';

/** A date or a timestamp in milliseconds. */
export type DateOrTimestamp = Date | number;

/**
 * Returns an empty string for an invalid date, for example if the backend has sent no timestamp. In that case, `format`
 * would throw and crash the app.
 */
export const formatDateIfValid = (moment: DateOrTimestamp, pattern: string): string =>
  isValid(moment) ? format(moment, pattern) : '';

const formatTodayOrYesterday = (moment: DateOrTimestamp, intl: IntlShape): string | undefined => {
  if (isToday(moment)) return intl.formatMessage({id: $tk.global.today});
  if (isYesterday(moment)) return intl.formatMessage({id: $tk.global.yesterday});
  return undefined;
};

export const formatDateTime = (moment: DateOrTimestamp): string => formatDateIfValid(moment, 'MMM d, HH:mm');

export const formatDateTimeWithYear = (moment: DateOrTimestamp): string =>
  formatDateIfValid(moment, 'yyyy MMM d, HH:mm');

export const formatDateTimeWithSeconds = (moment: DateOrTimestamp): string =>
  formatDateIfValid(moment, 'HH:mm:ss dd MMM yyyy');

export const formatDay = (moment: DateOrTimestamp, intl: IntlShape): string =>
  formatTodayOrYesterday(moment, intl) ?? formatDateIfValid(moment, 'cccc');

export const formatDateWithDay = (moment: DateOrTimestamp, intl: IntlShape): string =>
  `${formatDay(moment, intl)}, ${formatDateIfValid(moment, 'MMM d')}`;

export const formatDateTimeWithDay = (moment: DateOrTimestamp, intl: IntlShape): string =>
  `${formatDateWithDay(moment, intl)}, ${formatDateIfValid(moment, 'HH:mm')}`;

export function formatRelativeDateTime(moment: DateOrTimestamp, intl: IntlShape): string {
  if (!isSameYear(moment, Date.now())) return formatDateTimeWithYear(moment);
  const day = formatTodayOrYesterday(moment, intl);
  return day === undefined ? formatDateTime(moment) : day + formatDateIfValid(moment, ', HH:mm');
}
