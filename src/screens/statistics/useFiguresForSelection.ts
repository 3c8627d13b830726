import {isFuture} from 'date-fns/isFuture';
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
 * another selection. Keeps the figures if only a refresh has failed.
 */
export function useFiguresForSelection<Figures>(
  figures: Figures | null,
  {startTime, endTime, filters, isLoading, error}: StatisticsRequestStatus,
): Figures | null {
  const selection = JSON.stringify([startTime, filters]);
  const [wasLoading, setWasLoading] = useState(isLoading);
  const [loaded, setLoaded] = useState<{selection: string; endTime: number}>();
  const [isOutdated, setIsOutdated] = useState(false);
  const hasJustFinished = wasLoading && !isLoading;
  if (isLoading !== wasLoading) setWasLoading(isLoading);
  if (hasJustFinished && !error) {
    setLoaded({selection, endTime});
    setIsOutdated(false);
  }
  if (hasJustFinished && error) {
    // A refresh moves the end of the period to the current time. Allow one minute for the request.
    const isRefresh = isFuture(endTime + 60_000) && isToday(loaded?.endTime ?? 0);
    const isSameSelection = selection === loaded?.selection && (endTime === loaded.endTime || isRefresh);
    setIsOutdated(!isSameSelection);
  }
  return isOutdated ? null : figures;
}
