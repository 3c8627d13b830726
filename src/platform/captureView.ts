import {captureRef} from 'react-native-view-shot';

import type {CaptureView} from './captureView.types';

export const captureView: CaptureView = view =>
  captureRef(view, {
    format: 'jpg',
    quality: 0.1,
    result: 'tmpfile',
    // Without it the map is missing.
    handleGLSurfaceViewOnAndroid: true,
  });
