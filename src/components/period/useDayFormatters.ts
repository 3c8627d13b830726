import {useIntl} from 'react-intl';

import {type DateOrTimestamp, formatDateTimeWithDay, formatDateWithDay} from '../../utils/formatDateTime';
import {useStartOfToday} from './useStartOfToday';

/**
 * Returns functions that format dates such as "Today, Jun 15". Re-renders the component when the next day starts, so that
 * "Today" becomes "Yesterday".
 */
export function useDayFormatters() {
  const intl = useIntl();
  useStartOfToday();
  return {
    formatDateWithDay: (moment: DateOrTimestamp) => formatDateWithDay(moment, intl),
    formatDateTimeWithDay: (moment: DateOrTimestamp) => formatDateTimeWithDay(moment, intl),
  };
}
