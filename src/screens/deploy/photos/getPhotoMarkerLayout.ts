const MIN_PHOTO_ZOOM = 12;

/** Ordered from the highest to the lowest zoom level, because the first match is used. */
const markerLayoutsByZoom = [
  {above: 18, size: 72, offsetBottom: 24},
  {above: 15, size: 56, offsetBottom: 20},
  {above: 0, size: 34, offsetBottom: 8},
];
export const getPhotoMarkerLayout = (zoomLevel: number) =>
  zoomLevel < MIN_PHOTO_ZOOM ? undefined : markerLayoutsByZoom.find(({above}) => zoomLevel > above);
