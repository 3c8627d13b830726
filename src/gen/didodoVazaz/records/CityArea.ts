import type {RentalCityAreaType} from '../enums/RentalCityAreaType';

export interface CityArea {
  id: number;
  name: string;
  type: RentalCityAreaType;
  /** Shown in the area's badge. 0 and "" mean that the area has no number. */
  index?: number | string;
  /** Colors have the format "#RRGGBBAA". */
  display_style: {fill_color: string; border_color: string; border_width: number; icon_color: string};
  icon?: {lat: number; lng: number; image_url?: string};
  /** `locations` is the outer boundary. The boundary and each hole are encoded polylines. */
  polygon: {locations: string; holes?: string[]}[];
}
