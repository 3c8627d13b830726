import {type KeyboardTypeOptions} from 'react-native';

/**
 * Browsers trim the value of email inputs. The field has to report exactly what was typed, so use a normal text input.
 */
export const toSupportedKeyboardType = (keyboardType?: KeyboardTypeOptions): KeyboardTypeOptions | undefined =>
  keyboardType === 'email-address' ? 'default' : keyboardType;
