import {Appearance} from 'react-native';

import type {NativeAppearance} from './nativeAppearance.types';

export const nativeAppearance: NativeAppearance = {
  getColorScheme: () => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light'),
  // Scroll bars and the browser's form controls follow this setting.
  setColorScheme: scheme => {
    document.documentElement.style.colorScheme = scheme ?? 'light dark';
  },
};
