export const MapModePicker = {};
