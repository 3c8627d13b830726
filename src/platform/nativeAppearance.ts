import {Appearance} from 'react-native';

import type {NativeAppearance} from './nativeAppearance.types';

export const nativeAppearance: NativeAppearance = {
  getColorScheme: () => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light'),
  setColorScheme: scheme => Appearance.setColorScheme(scheme ?? 'unspecified'),
};
