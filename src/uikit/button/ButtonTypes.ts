import {type TextStyle} from 'react-native';

import {webCSS} from '../colors/webCSS';
import {type ButtonState} from '../stateAnimation/ButtonStates';
import {type StateStyleMap} from '../stateAnimation/transitions';
import {type FontTypeName} from '../text/FontTypes';
import {type ButtonSizeName, ButtonSizes} from './ButtonSizes';
import {type ButtonStyleName, ButtonStyles} from './ButtonStyles';

const pointerStyles: StateStyleMap<ButtonState, TextStyle> = {
  normal: webCSS({cursor: 'pointer'}),
  hovering: webCSS({cursor: 'pointer'}),
  pressed: webCSS({cursor: 'pointer'}),
  pending: webCSS({cursor: 'wait'}),
  disabled: webCSS({cursor: 'not-allowed'}),
};

function buttonType(size: ButtonSizeName, style: ButtonStyleName): StateStyleMap<ButtonState, TextStyle> {
  const styleOf = (state: ButtonState): TextStyle => ({
    ...ButtonSizes[size],
    ...ButtonStyles[style][state],
    ...pointerStyles[state],
  });
  return {
    normal: styleOf('normal'),
    pressed: styleOf('pressed'),
    disabled: styleOf('disabled'),
    pending: styleOf('pending'),
    hovering: styleOf('hovering'),
  };
}

export const ButtonTypes = {
  PrimarySmall: buttonType('Small', 'Primary'),
  Primary: buttonType('Regular', 'Primary'),
  SecondarySmall: buttonType('Small', 'Secondary'),
  Secondary: buttonType('Regular', 'Secondary'),
  DangerSmall: buttonType('Small', 'Danger'),
  Danger: buttonType('Regular', 'Danger'),
  GhostSmall: buttonType('Small', 'Ghost'),
  Ghost: buttonType('Regular', 'Ghost'),
  FloatingSmall: buttonType('FloatingSmall', 'Floating'),
  Floating: buttonType('FloatingRegular', 'Floating'),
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
