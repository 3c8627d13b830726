import {useEffect, useMemo} from 'react';
import {useDispatch} from 'react-redux';

import type {CollectionMapScreenParams} from '../../../app/navigation/AppParamList';
import {ChargerVehicleFilterGroupType} from '../../../gen/didodoVazaz/enums/ChargerVehicleFilterGroupType';
import {VehicleTaskType} from '../../../gen/didodoVazaz/enums/VehicleTaskType';
import {
  changeFiltersRangeAction,
  changeFiltersValueAction,
  resetFiltersTaskAgeExtraOptionsAction,
  setFiltersTaskAgeExtraOptionsAction,
  toggleFiltersPanelAction,
} from '../../../rdx/collection/filters/actions';

const validTaskTypes: string[] = Object.values(VehicleTaskType);

/** Returns undefined if the link doesn't select any filters. */
function parseNavigationParams(params?: CollectionMapScreenParams) {
  const filterTasks = [...new Set(params?.filterTasks)].filter(type => validTaskTypes.includes(type));
  const filterTaskMaxAge = params?.filterTaskMaxAge;
  if (!filterTasks.length && !filterTaskMaxAge) return undefined;
  return {openFilters: params !== undefined && 'openFilters' in params, filterTasks, filterTaskMaxAge};
}

/** Applies the filters from a deep link in addition to those that are already selected. */
export function useCollectionFiltersDeeplinkParams(params?: CollectionMapScreenParams): void {
  const dispatch = useDispatch();
  const link = useMemo(() => parseNavigationParams(params), [params]);
  useEffect(() => {
    if (!link) {
      dispatch(resetFiltersTaskAgeExtraOptionsAction());
      return;
    }
    if (link.openFilters) dispatch(toggleFiltersPanelAction(true));
    for (const type of link.filterTasks) {
      dispatch(changeFiltersValueAction({path: [ChargerVehicleFilterGroupType.VEHICLE_TASK_TYPES, type], value: true}));
    }
    if (link.filterTaskMaxAge) {
      const range = {newer_than: link.filterTaskMaxAge};
      dispatch(setFiltersTaskAgeExtraOptionsAction([range]));
      dispatch(changeFiltersRangeAction({path: [ChargerVehicleFilterGroupType.VEHICLE_TASK_AVAILABILITY_TIME], range}));
    }
  }, [dispatch, link]);
}
