import type {ViewStyle} from 'react-native';

import {Colors} from './Colors';
import {CoreColors} from './CoreColors';

const createShadowStyle = (height: number, shadowOpacity: number, shadowRadius: number, elevation: number) => ({
  shadowColor: CoreColors.black,
  shadowOffset: {width: 0, height},
  shadowOpacity,
  shadowRadius,
  elevation,
});

export const ElevationStyles = {
  none: {...createShadowStyle(0, 0, 0, 0), backgroundColor: Colors.layer.floor1},
  extraSmall: createShadowStyle(1, 0.22, 2.22, 3),
  small: createShadowStyle(3, 0.27, 4.65, 6),
  medium: createShadowStyle(6, 0.37, 7.49, 12),
  large: createShadowStyle(9, 0.48, 11.95, 18),
  elevation1: createShadowStyle(2, 0.16, 6, 2),
  elevation2: createShadowStyle(4, 0.2, 12, 5),
  elevation3: createShadowStyle(6, 0.24, 24, 9),
} satisfies Record<string, ViewStyle>;

export type ElevationStyleName = keyof typeof ElevationStyles;
