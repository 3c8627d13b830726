import {type StyleProp, type ViewStyle} from 'react-native';

import {Colors, type TextProps} from '../../uikit';
import {MessageLabel} from './MessageLabel';

interface InfoLabelProps extends Pick<TextProps, 'intlId' | 'intlValues'> {
  style?: StyleProp<ViewStyle>;
}

export const InfoLabel = (props: InfoLabelProps) => (
  <MessageLabel
    {...props}
    iconName="info"
    // Both are the same in every appearance: the promotional text colour is pale in the dark.
    backgroundColor={Colors.purple100}
    textColor={Colors.purple700}
  />
);
