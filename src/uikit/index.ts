export {Colors} from './colors/Colors';
export {TextColors} from './colors/TextColors';
export {Icon, type IconName, type IconProps} from './icon/Icon';
export {FontFaces} from './text/FontFaces';
export {type FontTypeName, FontTypes} from './text/FontTypes';
export {type IntlValuesMap, type PrimitiveIntlValuesMap, Text, type TextProps} from './text/Text';
