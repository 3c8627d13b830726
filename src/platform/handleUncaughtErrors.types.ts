/** Reports errors thrown by event handlers and timers. The app keeps running. */
export type HandleUncaughtErrors = (onError: (error: unknown) => void) => void;
