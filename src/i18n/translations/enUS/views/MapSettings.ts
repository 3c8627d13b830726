export const MapSettings = {
  title: 'Map settings',
  mapType: {
    flat: 'Flat',
    satellite: 'Satellite',
  },
  showCityAreas: 'Show all city areas',
};
