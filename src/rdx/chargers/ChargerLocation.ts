export interface ChargerLocation {
  charger_id: number;
  first_name: {short: string};
  last_name: {short: string};
  is_online: boolean;
  lat: number;
  lng: number;
}
