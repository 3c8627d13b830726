export type DeviceColorScheme = 'light' | 'dark';

export interface DeviceAppearance {
  /** Returns the color scheme that native views currently use. */
  getColorScheme(): DeviceColorScheme;
  /** Sets the color scheme of native views. Pass undefined to follow the device. */
  setColorScheme(scheme: DeviceColorScheme | undefined): void;
}
