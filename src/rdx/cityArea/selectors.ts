import {createSelector} from 'reselect';

import type {RentalCityAreaType} from '../../gen/didodoVazaz/enums/RentalCityAreaType';
import type {Coordinates} from '../../utils/calculateDistance';
import type {RootState} from '../rootState';

interface CityAreaTypeFilter {
  types?: readonly RentalCityAreaType[];
}

const selectCityAreas = (state: RootState) => state.cityArea.list.data;

/** Always pass the same `types` array. With a new array, the selector returns a new list, which causes a re-render. */
export const selectCityAreasByType = createSelector(
  [selectCityAreas, (_state: RootState, {types}: CityAreaTypeFilter = {}) => types],
  (areas, types) => (types ? areas.filter(({type}) => types.includes(type)) : areas),
);

interface AreaWithOptionalIcon {
  icon?: Coordinates | null;
}

/** Returns the average position of the areas' icons, or undefined if they have none. */
export function getCityAreasCentroid(areas: readonly AreaWithOptionalIcon[]): Coordinates | undefined {
  const icons = areas.flatMap(({icon}) => (icon?.lat != null && icon.lng != null ? [icon] : []));
  if (!icons.length) return undefined;
  const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
  return {lat: mean(icons.map(({lat}) => lat)), lng: mean(icons.map(({lng}) => lng))};
}

export const selectCityAreasCentroid = createSelector([selectCityAreasByType], getCityAreasCentroid);

const selectCityAreaIcon = (state: RootState, areaId: number) =>
  selectCityAreas(state).find(({id}) => id === areaId)?.icon;

export const selectCityAreaIconPosition = createSelector([selectCityAreaIcon], icon =>
  icon ? {lat: icon.lat, lng: icon.lng} : undefined,
);

export const selectCityAreasVisibility = (state: RootState) => state.cityArea.isVisible;
export const selectCityAreasFilters = (state: RootState) => state.cityArea.filters;
/**
 * The filter offers two vehicle types. Selecting both is the same as having no filter, so the filter only counts as
 * active if one type is selected.
 */
export const selectNumberOfActiveCityAreasFilters = (state: RootState) =>
  selectCityAreasFilters(state).vehicle_types?.length === 1 ? 1 : 0;
