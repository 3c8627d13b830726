import type {BackendFeature} from '../feature';
import type {GeoPosition} from '../seededRandom';

export interface City {
  id: number;
  name: string;
  centre: GeoPosition;
}

/** Tests and scripts place the worker in the center of the first city, so don't move it. */
export const seededCities: City[] = [
  {id: 1, name: 'Velmora', centre: {lat: 54.6872, lng: 25.2797}},
  {id: 2, name: 'Karsund', centre: {lat: 54.8985, lng: 23.9036}},
];

export const cities: BackendFeature = {
  seed: () => ({cities: Object.fromEntries(seededCities.map(city => [city.id, city]))}),
};
