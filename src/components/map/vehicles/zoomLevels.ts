/** From this zoom level on, pins are larger, and tasks and area icons are visible. */
export const zoomBorderConfiguration = 14;
/** When a vehicle or spot is selected, the map zooms in to at least this level. */
export const SELECTED_MARKER_MIN_ZOOM_LEVEL = 16;
/** Highest integer zoom level at which vehicles are clustered. */
export const clusterMaxZoomLevel = 10;
/** The map rounds the zoom level down, so vehicles are still clustered at level 10.9, for example. */
export const areVehiclesClustered = (zoomLevel: number): boolean => zoomLevel < clusterMaxZoomLevel + 1;
