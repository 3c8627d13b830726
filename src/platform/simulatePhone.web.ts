function grantPermission(name: string): void {
  const query = navigator.permissions.query.bind(navigator.permissions);
  navigator.permissions.query = async permission =>
    permission.name === name ? ({state: 'granted'} as PermissionStatus) : query(permission);
}

function simulatePosition(latitude: number, longitude: number): void {
  const coords = {latitude, longitude, accuracy: 10, altitude: null, heading: null, speed: null};
  const reportPosition = (onPosition: PositionCallback) =>
    window.setTimeout(() => onPosition({coords, timestamp: Date.now()} as GeolocationPosition));
  Object.assign(navigator.geolocation, {getCurrentPosition: reportPosition, watchPosition: reportPosition});
  grantPermission('geolocation');
}

function drawStreet(): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), {width: 720, height: 1280});
  const context = canvas.getContext('2d')!;
  const fill = (color: string, ...area: [x: number, y: number, width: number, height: number]) => {
    context.fillStyle = color;
    context.fillRect(...area);
  };
  fill('#9db8c7', 0, 0, 720, 1280);
  fill('#b08968', 0, 260, 400, 560);
  fill('#7f8f7a', 400, 380, 320, 440);
  fill('#8a8f94', 0, 820, 720, 460);
  fill('#e6e6e6', 0, 900, 720, 12);
  return canvas;
}

/** Replaces the camera with a drawn street if the computer has none, or if the browser may not use it. */
function simulateCamera(): void {
  const {mediaDevices} = navigator;
  // Undefined if the page was loaded over an insecure connection.
  if (!mediaDevices) return;
  const openRealCamera = mediaDevices.getUserMedia.bind(mediaDevices);
  Object.assign(mediaDevices, {
    enumerateDevices: async () => [{kind: 'videoinput'}],
    getUserMedia: (constraints: MediaStreamConstraints) =>
      openRealCamera(constraints).catch(() => drawStreet().captureStream()),
  });
  grantPermission('camera');
}

/**
 * In the development backend's phone frame, simulates a position in the sample city, because the map is empty everywhere
 * else, and a camera if there is none. The frame's name contains the position, as "latitude,longitude".
 */
export function simulatePhone(): void {
  const [latitude, longitude] = window.name.split(',').map(Number);
  if (!latitude || !longitude) return;
  simulatePosition(latitude, longitude);
  simulateCamera();
}
