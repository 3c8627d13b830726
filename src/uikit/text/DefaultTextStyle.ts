import type {TextStyle} from 'react-native';

import {Colors} from '../colors/Colors';
import {FontFaces} from './FontFaces';

export const DefaultTextStyle: TextStyle = {
  color: Colors.content.primary,
  fontFamily: FontFaces['InterVar-Regular-16'],
};
