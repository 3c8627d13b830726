/** Props for a component that turns on the torch while it's mounted. Requires the camera permission. */
export interface TorchLightProps {
  onReady: () => void;
  onError: (error: unknown) => void;
}
