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
    // These colors are the same in both themes, because the theme's own purple text color is too pale in the dark
    // theme.
    backgroundColor={Colors.purple100}
    textColor={Colors.purple700}
  />
);
