/** Size of the phone's screen in density-independent pixels. The browser tests use the same size. */
export const windowSize = {width: 412, height: 892, scale: 2, fontScale: 1};
