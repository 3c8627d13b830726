import {memo} from 'react';

import {zelvoiconsSelection} from '../../assets/fonts/zelvoiconsSelection';
import {Colors} from '../colors/Colors';
import {createIconSet, type IconSetProps} from './createIconSet';

export type IconName = (typeof zelvoiconsSelection)['icons'][number]['properties']['name'];
export type IconProps = IconSetProps<IconName>;

const ZelvoIcon = createIconSet(zelvoiconsSelection, 'zelvoicons');

/** A present but undefined `color` means the colour of the enclosing text, so it must not fall back to the default. */
export const Icon = memo(function Icon(props: IconProps) {
  return <ZelvoIcon color={Colors.content.primary} {...props} />;
});
