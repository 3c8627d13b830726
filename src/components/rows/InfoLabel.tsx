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
    // Use the same colors in both themes, because the dark theme's purple text would be too pale on this light
    // background.
    backgroundColor={Colors.purple100}
    textColor={Colors.purple700}
  />
);
