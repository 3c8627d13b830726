/** Hands over what an event handler or a timer has thrown. The app goes on after it. */
export type WatchUncaughtErrors = (onError: (error: unknown) => void) => void;
