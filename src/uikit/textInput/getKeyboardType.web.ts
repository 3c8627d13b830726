import {type KeyboardTypeOptions} from 'react-native';

/** Browsers trim the value of email inputs, but the field has to report exactly what was typed. */
export const getKeyboardType = (keyboardType?: KeyboardTypeOptions): KeyboardTypeOptions | undefined =>
  keyboardType === 'email-address' ? 'default' : keyboardType;
