/** Turns on the torch while mounted. Needs the camera permission. */
export interface TorchLightProps {
  onReady: () => void;
  onError: (error: unknown) => void;
}
