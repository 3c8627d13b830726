import {hasPlatformFeatureAsync} from 'expo-device';

export const hasTorch = (): Promise<boolean> => hasPlatformFeatureAsync('android.hardware.camera.flash');
