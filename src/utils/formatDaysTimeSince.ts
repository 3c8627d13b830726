import {type IntlShape} from 'react-intl';

import {formatDuration} from './formatDuration';

/** The time since a moment given in seconds since the epoch, as "2d 5h 7min". */
export const formatDaysTimeSince = (seconds: number, intl: IntlShape): string =>
  // Negative when the server's clock runs a little ahead of the phone's.
  formatDuration(Date.now() / 1000 - seconds, intl);
