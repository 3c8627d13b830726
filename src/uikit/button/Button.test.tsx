import {fireEvent, render, screen, within} from '@testing-library/react-native';
import {StyleSheet, type TextStyle} from 'react-native';

import {Colors} from '../colors/Colors';
import {getButtonState} from '../stateAnimation/ButtonStates';
import {Button, type ButtonProps} from './Button';
import {getComputedButtonStyles} from './getComputedButtonStyles';

it('uses the state with the highest priority', () => {
  const all = {isDisabled: true, isPending: true, isHovering: true, isPressed: true};
  expect(getButtonState(all)).toBe('disabled');
  expect(getButtonState({...all, isDisabled: null})).toBe('pending');
  expect(getButtonState({isHovering: true, isPressed: true})).toBe('hovering');
  expect(getButtonState({isPressed: true})).toBe('pressed');
  expect(getButtonState({})).toBe('normal');
});

it.each<{props: ButtonProps; hasLabel: boolean; presses: number; busy: boolean; disabled: boolean}>([
  {props: {}, hasLabel: true, presses: 1, busy: false, disabled: false},
  {props: {pending: true}, hasLabel: false, presses: 1, busy: true, disabled: false},
  {props: {disabled: true}, hasLabel: true, presses: 0, busy: false, disabled: true},
  {props: {disabled: true, pending: true}, hasLabel: true, presses: 0, busy: false, disabled: true},
])('renders its content and handles presses with $props', ({props, hasLabel, presses, busy, disabled}) => {
  const onPress = jest.fn();
  render(
    <Button testID="button" onPress={onPress} {...props}>
      Save
    </Button>,
  );
  const button = screen.getByTestId('button');
  fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect(screen.queryByText('Save') !== null).toBe(hasLabel);
  expect(button.props.accessibilityState).toMatchObject({busy, disabled});
});

it('renders an icon in the color of the label', () => {
  render(<Button type="Danger" testID="button" iconName="close" />);
  const [run, glyph] = within(screen.getByTestId('button')).UNSAFE_getAllByType('Text' as never);
  const colorOf = (element: typeof run) => StyleSheet.flatten(element.props.style as TextStyle).color;
  expect(colorOf(run)).toBe(Colors.static.content.keyLight);
  expect(colorOf(glyph)).toBeUndefined();
});

it('lets more specific styles override more general ones in each state', () => {
  const {containerStyles, textStyles} = getComputedButtonStyles(
    'Danger',
    'BodySRegular',
    {pressed: 'HeadingL'},
    {borderRadius: 0, color: 'blue'},
    {disabled: {color: 'red'}},
  );
  expect(containerStyles.normal).toMatchObject({
    backgroundColor: Colors.bg.dangerPrimary,
    borderRadius: 0,
    paddingVertical: 16,
  });
  expect(containerStyles.disabled.backgroundColor).toBe(Colors.bgActive.neutralSecondary);
  expect(textStyles.normal).toMatchObject({fontSize: 14, color: 'blue'});
  expect(textStyles.pressed).toMatchObject({fontSize: 36, color: 'blue'});
  expect(textStyles.disabled).toMatchObject({fontSize: 14, color: 'red'});
  expect(textStyles.normal).not.toHaveProperty('backgroundColor');
});
