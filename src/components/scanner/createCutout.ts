import type {BoundingBox} from '../../platform/camera/CameraView.types';

const CUTOUT_WIDTH_RATIO = 0.68;

/** Square in the middle of the camera view. Codes outside it are ignored. */
export interface ScannerCutout {
  position: {x: number; y: number};
  size: number;
}

export function createCutout(width: number, height: number): ScannerCutout {
  const size = CUTOUT_WIDTH_RATIO * width;
  return {position: {x: (width - size) / 2, y: (height - size) / 2}, size};
}

export function isBoundsInsideCutout(read: BoundingBox | undefined, {position: {x, y}, size}: ScannerCutout): boolean {
  if (!read) return false;
  return read.left >= x && read.right <= x + size && read.top >= y && read.bottom <= y + size;
}
