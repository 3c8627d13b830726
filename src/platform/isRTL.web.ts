/** Reads the direction from the page, because react-native-web always reports left to right. */
export const isRTL = (): boolean => document.documentElement.dir === 'rtl';
