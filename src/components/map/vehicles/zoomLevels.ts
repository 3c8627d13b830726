/** From this zoom level on, pins are larger, and tasks and area icons are visible. */
export const zoomBorderConfiguration = 14;
/** When a vehicle or spot is selected, the map zooms in to at least this level. */
export const SELECTED_MARKER_MIN_ZOOM_LEVEL = 16;
/** Above this zoom level, vehicles are no longer clustered. */
export const clusterMaxZoomLevel = 10;
