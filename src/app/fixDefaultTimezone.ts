import {getCalendars} from 'expo-localization';

import {crashReporter} from '../utils/crashReporter';

/** Only the fallback date formatter has such a setter; without it every time would show in UTC. */
export function fixDefaultTimezone(): void {
  const formatter = Intl.DateTimeFormat as typeof Intl.DateTimeFormat & {__setDefaultTimeZone?: (zone: string) => void};
  if (!formatter.__setDefaultTimeZone) return;
  const zone = getCalendars()[0]?.timeZone ?? '';
  try {
    formatter.__setDefaultTimeZone(zone);
  } catch (error) {
    if (error instanceof Error) error.message += ` (Timezone: ${zone})`;
    crashReporter.captureException(error);
  }
}
