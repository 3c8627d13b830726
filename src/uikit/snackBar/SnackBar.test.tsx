import {act, fireEvent, render, screen} from '@testing-library/react-native';

import {SnackBar} from './SnackBar';

// These tests check running animations, which React Native's mock would skip.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
);

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});
const advanceTime = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

it('keeps its text until it has faded out, and shows it immediately when visible again', () => {
  render(<SnackBar message="Saved" />);
  screen.rerender(<SnackBar message="Saved" visible={false} />);
  advanceTime(100);
  expect(screen.queryByText('Saved')).not.toBeNull();
  advanceTime(100);
  expect(screen.queryByText('Saved')).toBeNull();
  screen.rerender(<SnackBar message="Saved" />);
  expect(screen.queryByText('Saved')).not.toBeNull();
});

it('shows both buttons if there is a secondary one', () => {
  const onButtonPress = jest.fn();
  const onSecondaryButtonPress = jest.fn();
  const {rerender} = render(<SnackBar message="Saved" />);
  expect(screen.queryAllByRole('button')).toHaveLength(0);
  rerender(
    <SnackBar
      message="Saved"
      secondaryButtonText="Undo"
      onButtonPress={onButtonPress}
      onSecondaryButtonPress={onSecondaryButtonPress}
    />,
  );
  const [secondary, primary] = screen.getAllByRole('button');
  fireEvent.press(secondary);
  expect(onSecondaryButtonPress).toHaveBeenCalledTimes(1);
  expect(onButtonPress).not.toHaveBeenCalled();
  fireEvent.press(primary);
  expect(onButtonPress).toHaveBeenCalledTimes(1);
});
