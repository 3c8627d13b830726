/** From here pins are larger, and tasks and area icons are drawn. */
export const zoomBorderConfiguration = 14;
/** A chosen vehicle or spot is shown at least this near. */
export const SELECTED_MARKER_MIN_ZOOM_LEVEL = 16;
/** Beyond it vehicles stand alone. */
export const clusterMaxZoomLevel = 10;
