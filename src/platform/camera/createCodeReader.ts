import {BarcodeDetector, prepareZXingModule} from 'barcode-detector/ponyfill';
import decoderAddress from 'zxing-wasm/reader/zxing_reader.wasm';

import type {ScannableCodeType, ScannedCode} from './CameraView.types';

// Use the bundled WebAssembly file. By default, the library downloads it from a public server.
prepareZXingModule({overrides: {locateFile: () => decoderAddress}});

const barcodeFormatByCodeType = {qr: 'qr_code', 'code-128': 'code_128', 'data-matrix': 'data_matrix'} as const;

/**
 * Converts a bounding box from video coordinates to view coordinates. The video fills the view. If its aspect ratio
 * differs, it's cropped equally on both sides.
 */
export function toViewBoundingBox(
  box: Pick<DOMRectReadOnly, 'left' | 'right' | 'top' | 'bottom'>,
  video: {width: number; height: number},
  view: {width: number; height: number},
  zoom: number,
): ScannedCode['boundingBox'] {
  const scale = Math.max(view.width / video.width, view.height / video.height) * zoom;
  const toX = (x: number) => view.width / 2 + (x - video.width / 2) * scale;
  const toY = (y: number) => view.height / 2 + (y - video.height / 2) * scale;
  return {left: toX(box.left), right: toX(box.right), top: toY(box.top), bottom: toY(box.bottom)};
}

/** Returns a function that reads the codes in the current frame of a video. */
export function createCodeReader(codeTypes: readonly ScannableCodeType[]) {
  const detector = new BarcodeDetector({formats: codeTypes.map(type => barcodeFormatByCodeType[type])});
  return async (video: HTMLVideoElement, zoom: number): Promise<ScannedCode[]> => {
    const codes = await detector.detect(video);
    const videoSize = {width: video.videoWidth, height: video.videoHeight};
    const viewSize = {width: video.offsetWidth, height: video.offsetHeight};
    return codes.map(({rawValue, boundingBox}) => ({
      data: rawValue,
      boundingBox: toViewBoundingBox(boundingBox, videoSize, viewSize, zoom),
    }));
  };
}
