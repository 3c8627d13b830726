import {hasPlatformFeatureAsync} from 'expo-device';

// Despite its general name, this Android feature means that there is a back camera.
export const hasBackCamera = (): Promise<boolean> => hasPlatformFeatureAsync('android.hardware.camera');
