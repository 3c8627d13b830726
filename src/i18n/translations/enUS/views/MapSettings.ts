export const MapSettings = {};
