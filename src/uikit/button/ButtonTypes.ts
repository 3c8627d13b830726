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

function createButtonType(size: ButtonSizeName, style: ButtonStyleName): StateStyleMap<ButtonState, TextStyle> {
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
  PrimarySmall: createButtonType('Small', 'Primary'),
  Primary: createButtonType('Regular', 'Primary'),
  SecondarySmall: createButtonType('Small', 'Secondary'),
  Secondary: createButtonType('Regular', 'Secondary'),
  DangerSmall: createButtonType('Small', 'Danger'),
  Danger: createButtonType('Regular', 'Danger'),
  GhostSmall: createButtonType('Small', 'Ghost'),
  Ghost: createButtonType('Regular', 'Ghost'),
  FloatingSmall: createButtonType('FloatingSmall', 'Floating'),
  Floating: createButtonType('FloatingRegular', 'Floating'),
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
