/** The phone's screen in points, as the browser tests have it. */
export const windowSize = {width: 412, height: 892, scale: 2, fontScale: 1};
