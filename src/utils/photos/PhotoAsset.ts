export interface PhotoAsset {
  /** Path of the saved photo, as returned by the camera. */
  uri: string;
  fileName: string;
}
