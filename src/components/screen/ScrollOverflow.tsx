import {type StyleProp, type ViewStyle} from 'react-native';

/**
 * Would color the space that appears when a list is pulled past its start. Renders nothing, because neither Android nor
 * browsers show that space.
 */
export const ScrollOverflow = (_props: {style?: StyleProp<ViewStyle>}) => null;
