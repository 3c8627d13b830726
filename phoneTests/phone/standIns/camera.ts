/*
 * Fakes the camera module for one device. Permission calls are delegated to the `CAMERA`
 * permission functions, and taking a picture adds a file to the device and returns its uri. Each
 * picture has the same bytes, which `makePhoto` decodes into a new buffer.
 */
import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';
import {expoPermission} from './permissions';

const PHOTO =
  '/9j/4AAQSkZJRgABAQEASABIAAD/2wBDAP//////////////////////////////////////////////////////////////////////////////////////wAALCAABAAEBAREA/8QAFAABAAAAAAAAAAAAAAAAAAAAA//EABQQAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQEAAD8AN//Z';

export const makePhoto = () => Buffer.from(PHOTO, 'base64');

export const camera = (device: Device): NativeModules => {
  const permission = expoPermission(device, 'CAMERA');
  let lastPhoto = 0;
  return {
    ExpoCamera: {
      getCameraPermissionsAsync: permission.get,
      requestCameraPermissionsAsync: permission.request,
      ViewPrototypes: {
        ExpoCamera: {
          // The counter goes up before the wait, so overlapping calls get different names, such as
          // `Camera/1.jpg` and `Camera/2.jpg`. The reported size is fixed and isn't read from the
          // image.
          takePicture() {
            lastPhoto += 1;
            const uri = `Camera/${lastPhoto}.jpg`;
            return device.later(() => ({uri: device.addFile(uri, makePhoto()), width: 1500, height: 2000}), 100);
          },
          getAvailablePictureSizes: () => device.later(['1920x1080']),
          pausePreview: () => device.later(null),
          resumePreview: () => device.later(null),
        },
      },
    },
  };
};
