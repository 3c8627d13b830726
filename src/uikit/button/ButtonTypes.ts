import {type TextStyle} from 'react-native';

import {webCSS} from '../colors/webCSS';
import {type ButtonState} from '../stateAnimation/ButtonStates';
import {type StateStyleMap} from '../stateAnimation/transitions';
import {type FontTypeName} from '../text/FontTypes';
import {type ButtonSizeName, ButtonSizes} from './ButtonSizes';
import {type ButtonStyleName, ButtonStyles} from './ButtonStyles';

const cursorStyles: StateStyleMap<ButtonState, TextStyle> = {
  normal: webCSS({cursor: 'pointer'}),
  hovering: webCSS({cursor: 'pointer'}),
  pressed: webCSS({cursor: 'pointer'}),
  pending: webCSS({cursor: 'wait'}),
  disabled: webCSS({cursor: 'not-allowed'}),
};

function createButtonTypeStyles(size: ButtonSizeName, style: ButtonStyleName): StateStyleMap<ButtonState, TextStyle> {
  const getStyle = (state: ButtonState): TextStyle => ({
    ...ButtonSizes[size],
    ...ButtonStyles[style][state],
    ...cursorStyles[state],
  });
  return {
    normal: getStyle('normal'),
    pressed: getStyle('pressed'),
    disabled: getStyle('disabled'),
    pending: getStyle('pending'),
    hovering: getStyle('hovering'),
  };
}

export const ButtonTypes = {
  PrimarySmall: createButtonTypeStyles('Small', 'Primary'),
  Primary: createButtonTypeStyles('Regular', 'Primary'),
  SecondarySmall: createButtonTypeStyles('Small', 'Secondary'),
  Secondary: createButtonTypeStyles('Regular', 'Secondary'),
  DangerSmall: createButtonTypeStyles('Small', 'Danger'),
  Danger: createButtonTypeStyles('Regular', 'Danger'),
  GhostSmall: createButtonTypeStyles('Small', 'Ghost'),
  Ghost: createButtonTypeStyles('Regular', 'Ghost'),
  FloatingSmall: createButtonTypeStyles('FloatingSmall', 'Floating'),
  Floating: createButtonTypeStyles('FloatingRegular', 'Floating'),
};
export type ButtonTypeName = keyof typeof ButtonTypes;

export const ButtonFontTypes: Record<ButtonTypeName, FontTypeName> = {
  PrimarySmall: 'BodyMAccent',
  Primary: 'BodyLAccent',
  SecondarySmall: 'BodyMAccent',
  Secondary: 'BodyLAccent',
  DangerSmall: 'BodyMAccent',
  Danger: 'BodyLAccent',
  GhostSmall: 'BodyMAccent',
  Ghost: 'BodyLAccent',
  FloatingSmall: 'BodyMRegular',
  Floating: 'BodyMRegular',
};
