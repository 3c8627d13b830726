export interface PhotoAsset {
  /** The path that the camera gives for the saved photo. */
  uri: string;
  /** The name under which it is uploaded. */
  fileName: string;
}
