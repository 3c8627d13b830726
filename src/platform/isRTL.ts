import {I18nManager} from 'react-native';

/**
 * True if the layout runs from right to left, for example on a phone set to Arabic. In that case, React Native swaps
 * `left` and `right` in styles.
 */
export const isRTL = (): boolean => I18nManager.getConstants().isRTL;
