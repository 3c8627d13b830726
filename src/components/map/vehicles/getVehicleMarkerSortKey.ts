/** Larger ones cover smaller ones: the more urgent vehicle, then the one further south. */
export const getVehicleMarkerSortKey = (priority = 0, lat = 0): number => priority * 1000 + 90 - lat;
