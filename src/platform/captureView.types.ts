import type {View} from 'react-native';

/** Saves a screenshot of a view as a heavily compressed JPEG. Returns its URI. */
export type CaptureView = (view: View) => Promise<string>;

/**
 * Like `CaptureView`, but includes maps and cameras. On Android, the screenshot shows these on top of everything else.
 * So if the view contains any, this returns two screenshots: one without them and one with them.
 */
export type CaptureViewWithMapsAndCameras = (view: View) => Promise<string[]>;

/** Saves a screenshot of the whole screen as a PNG. `quality` ranges from 0 to 1. Returns the URI of the screenshot. */
export type CaptureScreen = (options?: {quality?: number}) => Promise<string>;
