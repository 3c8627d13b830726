import {act} from '@testing-library/react-native';
import {DeviceEventEmitter} from 'react-native';

import {renderInApp} from '../../testing/renderInApp';
import {useHardwareBackPress} from '../screen/useHardwareBackPress';
import {InfoDialog, type InfoDialogProps} from './InfoDialog';

const onScreenBackPress = jest.fn();
const onPrimaryButtonPress = jest.fn();
const onButtonPress = jest.fn();

function ScreenWithDialogs({dialogs}: {dialogs: InfoDialogProps[]}) {
  // A new function on each render. It must not run before the handler of an open dialog.
  useHardwareBackPress(() => {
    onScreenBackPress();
    return true;
  });
  return dialogs.map(dialog => <InfoDialog key={dialog.title} {...dialog} />);
}

const pressBackButton = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

beforeEach(() => jest.clearAllMocks());

it.each([
  ['the secondary button', {primaryButtonIntl: $tk.actions.tryAgain, buttonIntl: $tk.actions.dismiss}, onButtonPress],
  ['"Cancel"', {primaryButtonIntl: $tk.actions.cancel, buttonIntl: 'Deploy anyway'}, onPrimaryButtonPress],
  ['"OK"', {primaryButtonIntl: $tk.actions.ok}, onPrimaryButtonPress],
  ['no button if none closes the dialog', {primaryButtonIntl: $tk.actions.createReport}, onScreenBackPress],
])('the back button presses %s', (_what, buttons, expected) => {
  const dialog = {title: 'A', onPrimaryButtonPress, onButtonPress, ...buttons};
  const {rerender} = renderInApp(<ScreenWithDialogs dialogs={[dialog]} />);
  pressBackButton();
  expect(onScreenBackPress).toHaveBeenCalledTimes(1);
  onScreenBackPress.mockClear();

  rerender(<ScreenWithDialogs dialogs={[{...dialog, isVisible: true}]} />);
  rerender(<ScreenWithDialogs dialogs={[{...dialog, isVisible: true}]} />);
  pressBackButton();
  const calls = [onScreenBackPress, onPrimaryButtonPress, onButtonPress].filter(({mock}) => mock.calls.length);
  expect(calls).toEqual([expected]);
});

it('the back button closes the dialog that opened last', () => {
  const close = {A: jest.fn(), B: jest.fn()};
  const getDialogs = (...visible: string[]) => (
    <ScreenWithDialogs
      dialogs={(['A', 'B'] as const).map(title => ({
        title,
        buttonIntl: $tk.actions.dismiss,
        onButtonPress: close[title],
        isVisible: visible.includes(title),
      }))}
    />
  );
  const {rerender} = renderInApp(getDialogs());
  rerender(getDialogs('B'));
  rerender(getDialogs('A', 'B'));
  pressBackButton();
  expect(close.A).toHaveBeenCalledTimes(1);
  rerender(getDialogs('B'));
  pressBackButton();
  expect(close.B).toHaveBeenCalledTimes(1);
  expect(close.A).toHaveBeenCalledTimes(1);
});
