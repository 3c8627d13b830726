import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';

import {type ButtonState, ButtonStates} from '../stateAnimation/ButtonStates';
import {splitTextStyle} from '../stateAnimation/ExclusiveTextStyleKeys';
import {type StateStyleMap} from '../stateAnimation/transitions';
import {type FontTypeName, FontTypes} from '../text/FontTypes';
import {ButtonFontTypes, type ButtonTypeName, ButtonTypes} from './ButtonTypes';

type ComputedButtonStyles = {
  containerStyles: StateStyleMap<ButtonState, ViewStyle>;
  textStyles: StateStyleMap<ButtonState, TextStyle>;
};

export function getComputedButtonStyles(
  type: ButtonTypeName,
  fontType?: FontTypeName,
  fontTypes?: Partial<Record<ButtonState, FontTypeName>>,
  contentStyle?: StyleProp<TextStyle>,
  contentStyles?: Partial<Record<ButtonState, StyleProp<TextStyle>>>,
): ComputedButtonStyles {
  const containerStyles = {} as ComputedButtonStyles['containerStyles'];
  const textStyles = {} as ComputedButtonStyles['textStyles'];
  for (const state of Object.values(ButtonStates)) {
    const split = splitTextStyle({
      ...ButtonTypes[type][state],
      ...FontTypes[fontTypes?.[state] ?? fontType ?? ButtonFontTypes[type]],
      ...StyleSheet.flatten(contentStyle),
      ...StyleSheet.flatten(contentStyles?.[state]),
    });
    containerStyles[state] = split.containerStyle;
    textStyles[state] = split.textStyle;
  }
  return {containerStyles, textStyles};
}
