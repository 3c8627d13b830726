import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {createExpoPermissionFunctions} from './permissions';

const PHOTO_BASE64 =
  '/9j/4AAQSkZJRgABAQEASABIAAD/2wBDAP//////////////////////////////////////////////////////////////////////////////////////wAALCAABAAEBAREA/8QAFAABAAAAAAAAAAAAAAAAAAAAA//EABQQAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQEAAD8AN//Z';

export const createCameraPhoto = () => Buffer.from(PHOTO_BASE64, 'base64');

export const createFakeCamera = (device: Device): NativeModules => {
  const permission = createExpoPermissionFunctions(device, 'CAMERA');
  let lastPhoto = 0;
  return {
    ExpoCamera: {
      getCameraPermissionsAsync: permission.get,
      requestCameraPermissionsAsync: permission.request,
      ViewPrototypes: {
        ExpoCamera: {
          takePicture() {
            lastPhoto += 1;
            const uri = `Camera/${lastPhoto}.jpg`;
            return device.resolveLater(
              () => ({uri: device.addCacheFile(uri, createCameraPhoto()), width: 1500, height: 2000}),
              100,
            );
          },
          getAvailablePictureSizes: () => device.resolveLater(['1920x1080']),
          pausePreview: () => device.resolveLater(null),
          resumePreview: () => device.resolveLater(null),
        },
      },
    },
  };
};
