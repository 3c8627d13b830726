import {Colors} from '../colors/Colors';
import {type StateStyleMap} from '../stateAnimation/transitions';
import {type TextInputState} from './TextInputStates';

export const DefaultTextInputStateStyles: StateStyleMap<TextInputState> = {
  blurred: {backgroundColor: Colors.bg.neutralSecondary, borderColor: Colors.special.nulled},
  focused: {backgroundColor: Colors.special.nulled, borderColor: Colors.border.actionPrimary},
  error: {backgroundColor: Colors.special.nulled, borderColor: Colors.border.dangerPrimary},
  disabled: {backgroundColor: Colors.bg.neutralSecondary, borderColor: Colors.special.nulled},
};

const createColorByState = (color: string): Record<TextInputState, string> => ({
  blurred: color,
  focused: color,
  error: color,
  disabled: Colors.content.tertiary,
});

export const DefaultTextInputValueColors = createColorByState(Colors.content.primary);
export const DefaultPlaceholderColors = createColorByState(Colors.content.secondary);
export const DefaultIconColors = createColorByState(Colors.content.secondary);
export const DefaultActionButtonColors = createColorByState(Colors.content.secondary);
