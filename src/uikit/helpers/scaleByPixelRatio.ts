import {PixelRatio} from 'react-native';

/** A size that grows with the user's text size, up to the cap, on whole physical pixels. */
export function scaleByPixelRatio(size: number, cap = Number.MAX_VALUE): number {
  return PixelRatio.roundToNearestPixel(size * Math.min(PixelRatio.getFontScale(), cap));
}
