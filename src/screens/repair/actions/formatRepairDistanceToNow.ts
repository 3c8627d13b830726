import type {IntlShape} from 'react-intl';

const SECONDS_PER_HOUR = 3600;
const durationUnits = [
  {unit: 'year', seconds: 365 * 24 * SECONDS_PER_HOUR},
  {unit: 'day', seconds: 24 * SECONDS_PER_HOUR},
  {unit: 'hour', seconds: SECONDS_PER_HOUR},
] as const;

const padToTwoDigits = (count: number) => String(count).padStart(2, '0');

/**
 * Formats the duration of a repair. Shows minutes and seconds for the first hour ("07:05"). After that, shows only
 * hours, days or years, rounded down.
 */
export function formatRepairDistanceToNow(date: Date, intl: IntlShape): string {
  // Prevent a negative duration, because the server's clock may be slightly ahead of the phone's clock.
  const elapsed = Math.max(0, Math.floor((Date.now() - date.getTime()) / 1000));
  const largest = durationUnits.find(({seconds}) => elapsed >= seconds);
  if (!largest) return `${padToTwoDigits(Math.floor(elapsed / 60))}:${padToTwoDigits(elapsed % 60)}`;
  const {unit, seconds} = largest;
  return intl.formatNumber(Math.floor(elapsed / seconds), {style: 'unit', unit, unitDisplay: 'long'});
}
