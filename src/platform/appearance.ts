import {Appearance} from 'react-native';

import type {DeviceAppearance} from './appearance.types';

export const appearance: DeviceAppearance = {
  getColorScheme: () => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light'),
  setColorScheme: scheme => Appearance.setColorScheme(scheme ?? 'unspecified'),
};
