/** Reports where the device points, in degrees clockwise from north; gives the function that ends it. */
export type WatchCompass = (onHeading: (degrees: number) => void) => () => void;
