import {type ViewStyle} from 'react-native';

import {Colors} from '../../uikit/colors/Colors';

export const shadowStyle: ViewStyle = {
  elevation: 3,
  shadowColor: Colors.black,
  shadowOffset: {width: 0, height: 3},
  shadowRadius: 8,
  shadowOpacity: 0.3,
};
