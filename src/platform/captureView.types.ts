import type {View} from 'react-native';

/** Saves a screenshot of a view as a heavily compressed JPEG. Returns its URI. */
export type CaptureView = (view: View) => Promise<string>;

/**
 * Like `CaptureView`, but includes maps and cameras. If the view contains any, Android returns two screenshots: one
 * without them, and one in which they cover everything else.
 */
export type CaptureViewWithMapsAndCameras = (view: View) => Promise<string[]>;

/** Saves a PNG screenshot of the whole screen. Returns its URI. `quality` has no effect, because PNG is lossless. */
export type CaptureScreen = (options?: {quality?: number}) => Promise<string>;
