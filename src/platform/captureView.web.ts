import {captureRef, captureScreen as captureWholeScreen} from 'react-native-view-shot';

import type {CaptureScreen, CaptureView, CaptureViewWithMapsAndCameras} from './captureView.types';

export const captureView: CaptureView = view => captureRef(view, {format: 'jpg', quality: 0.1, result: 'data-uri'});

export const captureViewWithMapsAndCameras: CaptureViewWithMapsAndCameras = async view => [await captureView(view)];

export const captureScreen: CaptureScreen = ({quality = 1} = {}) =>
  captureWholeScreen({format: 'png', quality, result: 'data-uri'});
