/** Parameters of "MediaViewerScreen", which shows photos and videos in full size. */
export type MediaViewerScreenParams = {
  mediaList: {
    mediaUri: string;
    title?: string;
    /** Takes precedence over `title`. */
    titleIntlId?: string;
    /** Unix timestamp in milliseconds. */
    timestamp?: number;
  }[];
  initialIndex?: number;
};
