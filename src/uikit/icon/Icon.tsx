import {memo} from 'react';

import {zelvoiconsSelection} from '../../assets/fonts/zelvoiconsSelection';
import {isRTL} from '../../platform/isRTL';
import {Colors} from '../colors/Colors';
import {createIconSet, type IconSetProps} from './createIconSet';

export type IconName = (typeof zelvoiconsSelection)['icons'][number]['properties']['name'];
export type IconProps = IconSetProps<IconName>;

const ZelvoIcon = createIconSet(zelvoiconsSelection, 'zelvoicons');

const mirroredStyle = {transform: [{scaleX: -1}]};
/** These point along the line, and so the other way where lines run from right to left. */
const isDirectionalIcon = (name: IconName) => /^(arrow|chevron)-(left|right)|^logout$/.test(name);

/** A present but undefined `color` means the colour of the enclosing text, so it must not fall back to the default. */
export const Icon = memo(function Icon(props: IconProps) {
  const style = isRTL() && isDirectionalIcon(props.name) ? [props.style, mirroredStyle] : props.style;
  return <ZelvoIcon color={Colors.content.primary} {...props} style={style} />;
});
