import {Appearance} from 'react-native';

import type {DeviceAppearance} from './appearance.types';

export const appearance: DeviceAppearance = {
  getColorScheme: () => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light'),
  // Scroll bars and the browser's own controls follow this.
  setColorScheme: scheme => {
    document.documentElement.style.colorScheme = scheme ?? 'light dark';
  },
};
