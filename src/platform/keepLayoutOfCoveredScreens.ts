/** Not needed on Android, where covered screens keep their layout. */
export const keepLayoutOfCoveredScreens = () => {};
