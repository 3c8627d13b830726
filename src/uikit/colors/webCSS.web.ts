import type {TextStyle, ViewStyle} from 'react-native';

import type {WebOnlyStyle} from './webCSS.types';

export function webCSS(style: WebOnlyStyle): ViewStyle & TextStyle {
  return style as ViewStyle & TextStyle;
}
