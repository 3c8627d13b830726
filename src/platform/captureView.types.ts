import type {View} from 'react-native';

/** Draws a view into a strongly compressed JPEG. Gives the picture's address. */
export type CaptureView = (view: View) => Promise<string>;

/**
 * The same with the maps and cameras in the view. A phone draws these over all that covers them: then there are two
 * pictures, one without them and one with them.
 */
export type CaptureViewAndSurfaces = (view: View) => Promise<string[]>;

/** Draws the whole screen into a PNG; `quality` goes from 0 to 1. Gives the picture's address. */
export type CaptureScreen = (options?: {quality?: number}) => Promise<string>;
