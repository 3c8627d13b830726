/** The route "MediaViewerScreen": photos and videos, large. */
export type MediaViewerScreenParams = {
  mediaList: {
    mediaUri: string;
    title?: string;
    /** Wins over `title`. */
    titleIntlId?: string;
    /** Milliseconds since the epoch. */
    timestamp?: number;
  }[];
  initialIndex?: number;
};
