export type NativeColorScheme = 'light' | 'dark';

export interface NativeAppearance {
  /** Returns the color scheme that native views currently use. */
  getColorScheme(): NativeColorScheme;
  /** Sets the color scheme of native views. Pass undefined to follow the device. */
  setColorScheme(scheme: NativeColorScheme | undefined): void;
}
