import {addMinutes} from 'date-fns/addMinutes';
import {useMemo} from 'react';

/**
 * Returns the allowed ranges for the start and the end of a period. They are offset by a minute, so that there is
 * always room for a period. A `minDate` or `maxDate` of 0 means that there is no limit.
 */
export function useStartEndMinMaxDates(minDate?: number | null, maxDate?: number | null) {
  return useMemo(
    () => ({
      start: {
        minimumDate: minDate ? new Date(minDate) : undefined,
        maximumDate: maxDate ? addMinutes(maxDate, -1) : undefined,
      },
      end: {
        minimumDate: minDate ? addMinutes(minDate, 1) : undefined,
        maximumDate: maxDate ? new Date(maxDate) : undefined,
      },
    }),
    [minDate, maxDate],
  );
}
