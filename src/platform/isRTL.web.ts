/** As the page says: react-native-web takes every layout for one that runs from left to right. */
export const isRTL = (): boolean => document.documentElement.dir === 'rtl';
