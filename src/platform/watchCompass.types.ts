/**
 * Reports the direction in which the device points, in degrees clockwise from north. Returns a function that stops
 * watching.
 */
export type WatchCompass = (onHeading: (degrees: number) => void) => () => void;
