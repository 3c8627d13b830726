import type {TextStyle, ViewStyle} from 'react-native';

import type {WebOnlyStyle} from './webCSS.types';

export function webCSS(_style: WebOnlyStyle): ViewStyle & TextStyle {
  return {};
}
