import type {Ref} from 'react';

export type CodeType = 'qr' | 'code-128' | 'data-matrix';

/** In points from the top left corner of the camera view, as the worker sees the code. */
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

/** The greatest zoom factor that a pinch reaches. */
export const MAX_ZOOM_FACTOR = 6;

export interface CameraControls {
  /** Gives the path of the saved photo; in the browser a "data:" address. */
  takePhoto(): Promise<string>;
}

/** The back camera fills the view and runs for as long as the view is shown. */
export interface CameraViewProps {
  /** Null until the camera can take a photo. */
  ref?: Ref<CameraControls | null>;
  /** Lights up each photo; a browser's camera has no flash. */
  isFlashOn?: boolean;
  isTorchOn?: boolean;
  /** 1 shows the whole picture, 2 half of it in each direction. */
  zoom?: number;
  /** Without them no codes are looked for. */
  codeTypes?: readonly CodeType[];
  /** All codes of one camera picture. */
  onCodesRead?: (codes: ScannedCode[]) => void;
  onError?: (error: unknown) => void;
}
