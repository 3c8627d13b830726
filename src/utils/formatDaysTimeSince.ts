import {type IntlShape} from 'react-intl';

import {formatDuration} from './formatDuration';

/** Formats the time since a Unix timestamp (in seconds), for example as "2d 5h 7min". */
export const formatDaysTimeSince = (seconds: number, intl: IntlShape): string =>
  // The result is "0min" if the server's clock is slightly ahead of the phone's, which makes the difference negative.
  formatDuration(Date.now() / 1000 - seconds, intl);
