import {addMinutes} from 'date-fns/addMinutes';
import {useMemo} from 'react';

/**
 * Returns the allowed ranges for the start and the end of a period. The range for the end is one minute later, so that
 * the worker can always choose an end after the start. A `minDate` or `maxDate` of 0 means that there is no limit.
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
