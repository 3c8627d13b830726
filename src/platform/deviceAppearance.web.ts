import {Appearance} from 'react-native';

import type {DeviceAppearance} from './deviceAppearance.types';

export const deviceAppearance: DeviceAppearance = {
  getColorScheme: () => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light'),
  // Scroll bars and the browser's form controls follow this setting.
  setColorScheme: scheme => {
    document.documentElement.style.colorScheme = scheme ?? 'light dark';
  },
};
