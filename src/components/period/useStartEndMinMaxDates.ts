import {addMinutes} from 'date-fns/addMinutes';
import {useMemo} from 'react';

/** The bounds of a period's start and end; the two stay a minute apart. A bound of 0 leaves its side open. */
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
