import {captureRef, captureScreen as captureWholeScreen} from 'react-native-view-shot';

import type {CaptureScreen, CaptureView} from './captureView.types';

export const captureView: CaptureView = view =>
  captureRef(view, {
    format: 'jpg',
    quality: 0.1,
    result: 'tmpfile',
    // Without it the map is missing.
    handleGLSurfaceViewOnAndroid: true,
  });

export const captureScreen: CaptureScreen = ({quality = 1} = {}) =>
  captureWholeScreen({format: 'png', quality, result: 'tmpfile'});
