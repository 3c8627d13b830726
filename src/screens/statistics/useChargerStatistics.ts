import {useEffect, useMemo} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {VehicleTaskStatus} from '../../gen/didodoVazaz/enums/VehicleTaskStatus';
import type {RootState} from '../../rdx/rootState';
import {
  dismissChargerPersonalStatisticsError,
  dismissChargerStatisticsError,
  getChargerPersonalStatisticsAsync,
  getChargerStatisticsAsync,
} from '../../rdx/statistics/charger/actions';
import {type StatisticsFilters, toStatisticsRequestParams} from '../../rdx/statistics/charger/filters';
import {
  selectChargerPersonalStatistics,
  selectChargerPersonalStatisticsError,
  selectChargerPersonalStatisticsIsLoading,
  selectChargerStatistics,
  selectChargerStatisticsError,
  selectChargerStatisticsIsLoading,
  selectEndTime,
  selectStartTime,
} from '../../rdx/statistics/charger/selectors';
import {useFiguresForSelection} from './useFiguresForSelection';

const task_statuses = [VehicleTaskStatus.COMPLETED, VehicleTaskStatus.IN_PROGRESS, VehicleTaskStatus.FAILED];

interface ChargerStatisticsOptions {
  chargerId: number;
  filters: StatisticsFilters;
}

function useStatisticsRequestParams(filters: StatisticsFilters) {
  const startTime = useSelector(selectStartTime);
  const endTime = useSelector(selectEndTime);
  const body = useMemo(
    () => ({...toStatisticsRequestParams(startTime, endTime, filters), task_statuses}),
    [startTime, endTime, filters],
  );
  return {body, selection: {startTime, endTime, filters}};
}

/** Fetches the statistics for one worker. Refetches them when the period or the filters change. */
export function useChargerStatistics({chargerId, filters}: ChargerStatisticsOptions) {
  const dispatch = useDispatch();
  const {body, selection} = useStatisticsRequestParams(filters);
  useEffect(() => {
    dispatch(getChargerStatisticsAsync.request({...body, charger_id: chargerId}));
  }, [dispatch, body, chargerId]);
  const statistics = useSelector((state: RootState) => selectChargerStatistics(state, chargerId));
  const isLoading = useSelector((state: RootState) => selectChargerStatisticsIsLoading(state, chargerId));
  const error = useSelector((state: RootState) => selectChargerStatisticsError(state, chargerId));
  const data = useFiguresForSelection(statistics, {...selection, isLoading, error});
  return {
    data,
    isLoading,
    error,
    dismissError: () => dispatch(dismissChargerStatisticsError(chargerId)),
  };
}

/**
 * Fetches and returns the worker's own statistics. Also refreshes the data that `useChargerStatistics` returns for this
 * worker.
 */
export function useChargerPersonalStatistics({
  chargerId,
  filters,
}: {
  chargerId: number | null;
  filters: StatisticsFilters;
}) {
  const dispatch = useDispatch();
  const {body, selection} = useStatisticsRequestParams(filters);
  useEffect(() => {
    dispatch(getChargerPersonalStatisticsAsync.request(body));
    if (chargerId !== null) dispatch(getChargerStatisticsAsync.request({...body, charger_id: chargerId}));
  }, [dispatch, body, chargerId]);
  const statistics = useSelector(selectChargerPersonalStatistics);
  const isLoading = useSelector(selectChargerPersonalStatisticsIsLoading);
  const error = useSelector(selectChargerPersonalStatisticsError);
  const data = useFiguresForSelection(statistics, {...selection, isLoading, error});
  return {
    data,
    isLoading,
    error,
    dismissError: () => dispatch(dismissChargerPersonalStatisticsError()),
  };
}
