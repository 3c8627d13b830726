import {type StateTransition} from './transitions';

export const ButtonStates = {
  normal: 'normal',
  pressed: 'pressed',
  disabled: 'disabled',
  pending: 'pending',
  hovering: 'hovering',
} as const;
export type ButtonState = keyof typeof ButtonStates;

/** Buttons change their style immediately when pressed. All other state changes are animated. */
export const ButtonInstantTransitions: readonly StateTransition<ButtonState>[] = [
  {from: ButtonStates.normal, to: ButtonStates.pressed},
];

type ButtonStateFlags = {
  isPressed?: boolean | null;
  isDisabled?: boolean | null;
  isPending?: boolean | null;
  isHovering?: boolean | null;
};

export function getButtonState({isPressed, isDisabled, isPending, isHovering}: ButtonStateFlags): ButtonState {
  if (isDisabled) return ButtonStates.disabled;
  if (isPending) return ButtonStates.pending;
  if (isHovering) return ButtonStates.hovering;
  if (isPressed) return ButtonStates.pressed;
  return ButtonStates.normal;
}
