import type {View} from 'react-native';

/** Draws a view with all that it holds, maps too, into a strongly compressed JPEG. Gives the picture's address. */
export type CaptureView = (view: View) => Promise<string>;

/** Draws the whole screen into a PNG; `quality` goes from 0 to 1. Gives the picture's address. */
export type CaptureScreen = (options?: {quality?: number}) => Promise<string>;
