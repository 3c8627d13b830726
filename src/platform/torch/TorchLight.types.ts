/** Shines for as long as it is shown. Needs the camera permission. */
export interface TorchLightProps {
  onReady: () => void;
  onError: (error: unknown) => void;
}
