import {I18nManager} from 'react-native';

/**
 * True if the layout runs from right to left, for example on a phone set to Arabic. In that case, `left` in a style
 * means right.
 */
export const isRTL = (): boolean => I18nManager.getConstants().isRTL;
