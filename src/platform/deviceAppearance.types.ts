export type DeviceColorScheme = 'light' | 'dark';

export interface DeviceAppearance {
  /** The scheme that native views are drawn in now. */
  getColorScheme(): DeviceColorScheme;
  /** Chooses the scheme of native views; without one they follow the device. */
  setColorScheme(scheme: DeviceColorScheme | undefined): void;
}
