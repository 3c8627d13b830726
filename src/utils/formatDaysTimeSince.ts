import {type IntlShape} from 'react-intl';

/** The time since a moment given in seconds since the epoch, as "2d 5h 7min". */
export function formatDaysTimeSince(seconds: number, intl: IntlShape): string {
  // The server's clock may run a little ahead of the phone's.
  const elapsedMinutes = Math.max(0, Math.floor((Date.now() / 1000 - seconds) / 60));
  const days = Math.floor(elapsedMinutes / 1440);
  const hours = Math.floor((elapsedMinutes - days * 1440) / 60);
  const minutes = elapsedMinutes - days * 1440 - hours * 60;
  return [
    days > 0 && `${days}${intl.formatMessage({id: $tk.global.dayAbbrev})}`,
    hours > 0 && `${hours}${intl.formatMessage({id: $tk.global.hourAbbrev})}`,
    `${minutes}${intl.formatMessage({id: $tk.global.minuteAbbrev})}`,
  ]
    .filter(Boolean)
    .join(' ');
}
