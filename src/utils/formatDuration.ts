import {type IntlShape} from 'react-intl';

/** Formats a duration, for example as "2d 5h 7min". Negative durations become "0min". */
export function formatDuration(seconds: number, intl: IntlShape): string {
  const totalMinutes = Math.max(0, Math.floor(seconds / 60));
  const totalHours = Math.floor(totalMinutes / 60);
  const days = Math.floor(totalHours / 24);
  const hours = totalHours % 24;
  const minutes = totalMinutes % 60;
  const text = [
    days > 0 && `${days}${intl.formatMessage({id: $tk.global.dayAbbrev})}`,
    hours > 0 && `${hours}${intl.formatMessage({id: $tk.global.hourAbbrev})}`,
    `${minutes}${intl.formatMessage({id: $tk.global.minuteAbbrev})}`,
  ]
    .filter(Boolean)
    .join(' ');
  // Isolate Arabic durations from the surrounding text. Otherwise, an English sentence would show the numbers and units
  // in the wrong order.
  return /[\u0600-\u06ff]/.test(text) ? `\u2067${text}\u2069` : text;
}
