import {type StyleProp, type ViewStyle} from 'react-native';

/** Colours the space above a list pulled beyond its start; neither Android nor browsers show any. */
export const ScrollOverflow = (_props: {style?: StyleProp<ViewStyle>}) => null;
