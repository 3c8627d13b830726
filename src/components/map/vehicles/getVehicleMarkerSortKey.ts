/** Markers with a larger key are drawn on top: first by priority, then by how far south they are. */
export const getVehicleMarkerSortKey = (priority = 0, lat = 0): number => priority * 1000 + 90 - lat;
