import {type KeyboardTypeOptions} from 'react-native';

export const getKeyboardType = (keyboardType?: KeyboardTypeOptions): KeyboardTypeOptions | undefined => keyboardType;
