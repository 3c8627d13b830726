const MIN_ZOOM = 12;

/** From the nearest zoom to the farthest. */
const looks = [
  {above: 18, size: 72, offsetBottom: 24},
  {above: 15, size: 56, offsetBottom: 20},
  {above: 0, size: 34, offsetBottom: 8},
];
export const getPhotoMarkerLook = (zoomLevel: number) =>
  zoomLevel < MIN_ZOOM ? undefined : looks.find(({above}) => zoomLevel > above);
