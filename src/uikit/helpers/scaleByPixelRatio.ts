import {PixelRatio} from 'react-native';

/** Scales a size by the phone's font scale, but by no more than `cap`, and rounds it to physical pixels. */
export function scaleByPixelRatio(size: number, cap = Number.MAX_VALUE): number {
  return PixelRatio.roundToNearestPixel(size * Math.min(PixelRatio.getFontScale(), cap));
}
