import {hasPlatformFeatureAsync} from 'expo-device';

import type {HasBackCamera} from './hasBackCamera.types';

// Despite its general name, this Android feature means that there is a back camera.
export const hasBackCamera: HasBackCamera = () => hasPlatformFeatureAsync('android.hardware.camera');
