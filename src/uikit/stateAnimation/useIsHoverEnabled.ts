/** The app is used with fingers, which do not hover. */
export const useIsHoverEnabled = (): boolean => false;
