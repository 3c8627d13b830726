import {hasPlatformFeatureAsync} from 'expo-device';

import type {HasBackCamera} from './hasBackCamera.types';

// Android's name for a camera that faces away from the screen.
export const hasBackCamera: HasBackCamera = () => hasPlatformFeatureAsync('android.hardware.camera');
