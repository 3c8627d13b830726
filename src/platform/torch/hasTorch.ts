import {hasPlatformFeatureAsync} from 'expo-device';

import type {HasTorch} from './hasTorch.types';

export const hasTorch: HasTorch = () => hasPlatformFeatureAsync('android.hardware.camera.flash');
