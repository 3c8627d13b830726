import {I18nManager} from 'react-native';

/** Whether the layout runs from right to left, as on a phone whose language is Arabic. "Left" in a style then means right. */
export const isRTL = (): boolean => I18nManager.getConstants().isRTL;
