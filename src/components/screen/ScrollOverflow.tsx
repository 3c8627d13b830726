import {type StyleProp, type ViewStyle} from 'react-native';

/**
 * Renders nothing. On other platforms, it would color the space that appears when a list is pulled past its start, but
 * Android and browsers never show that space.
 */
export const ScrollOverflow = (_props: {style?: StyleProp<ViewStyle>}) => null;
