import {Appearance} from 'react-native';

import type {DeviceAppearance} from './deviceAppearance.types';

export const deviceAppearance: DeviceAppearance = {
  getColorScheme: () => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light'),
  setColorScheme: scheme => Appearance.setColorScheme(scheme ?? 'unspecified'),
};
