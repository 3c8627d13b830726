import {isToday} from 'date-fns/isToday';
import {useState} from 'react';

interface StatisticsRequestStatus {
  startTime: number;
  endTime: number;
  filters?: object;
  isLoading: boolean;
  error: Error | null;
}

/**
 * Returns the figures, or null if the request for the selected period and filters has failed and the figures belong to
 * another selection. They stay if only a refresh has failed.
 */
export function useFiguresOfSelection<Figures>(
  figures: Figures | null,
  {startTime, endTime, filters, isLoading, error}: StatisticsRequestStatus,
): Figures | null {
  // A refresh moves the end of the period to the current time, so all end times of the current day count as the same.
  const selection = JSON.stringify([startTime, isToday(endTime) || endTime, filters]);
  const [wasLoading, setWasLoading] = useState(isLoading);
  const [loadedSelection, setLoadedSelection] = useState<string>();
  const [isOutdated, setIsOutdated] = useState(false);
  if (isLoading !== wasLoading) {
    setWasLoading(isLoading);
    if (!isLoading && !error) setLoadedSelection(selection);
    if (!isLoading) setIsOutdated(!!error && selection !== loadedSelection);
  }
  return isOutdated ? null : figures;
}
