/** Always returns false, because the app is made for touchscreens. */
export const useIsHoverEnabled = (): boolean => false;
