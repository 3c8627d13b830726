import type {RentalCityAreaType} from '../../gen/didodoVazaz/enums/RentalCityAreaType';

/** An area of the active city, as the backend sends it. */
export interface CityArea {
  id: number;
  name: string;
  type: RentalCityAreaType;
  /** Drawn in the area's badge; 0 and "" mean that the area has no number. */
  index?: number | string;
  /** Colours as "#" and eight digits, colour before opacity. */
  display_style: {fill_color: string; border_color: string; border_width: number; icon_color: string};
  icon?: {lat: number; lng: number; image_url?: string};
  /** Every ring is an encoded polyline. */
  polygon: {locations: string; holes?: string[]}[];
}
