/** As the page says: react-native-web takes every layout for one that runs from left to right. */
export const isMirrored = (): boolean => document.documentElement.dir === 'rtl';
