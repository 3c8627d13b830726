import {type KeyboardTypeOptions} from 'react-native';

export const toSupportedKeyboardType = (keyboardType?: KeyboardTypeOptions): KeyboardTypeOptions | undefined =>
  keyboardType;
