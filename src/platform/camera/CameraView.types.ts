import type {Ref} from 'react';

export type ScannableCodeType = 'qr' | 'code-128' | 'data-matrix';

/** Position of a code on screen, in points from the top left corner of the camera view. */
export interface BoundingBox {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

export interface ScannedCode {
  data: string;
  boundingBox: BoundingBox;
}

/** Maximum zoom factor that the worker can reach by pinching. */
export const MAX_ZOOM_FACTOR = 6;

export interface CameraControls {
  /** Takes a photo and returns its file path. In the browser, returns a `data:` URL. */
  takePhoto(): Promise<string>;
}

/** Props for a view that shows the back camera. The camera runs while the view is mounted. */
export interface CameraViewProps {
  /** Null until the camera is ready to take photos. */
  ref?: Ref<CameraControls | null>;
  /** Uses the flash when taking photos. Not supported in the browser. */
  isFlashOn?: boolean;
  isTorchOn?: boolean;
  /**
   * A factor of 1 shows the full camera image. A factor of 2 shows half its width and height, enlarged to the same
   * size.
   */
  zoom?: number;
  /** Types of codes to scan for. If omitted, the camera doesn't scan. */
  codeTypes?: readonly ScannableCodeType[];
  /** Called with all codes detected in one camera frame. On Android, this is always a single code. */
  onCodesRead?: (codes: ScannedCode[]) => void;
  onError?: (error: unknown) => void;
}
