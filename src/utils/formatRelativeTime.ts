import {intervalToDuration} from 'date-fns/intervalToDuration';
import {type IntlShape} from 'react-intl';

import {type DateOrTimestamp} from './formatDateTime';

const relativeTimeUnits = ['years', 'months', 'days', 'hours', 'minutes', 'seconds'] as const;

const dayMs = 86_400_000;
const refreshIntervalMsByUnit = {
  // At most a day, because timers only support delays of up to 24.8 days. With a longer delay, they would fire
  // continuously.
  years: dayMs,
  months: dayMs,
  days: dayMs,
  hours: 3_600_000,
  minutes: 60_000,
  seconds: 5_000,
};

/** Rounds down. For example, 1 day and 23 hours become 1 day. */
function getLargestTimeUnitAndCount(moment: DateOrTimestamp, now: DateOrTimestamp) {
  const duration = intervalToDuration({start: moment, end: now});
  const unit = relativeTimeUnits.find(name => duration[name]) ?? 'seconds';
  return {unit, count: Math.abs(duration[unit] ?? 0)};
}

export function formatRelativeTime(
  intl: IntlShape,
  moment: DateOrTimestamp,
  now: DateOrTimestamp = Date.now(),
): string {
  const {unit, count} = getLargestTimeUnitAndCount(moment, now);
  return intl.formatRelativeTime(moment < now ? -count : count, unit);
}

/** Returns how often a displayed relative time has to be updated, in milliseconds. */
export const getRelativeTimeIntervalUpdate = (moment: DateOrTimestamp, now: DateOrTimestamp = Date.now()): number =>
  refreshIntervalMsByUnit[getLargestTimeUnitAndCount(moment, now).unit];
