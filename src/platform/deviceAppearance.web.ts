import {Appearance} from 'react-native';

import type {DeviceAppearance} from './deviceAppearance.types';

export const deviceAppearance: DeviceAppearance = {
  getColorScheme: () => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light'),
  // Scroll bars and the browser's own controls follow this.
  setColorScheme: scheme => {
    document.documentElement.style.colorScheme = scheme ?? 'light dark';
  },
};
