import {hasPlatformFeatureAsync} from 'expo-device';

import type {HasBackCamera} from './hasBackCamera.types';

// Android's feature name for a back camera.
export const hasBackCamera: HasBackCamera = () => hasPlatformFeatureAsync('android.hardware.camera');
