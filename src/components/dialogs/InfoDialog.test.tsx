import {act} from '@testing-library/react-native';
import {DeviceEventEmitter} from 'react-native';

import {renderInApp} from '../../testing/renderInApp';
import {useHardwareBackPress} from '../screen/useHardwareBackPress';
import {InfoDialog, type InfoDialogProps} from './InfoDialog';

const onScreenBackPress = jest.fn();
const onPrimaryButtonPress = jest.fn();
const onButtonPress = jest.fn();

function ScreenWithDialog(dialog: InfoDialogProps) {
  // A new function on each render. It must not run before the handler of an open dialog.
  useHardwareBackPress(() => {
    onScreenBackPress();
    return true;
  });
  return <InfoDialog {...dialog} />;
}

const pressBackButton = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

beforeEach(() => jest.clearAllMocks());

it.each([
  ['the secondary button', {primaryButtonIntl: $tk.actions.tryAgain, buttonIntl: $tk.actions.dismiss}, onButtonPress],
  ['another button', {buttonIntl: 'Deploy anyway', onBackPress: onPrimaryButtonPress}, onPrimaryButtonPress],
])('the back button presses %s', (_what, buttons, expected) => {
  const dialog = {title: 'A', onPrimaryButtonPress, onButtonPress, ...buttons};
  const {rerender} = renderInApp(<ScreenWithDialog {...dialog} />);
  pressBackButton();
  expect(onScreenBackPress).toHaveBeenCalledTimes(1);
  onScreenBackPress.mockClear();

  rerender(<ScreenWithDialog {...dialog} isVisible />);
  rerender(<ScreenWithDialog {...dialog} isVisible />);
  pressBackButton();
  const calls = [onScreenBackPress, onPrimaryButtonPress, onButtonPress].filter(({mock}) => mock.calls.length);
  expect(calls).toEqual([expected]);
});
