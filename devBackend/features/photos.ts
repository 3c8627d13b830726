import {drawPicture} from '../drawPicture';
import type {Feature} from '../feature';

/** Any name gives a photo: /__photos/anything.png */
export const photos: Feature = {
  pages: {
    '/__photos/': name => (name.endsWith('.png') ? {type: 'image/png', content: drawPicture(name)} : undefined),
  },
};
