import {type KeyboardTypeOptions} from 'react-native';

/** A browser's e-mail field drops blanks at both ends, and the field must report what was typed. */
export const getKeyboardType = (keyboardType?: KeyboardTypeOptions): KeyboardTypeOptions | undefined =>
  keyboardType === 'email-address' ? 'default' : keyboardType;
