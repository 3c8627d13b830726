import {fireEvent, render, screen} from '@testing-library/react-native';

import {CheckBox} from './CheckBox';
import {RadioButton} from './RadioButton';
import {Toggle} from './Toggle';

describe.each([
  ['checkbox', CheckBox],
  ['radio', RadioButton],
  ['switch', Toggle],
] as const)('%s', (role, Switch) => {
  const control = () => screen.getByRole(role);

  it('reports the opposite value on press, and shows the value that it is given', () => {
    const onValueChange = jest.fn();
    const {rerender} = render(<Switch onValueChange={onValueChange} />);
    fireEvent.press(control());
    expect(onValueChange).toHaveBeenLastCalledWith(true);
    expect(control().props.accessibilityState).toMatchObject({checked: false, disabled: false});
    rerender(<Switch value onValueChange={onValueChange} />);
    expect(control().props.accessibilityState).toMatchObject({checked: true});
    fireEvent(control(), 'longPress');
    expect(onValueChange).toHaveBeenLastCalledWith(false);
  });

  it('does not toggle if the caller passes its own press handler', () => {
    const onPress = jest.fn();
    const onValueChange = jest.fn();
    render(<Switch onPress={onPress} onValueChange={onValueChange} />);
    fireEvent.press(control());
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(onValueChange).not.toHaveBeenCalled();
  });

  it('ignores presses while disabled or without a handler', () => {
    const onValueChange = jest.fn();
    const {rerender} = render(<Switch disabled value onValueChange={onValueChange} />);
    fireEvent.press(control());
    expect(onValueChange).not.toHaveBeenCalled();
    rerender(<Switch />);
    fireEvent.press(control());
  });
});
