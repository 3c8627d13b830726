import type {IntlShape} from 'react-intl';

const HOUR = 3600;
const units = [
  {unit: 'year', seconds: 365 * 24 * HOUR},
  {unit: 'day', seconds: 24 * HOUR},
  {unit: 'hour', seconds: HOUR},
] as const;

const pad = (count: number) => String(count).padStart(2, '0');

/** How long a repair has lasted: "07:05" within the first hour, then whole hours, days or years. */
export function formatRepairDistanceToNow(date: Date, intl: IntlShape): string {
  // The server's clock may run a little ahead of the phone's.
  const elapsed = Math.max(0, Math.floor((Date.now() - date.getTime()) / 1000));
  const largest = units.find(({seconds}) => elapsed >= seconds);
  if (!largest) return `${pad(Math.floor(elapsed / 60))}:${pad(elapsed % 60)}`;
  const {unit, seconds} = largest;
  return intl.formatNumber(Math.floor(elapsed / seconds), {style: 'unit', unit, unitDisplay: 'long'});
}
