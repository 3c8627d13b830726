/**
 * Position of a worker on the map, together with their name and online status.
 */
export interface ChargerLocation {
  charger_id: number;
  /**
   * Both the object and its `short` field can be null or missing, so check both levels before
   * showing a name.
   */
  first_name?: {short?: string | null} | null;
  last_name?: {short?: string | null} | null;
  is_online: boolean;
  lat: number;
  lng: number;
}
