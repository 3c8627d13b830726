import {memo} from 'react';

import {zelvoiconsSelection} from '../../assets/fonts/zelvoiconsSelection';
import {isRTL} from '../../platform/isRTL';
import {Colors} from '../colors/Colors';
import {createIconSet, type FontIconProps} from './createIconSet';

export type IconName = (typeof zelvoiconsSelection)['icons'][number]['properties']['name'];
export type IconProps = FontIconProps<IconName>;

const ZelvoIcon = createIconSet(zelvoiconsSelection, 'zelvoicons');

const mirroredStyle = {transform: [{scaleX: -1}]};
/** True for icons that are mirrored in right-to-left languages. */
const isDirectionalIcon = (name: IconName) => /^(arrow|chevron)-(left|right)|^logout$/.test(name);

/**
 * Pass `color={undefined}` to use the color of the surrounding text. The default color only applies if `color` is
 * omitted.
 */
export const Icon = memo(function Icon(props: IconProps) {
  const style = isRTL() && isDirectionalIcon(props.name) ? [props.style, mirroredStyle] : props.style;
  return <ZelvoIcon color={Colors.content.primary} {...props} style={style} />;
});
