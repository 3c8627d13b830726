import {File} from 'expo-file-system';
import {captureRef, captureScreen as captureWholeScreen} from 'react-native-view-shot';

import type {CaptureScreen, CaptureView, CaptureViewWithMapsAndCameras} from './captureView.types';

const captureOptions = {format: 'jpg', quality: 0.1, result: 'tmpfile'} as const;

export const captureView: CaptureView = view => captureRef(view, captureOptions);

const getFileHash = (uri: string) => new File(uri).md5;

export const captureViewWithMapsAndCameras: CaptureViewWithMapsAndCameras = async view => {
  const withoutSurfaces = await captureRef(view, captureOptions);
  // Maps and cameras are drawn last, so in this screenshot they hide any views on top of them.
  const withSurfaces = await captureRef(view, {...captureOptions, handleGLSurfaceViewOnAndroid: true});
  return getFileHash(withoutSurfaces) === getFileHash(withSurfaces)
    ? [withoutSurfaces]
    : [withoutSurfaces, withSurfaces];
};

export const captureScreen: CaptureScreen = ({quality = 1} = {}) =>
  captureWholeScreen({format: 'png', quality, result: 'tmpfile'});
