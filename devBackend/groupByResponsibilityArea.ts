import {RentalCityAreaType} from '../src/gen/didodoVazaz/enums/RentalCityAreaType';
import type {City} from './cities';
import {createIsInsideArea} from './createIsInsideArea';
import type {DevState} from './devState';
import type {GeoPosition} from './seededRandom';

export const getResponsibilityAreas = ({city_areas}: DevState, city: City) =>
  Object.values(city_areas).filter(
    ({city_id, type}) => city_id === city.id && type === RentalCityAreaType.CHARGER_RESPONSIBILITY,
  );

/** Groups vehicles or spots by the responsibility area that they are in. Leaves out areas without any. */
export function groupByResponsibilityArea<Item extends GeoPosition>(state: DevState, city: City, items: Item[]) {
  const groups = getResponsibilityAreas(state, city).map(area => ({
    area,
    centroid: area.icon ? {lat: area.icon.lat, lng: area.icon.lng} : city.center,
    isInside: createIsInsideArea(area),
    items: [] as Item[],
  }));
  const outside: Item[] = [];
  for (const item of items) {
    const group = groups.find(({isInside}) => isInside(item));
    (group?.items ?? outside).push(item);
  }
  return {groups: groups.filter(group => group.items.length > 0), outside};
}
