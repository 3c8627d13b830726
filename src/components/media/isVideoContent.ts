export const isVideoContent = (mediaUri: string): boolean => /\.(mp4|mov)$/.test(mediaUri);
